using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>The water of the pond, with two rows of waves that never end.</summary>
internal static class Water
{
    private const float Depth = 12;

    /// <summary>High enough for the ledges over it.</summary>
    private const float Throw = 50;

    private static readonly HitSounds Splashes = new()
    {
        Hit =
        [
            new(
                "pond splash",
                s =>
                    s.Noise(0.4f)
                        .Band(700, 2600)
                        .Rise(0.02f)
                        .And.Sine(0.22f, 190, 620)
                        .Volume(0.8f)
                        .And.Noise(0.5f)
                        .At(0.12f)
                        .High(3000)
                        .Volume(0.3f)
            ),
            new(
                "pond splash low",
                s =>
                    s.Noise(0.45f)
                        .Band(500, 2000)
                        .Rise(0.02f)
                        .And.Sine(0.26f, 140, 480)
                        .Volume(0.8f)
                        .And.Noise(0.5f)
                        .At(0.14f)
                        .High(2600)
                        .Volume(0.3f)
            ),
        ],
    };

    public static SceneObject Build(float surface, float width)
    {
        var drops = new Particles("pond-drop")
        {
            Speed = (6, 17),
            Spread = 110,
            Gravity = 2,
            Life = (0.4f, 0.9f),
            Size = (0.2f, 0.5f),
            Order = 51,
        };
        return new("Water", at: new(0, surface))
        {
            new SceneObject("Surface", Layer.Ground, tag: Tags.Hazard)
            {
                new Box(width, 4) { At = new(0, -2) },
                new RepellingSurface
                {
                    Speed = Throw,
                    HitSounds = Splashes,
                    Spray = drops,
                },
            },
            new SceneObject("Drops", turn: 90) { drops },
            new Sprite("pond-depth")
            {
                At = new(0, -Depth / 2),
                Size = new(width, Depth),
                Order = 50,
            },
            Waves(width, height: 0.16f, speed: 0.9f, order: -200),
            Waves(width, height: 0, speed: 1.7f, order: 50),
        };
    }

    private static SceneObject Waves(float width, float height, float speed, int order) =>
        new("Waves", at: new(0, height))
        {
            new BackgroundScroller { Speed = speed },
            new Sprite("pond-wave")
            {
                At = new(10, -0.25f),
                Size = new(width + 20, 1.1f),
                Tiled = true,
                Order = order,
            },
        };
}
