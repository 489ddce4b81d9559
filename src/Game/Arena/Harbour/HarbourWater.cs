using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>Calm water at the foot of something that people have built.</summary>
internal static class HarbourWater
{
    private static readonly HitSounds Splash = new()
    {
        Hit =
        [
            new(
                "harbour splash",
                s =>
                    s.Noise(0.6f)
                        .Band(900, 300)
                        .Rise(0.02f)
                        .Drive(2)
                        .And.Sine(0.3f, 110, 300)
                        .Volume(0.8f)
                        .And.Noise(0.5f)
                        .At(0.15f)
                        .High(2400)
                        .Volume(0.3f)
            ),
        ],
    };

    /// <param name="look">What the names of its drawings begin with.</param>
    public static SceneObject Build(float surface, string look) =>
        new("Basin", at: new(0, surface))
        {
            Sea.Waves($"{look}-wave-far", new(3, 0.7f), height: 1.6f, speed: 0.8f, order: -135),
            Sea.Waves($"{look}-wave", Vector2.Zero, height: 1.6f, speed: 1.7f, order: 51),
            Sea.Inside($"{look}-depth", top: -0.4f, order: 50),
            Sea.Zone(
                Splash,
                new Particles("water-drop")
                {
                    Speed = (7, 18),
                    Spread = 110,
                    Gravity = 2,
                    Life = (0.4f, 0.9f),
                    Size = (0.25f, 0.6f),
                    Order = 52,
                }
            ),
        };
}
