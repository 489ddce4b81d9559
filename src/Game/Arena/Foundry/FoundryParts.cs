namespace Brivo.Arena;

/// <summary>What else is of steel in the foundry.</summary>
internal static class FoundryParts
{
    /// <summary>Where hooks hang: above every picture.</summary>
    private const float Roof = 52;

    /// <summary>A floor on two pillars.</summary>
    public static SceneObject Floor(float x) =>
        new("Floor", Layer.Ground, new(x, 0), tag: Tags.Ground)
        {
            new Box(11.8f, 1) { At = new(0, -0.5f) },
            new Sprite("steel-floor") { At = new(0, -5.4f) },
        };

    public static SceneObject Catwalk(float x, float top) =>
        new("Catwalk", Layer.Ground, new(x, top), tag: Tags.Ground)
        {
            new Box(6.8f, 0.55f) { At = new(0, -0.28f) },
            new Sprite("catwalk") { At = new(0, -0.29f) },
            Chain(new(-2.9f, 0), 45),
            Chain(new(2.9f, 0), 45),
        };

    /// <summary>It swims for a while; then it sinks slowly into the metal, and comes up again.</summary>
    public static SceneObject Crucible(float x, float top) =>
        new("Crucible's place", at: new(x, top + 7.85f - 1.19f))
        {
            new SceneObject("Crucible", Layer.Ground, new(0, -7.85f), tag: Tags.Ground)
            {
                new Polygon(
                    new(-2.56f, 1.19f),
                    new(2.56f, 1.19f),
                    new(2.56f, 0.67f),
                    new(1.9f, -1.2f),
                    new(-1.9f, -1.2f),
                    new(-2.56f, 0.67f)
                ),
                new Sprite("crucible"),
            }.Moved(new LavaLift { Dives = true }),
        };

    public static SceneObject Hook(float x, float height) =>
        new("Hook", at: new(x, Roof))
        {
            Chain(new(0, height - Roof), Roof - height),
            new Sprite("foundry-hook") { At = new(0, height - Roof - 0.6f), Order = -260 },
            new Sway { Degrees = 1.5f, Seconds = 6 },
        };

    private static Sprite Chain(Vector2 foot, float length) =>
        new("chain")
        {
            At = foot + new Vector2(0, length / 2),
            Size = new(0.36f, length),
            Tiled = true,
            Order = -260,
        };
}
