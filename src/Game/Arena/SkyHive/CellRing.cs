namespace Brivo.Arena;

/// <summary>A ring of light in the sky, on which six cells travel; they set out when the fight has begun.</summary>
public sealed class CellRing : Component
{
    private const float SecondsToWait = 3;

    private static readonly Clip Hum = new(
        "ring starts",
        s => s.Saw(1.4f, 55, 110).Thick().Low(500, 1400).Rise(0.4f).Hold(0.3f).And.Sine(1.4f, 220, 440).Rise(0.5f).Volume(0.4f)
    );

    public required RingFollower[] Cells { get; init; }

    public static SceneObject Build(Vector2 middle, float radius)
    {
        var corners = Comb.Hexagon(middle, radius);
        var cells = new RingFollower[corners.Length];
        for (var i = 0; i < cells.Length; i++)
            cells[i] = new()
            {
                Waypoints = corners,
                NextWaypoint = (i + 1) % corners.Length,
                Speed = 2.4f,
                Enabled = false,
            };
        return new("Ring")
        {
            new CellRing { Cells = cells },
            Rail(corners, 0.9f, new(255, 200, 90, 60), order: -152),
            Rail(corners, 0.3f, new(255, 226, 130), order: -151),
            corners.Select(Knot),
            cells.Select((cell, i) => Comb.Cell(corners[i]).Moved(cell)),
        };
    }

    protected override void OnStart() => Later(SetOut, SecondsToWait);

    private void SetOut()
    {
        foreach (var cell in Cells)
            cell.Enabled = true;
        Object.PlaySound(Hum, 0.5f);
    }

    private static Line Rail(Vector2[] corners, float width, Color colour, int order)
    {
        var rail = new Line
        {
            Width = width,
            Colour = colour,
            Order = order,
        };
        rail.Points.AddRange([.. corners, corners[0]]);
        return rail;
    }

    private static SceneObject Knot(Vector2 at) => new("Knot", at: at) { new Sprite("hive-knot") { Order = -150 } };
}
