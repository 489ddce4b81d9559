namespace Brivo.Arena;

/// <summary>The jar with its lawn, and what hangs in it.</summary>
internal static class Jar
{
    private const float Half = 18, Shoulder = 1, Arch = 9.8f, Bottom = -11;
    private const int Corners = 10;

    public static SceneObject Build(float lawn) => new("Jar")
    {
        new Sprite("glass-garden") { Order = -10 },
        new Sprite("glass-dome") { Order = 40 },
        Side(-1),
        Side(1),
        new SceneObject("Lawn", Layer.Ground, new(0, lawn), tag: Tags.Ground) { new Box(2 * Half + 2, 5) { At = new(0, -2.5f) } },
    };

    public static SceneObject Pencil(Vector2 at) => new("Pencil", Layer.Ground, at, tag: Tags.Ground)
    {
        new Polygon(new(-4.3f, 0.4f), new(3.2f, 0.4f), new(4.3f, 0), new(3.2f, -0.4f), new(-4.3f, -0.4f)),
        new Sprite("pencil"),
        Thread(new(-2.8f, 0.4f), 7.6f),
        Thread(new(2.2f, 0.4f), 6.4f),
    };

    /// <summary>An acorn on a thread, to be hit.</summary>
    public static SceneObject Acorn(Vector2 at) => new("Acorn", Layer.Loose, at)
    {
        new Body { Mass = 0.6f, AngularDrag = 0.8f },
        new Capsule(1.7f, 2.2f),
        new Hinge { Anchor = new(0, 8.4f) },
        new Sprite("acorn") { Size = new(1.9f, 2.4f), Order = -4 },
        Thread(new(0, 1.1f), 7.4f),
    };

    private static Sprite Thread(Vector2 foot, float length) =>
        new("white") { At = foot + new Vector2(0, length / 2), Size = new(0.07f, length), Tint = new(150, 120, 130), Order = -5 };

    private static SceneObject Side(int side)
    {
        List<Vector2> outline = [new(Half, Bottom)];
        for (var i = 0; i <= Corners; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 2 / Corners);
            outline.Add(new(Half * cos, Shoulder + Arch * sin));
        }
        outline.AddRange([new(0, 20), new(Half + 6, 20), new(Half + 6, Bottom)]);
        return new("Glass", Layer.Ground, tag: Tags.Wall) { new Polygon([.. outline.Select(point => new Vector2(side * point.X, point.Y))]) };
    }
}
