using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>Clouds full of bees under the hive: whoever falls into them is stung and thrown out again.</summary>
internal static class Swarm
{
    private static readonly Color Cloud = new(78, 88, 200);

    private static readonly HitSounds Stings = new()
    {
        Hit =
        [
            new(
                "swarm",
                s =>
                    s.Saw(0.7f, 240, 330)
                        .Thick(0.5f)
                        .Vibrato(14, 0.8f)
                        .Band(900, 1500, 0.8f)
                        .Rise(0.04f)
                        .And.Saw(0.1f, 1500, 600)
                        .Drive(3)
                        .Volume(0.6f)
            ),
        ],
    };

    /// <param name="top">Where the clouds begin.</param>
    public static SceneObject Build(float top) =>
        new("Swarm", at: new(0, top))
        {
            Sea.Clouds(Cloud, middle: -2.6f),
            Sea.Zone(
                Stings,
                new Particles("hive-bee")
                {
                    Spread = 140,
                    Speed = (7, 20),
                    Drag = 2,
                    Life = (0.6f, 1.3f),
                    Size = (0.45f, 0.75f),
                    Aligned = true,
                    SortLayer = 10,
                },
                harm: 0.1f
            ),
        };
}
