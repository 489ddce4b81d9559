namespace Brivo.Arena;

/// <summary>Ground of wax and honey.</summary>
internal static class Comb
{
    /// <summary>From the middle of a cell to the ground on it.</summary>
    public const float Top = 0.9f;

    private const float Friction = 0.8f;
    private const float BrokenRadius = 4.14f;

    /// <summary>A piece that can travel.</summary>
    public static SceneObject Cell(Vector2 at) =>
        new("Cell", Layer.Ground, at, tag: Tags.Ground)
        {
            new Polygon(new(-2.5f, Top), new(2.5f, Top), new(3.3f, 0), new(2.5f, -Top), new(-2.5f, -Top), new(-3.3f, 0))
            {
                Friction = Friction,
            },
            new Sprite("hive-cell") { At = new(0, Top - 1.45f) },
        };

    /// <summary>A hexagon that has come off: it drops right after the start and stays there, askew.</summary>
    public static SceneObject Broken(Vector2 at, float turn) =>
        new("Broken cell", Layer.Ground, at, turn, Tags.Ground)
        {
            new Polygon([.. Hexagon(Vector2.Zero, BrokenRadius)]) { Friction = Friction },
            new Sprite("hive-broken"),
            new DropsAndTilts(),
        };

    /// <summary>Its corners, from the right end counter-clockwise.</summary>
    public static Vector2[] Hexagon(Vector2 middle, float radius)
    {
        var corners = new Vector2[6];
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
            corners[i] = middle + radius * new Vector2(cos, sin);
        }
        return corners;
    }
}
