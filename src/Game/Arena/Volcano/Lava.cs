using Brivo.Weapons;

namespace Brivo.Arena;

/// <summary>The lake in the crater. It throws back whoever falls in, and takes its share of him.</summary>
internal static class Lava
{
    private const float Width = 160, Depth = 6;

    private static readonly ArmeObject Burns = new()
    {
        soundHit =
        [
            new("lava burns", s => s.Noise(0.7f).High(2000).Rise(0.01f).And.Sine(0.3f, 220, 70).Drive(3).And.Noise(0.3f).Low(700, 200).Drive(3)),
            new("lava burns high", s => s.Noise(0.6f).High(2600).Rise(0.01f).And.Sine(0.25f, 280, 90).Drive(3).And.Noise(0.25f).Low(900, 260).Drive(3)),
        ],
    };

    public static SceneObject Build(float surface) => new("Lava", at: new(0, surface))
    {
        Half(-1),
        Half(1),
        Waves(0.4f, speed: 0.6f, order: -200),
        new Sprite("volcano-depth") { At = new(0, -1 - Depth / 2), Size = new(Width, Depth), Order = 30 },
        new Sprite("white") { At = new(0, -Depth - 15.9f), Size = new(Width, 30), Tint = new(90, 28, 68), Order = 30 },
        Waves(0, speed: 1.1f, order: 31),
        Bubbles(-22.6f),
        Bubbles(22.4f),
        Bubbles(31),
    };

    private static SceneObject Half(int side)
    {
        var sparks = new Particles("volcano-spark") { Speed = (6, 20), Gravity = 1.6f, Life = (0.5f, 1.2f), Size = (0.4f, 0.9f), SortLayer = 10 };
        return new("Half", Layer.Lava)
        {
            new Box(Width / 2, Depth) { At = new(side * Width / 4, -Depth / 2) },
            new endgame { dirKnockBack = new(-0.08f * side, 0.34f), Harm = 0.25f, Arme_Data = Burns, explosion = sparks },
            new SceneObject("Sparks") { sparks },
        };
    }

    private static SceneObject Waves(float height, float speed, int order) => new("Waves", at: new(0, height))
    {
        new BackgroundScroller { scrollSpeed = speed },
        new Sprite("volcano-lava") { At = new(10, -0.5f), Size = new(Width + 20, 1.8f), Tiled = true, Order = order },
    };

    private static SceneObject Bubbles(float x) => new("Bubbles", at: new(x, -0.1f), turn: 90)
    {
        new Particles("lava-bubble") { Rate = 2.5f, Spread = 160, Radius = 0.4f, Speed = (0.2f, 1.2f), Life = (0.5f, 1.1f), Size = (0.2f, 0.7f), Order = 32 },
    };
}
