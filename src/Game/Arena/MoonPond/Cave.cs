namespace Brivo.Arena;

/// <summary>The rock around the pond, in two halves that mirror each other.</summary>
internal static class Cave
{
    private const float Width = 34,
        Top = 30,
        Bottom = -14;

    private static readonly Color Rock = new(20, 25, 54);

    /// <param name="inside">Its left half from below up to the middle.</param>
    public static SceneObject Build(Vector2[] inside) =>
        new("Cave")
        {
            Half("pond-cave", 1, order: 60),
            Half("pond-cave", -1, order: 60),
            Solid(inside, 1),
            Solid(inside, -1),
            Fill(new(-Width - 19.9f, 8), new(40, 90)),
            Fill(new(Width + 19.9f, 8), new(40, 90)),
            Fill(new(0, Bottom - 19.9f), new(2 * Width + 1, 40)),
            Fill(new(0, Top + 19.9f), new(2 * Width + 1, 40)),
        };

    /// <summary>Another rim behind, which gives the cave depth.</summary>
    public static SceneObject Rim() =>
        new("Rim")
        {
            new Parallax { Speed = 0.12f, ZoomShare = 0 },
            Half("pond-cave-back", 1, order: -300),
            Half("pond-cave-back", -1, order: -300),
        };

    private static Sprite Half(string drawing, int side, int order) =>
        new(drawing)
        {
            At = new(-side * (Width / 2 - 0.02f), (Top + Bottom) / 2),
            FlipX = side < 0,
            Order = order,
        };

    private static Sprite Fill(Vector2 middle, Vector2 size) =>
        new("white")
        {
            At = middle,
            Size = size,
            Tint = Rock,
            Order = 60,
        };

    private static SceneObject Solid(Vector2[] inside, int side)
    {
        Vector2[] outline = [.. inside, new(0, Top), new(-Width, Top), new(-Width, Bottom)];
        return new("Wall", Layer.Ground, tag: Tags.Wall)
        {
            new Polygon([.. outline.Select(point => new Vector2(side * point.X, point.Y))]),
        };
    }
}
