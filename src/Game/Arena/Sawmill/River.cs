using Brivo.Weapons;

namespace Brivo.Arena;

/// <summary>The mill race: it tears along whoever falls in, and throws him out bruised.</summary>
internal static class River
{
    private const float Width = 200, Depth = 10, Seen = 40;

    private static readonly ArmeObject Splash = new()
    {
        soundHit = [new("mill race", s => s.Noise(0.5f).Band(500, 2200).Rise(0.02f).And.Sine(0.25f, 150, 520).Volume(0.7f).And.Noise(0.7f).At(0.1f).Band(1200, 500).Volume(0.5f))],
    };

    public static SceneObject Build(float surface) => new("River", at: new(0, surface))
    {
        Flow("mill-river-far", new(4, 0.5f), speed: 3, order: -135),
        Flow("mill-river", Vector2.Zero, speed: 5.5f, order: 51),
        new Sprite("mill-river-depth") { At = new(0, -0.3f - Seen / 2), Size = new(Width, Seen), Order = 50 },
        Half(-1),
        Half(1),
    };

    private static SceneObject Flow(string drawing, Vector2 at, float speed, int order) => new("Flow", at: at)
    {
        new BackgroundScroller { scrollSpeed = speed },
        new Sprite(drawing) { At = new(0, -0.5f), Size = new(Width, 1.6f), Tiled = true, Order = order },
    };

    private static SceneObject Half(int side)
    {
        var drops = new Particles("water-drop") { Speed = (7, 18), Spread = 120, Gravity = 2, Life = (0.4f, 0.9f), Size = (0.25f, 0.6f), Order = 52 };
        return new("Half", Layer.Lava)
        {
            new Box(Width / 2, Depth) { At = new(side * Width / 4, -0.6f - Depth / 2), IsTrigger = true },
            new endgame { dirKnockBack = new(-0.12f * side, 0.4f), Harm = 0.25f, Arme_Data = Splash, explosion = drops },
            new SceneObject("Drops", turn: 90) { drops },
        };
    }
}
