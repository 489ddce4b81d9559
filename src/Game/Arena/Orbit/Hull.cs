namespace Brivo.Arena;

/// <summary>The parts of the station.</summary>
internal static class Hull
{
    public static SceneObject Build() =>
        new("Hull", Layer.Ground, tag: Tags.Ground)
        {
            new Polygon(
                new(-18, -0.3f),
                new(-17.6f, 0),
                new(17.6f, 0),
                new(18, -0.3f),
                new(18, -1.6f),
                new(15, -3.4f),
                new(-15, -3.4f),
                new(-18, -1.6f)
            ),
            new Sprite("orbit-hull") { At = new(0, -3) },
        };

    public static SceneObject Lamps()
    {
        var lamps = new SceneObject("Lamps");
        for (var x = -13.5f; x < 14; x += 3)
            lamps.Add(new Sprite("orbit-lamp") { At = new(x, -1.15f), Order = 1 });
        return lamps;
    }

    /// <summary>A pod beside the hull, which catches who goes overboard.</summary>
    public static SceneObject Pod(float x, float top) =>
        new("Pod", Layer.Ground, new(x, top), tag: Tags.Ground)
        {
            new Polygon(new(-4, -0.3f), new(-3.7f, 0), new(3.7f, 0), new(4, -0.3f), new(3.2f, -2.4f), new(-3.2f, -2.4f)),
            new Sprite("orbit-pod") { At = new(0, -1.2f) },
        };

    public static SceneObject Panel(float x, float top) =>
        new("Panel", Layer.Ground, new(x, top), tag: Tags.Ground)
        {
            new Box(10, 0.6f) { At = new(0, -0.3f) },
            new OneWay(),
            new Sprite("orbit-panel") { At = new(0, -0.55f), Order = -10 },
            new Sprite("orbit-strut")
            {
                At = new(0, -4.6f),
                FlipX = x > 0,
                Order = -80,
            },
        };

    public static SceneObject Dish(float x, float top) =>
        new("Dish", Layer.Ground, new(x, top), tag: Tags.Ground)
        {
            new Polygon(new(-3.4f, 0), new(3.4f, 0), new(2.4f, -0.9f), new(-2.4f, -0.9f)),
            new Sprite("orbit-dish") { At = new(0, -0.7f) },
        };

    public static SceneObject Crate(Vector2 at) =>
        new("Crate", Layer.Loose, at)
        {
            new Body { Mass = 1.2f, AngularDrag = 0.6f },
            new Box(1.7f, 1.7f) { Friction = 0.6f, Bounce = 0.2f },
            new Sprite("orbit-crate") { Order = 1 },
        };
}
