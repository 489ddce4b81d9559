namespace Brivo.Arena;

/// <summary>What stands and hangs on the stage.</summary>
internal static class Props
{
    public static SceneObject Stage() => new("Stage", Layer.Ground, tag: Tags.Ground)
    {
        new Polygon(new(-12.4f, -0.3f), new(-12, 0), new(12, 0), new(12.4f, -0.3f), new(12.4f, -1.7f), new(9, -4.6f), new(-9, -4.6f), new(-12.4f, -1.7f)),
        new Sprite("trick-stage") { At = new(0, -2.6f) },
    };

    /// <summary>Half of a sawn box, with half of somebody in it.</summary>
    public static SceneObject Half(string drawing, float x, float top) => new SceneObject("Half", Layer.Ground, new(x, top), tag: Tags.Ground)
    {
        new Box(5.6f, 0.7f) { At = new(0, -0.35f) },
        new OneWay(),
        new Sprite(drawing) { At = new(0, -1.1f) },
    }.Moved();

    public static SceneObject Curtain(int side) => new("Curtain", at: new(side * 27, 5))
    {
        new DefaultParallax { Speed = 0.15f, sizeParallax = 0 },
        new Sprite("trick-curtain") { FlipX = side > 0, Order = -300 },
    };
}
