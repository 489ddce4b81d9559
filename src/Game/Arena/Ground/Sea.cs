using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>What an arena stands in, from one end of the world to the other: water, lava, a storm. The height of its surface is 0.</summary>
internal static class Sea
{
    /// <summary>More than any picture shows.</summary>
    public const float Width = 280;

    private const float Depth = 8,
        SeenDepth = 40;

    /// <summary>Hurts whoever falls in, and throws him back to solid ground.</summary>
    /// <param name="harm">The health that it costs by the usual rules.</param>
    public static SceneObject Zone(HitSounds sounds, Particles splash, float harm = 0.2f, float width = Width, float depth = Depth) =>
        new("Sea", Layer.Lava)
        {
            new Box(width, depth) { At = new(0, -0.6f - depth / 2), IsTrigger = true },
            new KillZone
            {
                ThrowsToGround = true,
                Harm = harm,
                HitSounds = sounds,
                Spray = splash,
            },
            new SceneObject("Splash", turn: 90) { splash },
        };

    /// <summary>What splashes up from water.</summary>
    public static Particles Drops(string drawing = "water-drop") =>
        new(drawing)
        {
            Speed = (7, 18),
            Spread = 120,
            Gravity = 2,
            Life = (0.4f, 0.9f),
            Size = (0.25f, 0.6f),
            Order = 52,
        };

    /// <summary>What whirls up from clouds and mist.</summary>
    public static Particles Puffs(Color? colour = null) =>
        new("puff")
        {
            Spread = 120,
            Speed = (4, 12),
            Drag = 2,
            Life = (0.5f, 1.2f),
            Size = (0.6f, 1.6f),
            Tint = colour ?? Color.White,
            SortLayer = 10,
        };

    /// <summary>Clouds that hide whatever falls into them.</summary>
    /// <param name="middle">The height of the middle of the upper row.</param>
    public static SceneObject Clouds(Color colour, float middle) =>
        new("Clouds")
        {
            new Sprite("clouds")
            {
                At = new(0, middle),
                Size = new(Width, 6),
                Tiled = true,
                Tint = colour,
                Order = 50,
            },
            Inside("white", top: middle - 2.9f, order: 50, colour),
        };

    /// <summary>A row of waves that never ends.</summary>
    /// <param name="drawing">10 or 20 units wide.</param>
    public static SceneObject Waves(string drawing, Vector2 at, float height, float speed, int order) =>
        new("Waves", at: at)
        {
            new BackgroundScroller { Speed = speed },
            new Sprite(drawing)
            {
                At = new(0, -height / 4),
                Size = new(Width, height),
                Tiled = true,
                Order = order,
            },
        };

    /// <summary>What is to be seen of its inside, deeper than any picture shows.</summary>
    /// <param name="drawing">Stretched to the whole depth.</param>
    public static Sprite Inside(string drawing, float top, int order, Color? colour = null) =>
        new(drawing)
        {
            At = new(0, top - SeenDepth / 2),
            Size = new(Width, SeenDepth),
            Tint = colour ?? Color.White,
            Order = order,
        };
}
