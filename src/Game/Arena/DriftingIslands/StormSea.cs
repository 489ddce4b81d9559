using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A sea of thunderclouds: whoever falls into it is struck and thrown out again.</summary>
public sealed class StormSea : Component
{
    private static readonly Clip Thunder = new(
        "storm thunder",
        s => s.Noise(1.6f).Low(900, 120).Drive(3).Rise(0.03f).Room(0.4f).And.Noise(0.08f).Band(2600, 900).Volume(0.5f)
    );

    private static readonly HitSounds Strike = new()
    {
        Hit =
        [
            new(
                "storm strikes",
                s =>
                    s.Noise(0.3f)
                        .Band(4200, 800)
                        .Drive(4)
                        .And.Saw(0.25f, 1500, 90)
                        .Drive(3)
                        .Volume(0.6f)
                        .And.Noise(0.9f)
                        .At(0.05f)
                        .Low(500, 90)
                        .Volume(0.8f)
            ),
        ],
    };

    public required SceneObject Bolt { get; init; }

    /// <param name="top">Where it becomes deadly.</param>
    public static SceneObject Build(float top)
    {
        var bolt = new SceneObject("Bolt", at: new(0, 0))
        {
            new Sprite("isles-lightning") { Order = -205, Alpha = 0 },
        };
        return new("Storm", at: new(0, top))
        {
            new StormSea { Bolt = bolt },
            bolt,
            Sea.Waves("isles-storm", new(0, -0.2f), height: 5, speed: 1.4f, order: -210),
            Sea.Waves("isles-storm", new(7, -1.3f), height: 5, speed: 2.6f, order: 20),
            Sea.Inside("white", top: -3, order: 20, new(46, 31, 102)),
            Sea.Zone(
                Strike,
                new Particles("ray")
                {
                    Aligned = true,
                    Speed = (12, 40),
                    Size = (0.9f, 2),
                    Drag = 6,
                    Tint = new(255, 236, 120),
                    SortLayer = 10,
                }
            ),
        };
    }

    protected override void OnStart() => Repeat(Flash, 1.5f, 3.1f);

    private void Flash()
    {
        var middle = World.Stage.Camera?.Object.Position.X ?? 0;
        Bolt.LocalPosition = new(middle + World.EffectRandom.Range(-18f, 18f), World.EffectRandom.Range(-1f, 0.4f));
        Bolt.LocalRotation = World.EffectRandom.Range(-25f, 25f);
        var bolt = Bolt.Need<Sprite>();
        bolt.Alpha = 1;
        bolt.FadeTo(0, 0.5f);
        Bolt.PlaySound(Thunder, 0.4f);
    }
}
