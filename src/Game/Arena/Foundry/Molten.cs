using Brivo.Weapons;

namespace Brivo.Arena;

/// <summary>Glowing metal, which throws back and burns.</summary>
internal static class Molten
{
    private const float Width = 130, Depth = 8;

    internal static readonly ArmeObject Burns = new()
    {
        soundHit =
        [
            new("metal burns", s => s.Noise(0.8f).High(2400).Rise(0.01f).And.Noise(0.3f).Band(900, 300).Drive(3).Volume(0.8f)),
            new("metal burns low", s => s.Noise(0.9f).High(1800).Rise(0.01f).And.Noise(0.35f).Band(700, 240).Drive(3).Volume(0.8f)),
        ],
    };

    public static SceneObject Build(float surface) => new("Molten metal", at: new(0, surface))
    {
        Half(-1),
        Half(1),
        Waves(0.35f, speed: 0.7f, order: -205),
        new Sprite("molten-depth") { At = new(0, -1 - Depth / 2), Size = new(Width, Depth), Order = 30 },
        new Sprite("white") { At = new(0, -Depth - 10.9f), Size = new(Width, 20), Tint = new(122, 28, 42), Order = 30 },
        Waves(0, speed: 1.3f, order: 31),
    };

    public static Particles Sparks() => new("ember") { Speed = (8, 24), Gravity = 1.5f, Life = (0.5f, 1.2f), Size = (0.4f, 1), SortLayer = 10 };

    private static SceneObject Waves(float height, float speed, int order) => new("Waves", at: new(0, height))
    {
        new BackgroundScroller { scrollSpeed = speed },
        new Sprite("molten") { At = new(10, -0.4f), Size = new(Width + 20, 1.6f), Tiled = true, Order = order },
    };

    private static SceneObject Half(int side)
    {
        var sparks = Sparks();
        return new("Half", Layer.Lava)
        {
            new Box(Width / 2, Depth) { At = new(side * Width / 4, -Depth / 2) },
            new endgame { dirKnockBack = new(-0.06f * side, 0.3f), Harm = 0.3f, Arme_Data = Burns, explosion = sparks },
            new SceneObject("Sparks") { sparks },
        };
    }
}
