using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>The lake in the crater. It throws back whoever falls in, and takes its share of him.</summary>
internal static class Lava
{
    private static readonly HitSounds Burns = new()
    {
        Hit =
        [
            new(
                "lava burns",
                s => s.Noise(0.7f).High(2000).Rise(0.01f).And.Sine(0.3f, 220, 70).Drive(3).And.Noise(0.3f).Low(700, 200).Drive(3)
            ),
            new(
                "lava burns high",
                s => s.Noise(0.6f).High(2600).Rise(0.01f).And.Sine(0.25f, 280, 90).Drive(3).And.Noise(0.25f).Low(900, 260).Drive(3)
            ),
        ],
    };

    public static SceneObject Build(float surface) =>
        new("Lava", at: new(0, surface))
        {
            Sea.Waves("volcano-lava", new(0, 0.4f), height: 1.8f, speed: 0.6f, order: -200),
            Sea.Inside("volcano-depth", top: -1, order: 30),
            Sea.Waves("volcano-lava", Vector2.Zero, height: 1.8f, speed: 1.1f, order: 31),
            Sea.Zone(
                Burns,
                new Particles("volcano-spark")
                {
                    Speed = (6, 20),
                    Gravity = 1.6f,
                    Life = (0.5f, 1.2f),
                    Size = (0.4f, 0.9f),
                    SortLayer = 10,
                },
                harm: 0.15f
            ),
            Bubbles(-22.6f),
            Bubbles(22.4f),
            Bubbles(31),
        };

    private static SceneObject Bubbles(float x) =>
        new("Bubbles", at: new(x, -0.1f), turn: 90)
        {
            new Particles("lava-bubble")
            {
                Rate = 2.5f,
                Spread = 160,
                Radius = 0.4f,
                Speed = (0.2f, 1.2f),
                Life = (0.5f, 1.1f),
                Size = (0.2f, 0.7f),
                Order = 32,
            },
        };
}
