namespace Brivo.Arena;

/// <summary>What drives on the road and flies over it.</summary>
internal static class Traffic
{
    public static SceneObject Lorry(float x, float road) =>
        new SceneObject("Lorry", Layer.Ground, new(x, road), tag: Tags.Ground)
        {
            new Box(15.6f, 5.4f) { At = new(-0.6f, 3.9f) },
            new Polygon(new(7.4f, 1.2f), new(7.4f, 4.6f), new(9.2f, 4.6f), new(10.4f, 3), new(10.6f, 1.2f)),
            new Sprite("drive-lorry") { At = new(1.2f, 3.2f) },
            Wheel(-6.4f),
            Wheel(-4),
            Wheel(3.8f),
            Wheel(8.7f),
        }.Moved(new Weaving { Way = new(1.9f, 0), Seconds = 9 });

    public static SceneObject Coach(float x, float road) =>
        new SceneObject("Coach", Layer.Ground, new(x, road), tag: Tags.Ground)
        {
            new Polygon(new(-7.6f, 0.9f), new(-7.6f, 6.2f), new(-7.2f, 6.6f), new(7, 6.6f), new(7.9f, 5.6f), new(8.3f, 0.9f)),
            new Sprite("drive-coach") { At = new(0.3f, 3.2f) },
            Wheel(-4.8f),
            Wheel(4.9f),
        }.Moved(new Weaving { Way = new(-1.9f, 0), Seconds = 7 });

    public static SceneObject Car(float x, float road) =>
        new SceneObject("Car", Layer.Ground, new(x, road), tag: Tags.Ground)
        {
            new Polygon(
                new(-2.7f, 0.5f),
                new(-2.6f, 1.5f),
                new(-1.3f, 2.5f),
                new(0.7f, 2.5f),
                new(1.7f, 1.6f),
                new(2.7f, 1.3f),
                new(2.8f, 0.5f)
            ),
            new Sprite("drive-car") { At = new(0, 1.4f) },
            Wheel(-1.6f, 0.7f),
            Wheel(1.7f, 0.7f),
        }.Moved(new Weaving { Way = new(0.5f, 0), Seconds = 5 });

    public static SceneObject Drone(float x, float top) =>
        Ground
            .Board(x, top, 6.4f, new Sprite("drive-drone") { At = new(0, -0.5f), Order = -10 })
            .Moved(new Weaving { Way = new(1.2f, 0.5f), Seconds = 6 });

    private static SceneObject Wheel(float x, float size = 1) =>
        new("Wheel", at: new(x, size))
        {
            new Sprite("drive-wheel") { Size = new(2 * size), Order = 1 },
            new TurningScenery { Speed = -900 },
        };
}
