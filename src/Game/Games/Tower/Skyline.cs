namespace Brivo.Games;

/// <summary>How high each column of the tower stands, in rooms. Nothing is built that leaves a hole, or a step too high for a jump.</summary>
public sealed class Skyline
{
    public const int Columns = 10;

    /// <summary>Of a room, in units.</summary>
    public const float Size = 2.7f;

    /// <summary>In rooms, between neighbours.</summary>
    private const int Steepest = 2;

    /// <summary>From a fighter's feet to his chest, and how fast he falls.</summary>
    private const float Chest = 3.3f,
        Weight = 12;

    private readonly int[] heights = new int[Columns];

    public int this[int column] => heights[column];

    public int Top => heights.Max();

    /// <summary>The middle of a column.</summary>
    public static float X(int column) => (column - (Columns - 1) / 2f) * Size;

    public static int ColumnAt(float x) => Math.Clamp((int)MathF.Floor(x / Size + Columns / 2f), 0, Columns - 1);

    /// <summary>Everything that could be built next.</summary>
    public IEnumerable<(Rooms Rooms, int Column)> Sites() =>
        from rooms in Rooms.All
        from column in Enumerable.Range(0, Columns - rooms.Columns.Length + 1)
        where Fits(rooms, column)
        select (rooms, column);

    /// <summary>The storey on which the lowest of these rooms come to stand.</summary>
    public int Floor(Rooms rooms, int column) => rooms.Columns.Select((own, i) => heights[column + i] - own.From).Max();

    public void Build(Rooms rooms, int column)
    {
        var floor = Floor(rooms, column);
        for (var i = 0; i < rooms.Columns.Length; i++)
            heights[column + i] = floor + rooms.Columns[i].To;
    }

    /// <summary>The velocity with which a fighter flies from a place onto a roof.</summary>
    /// <param name="over">How high his chest gets over the roof, at least.</param>
    public Vector2 Throw(Vector2 from, int column, float over)
    {
        var landing = heights[column] * Size + Chest;
        var top = Math.Max(landing + over, from.Y + 0.5f);
        var time = MathF.Sqrt(2 * (top - from.Y) / Weight) + MathF.Sqrt(2 * (top - landing) / Weight);
        return new((X(column) - from.X) / time, MathF.Sqrt(2 * Weight * (top - from.Y)));
    }

    private bool Fits(Rooms rooms, int column)
    {
        var floor = Floor(rooms, column);
        int After(int at) => at >= column && at < column + rooms.Columns.Length ? floor + rooms.Columns[at - column].To : heights[at];
        for (var i = 0; i < rooms.Columns.Length; i++)
            if (heights[column + i] != floor + rooms.Columns[i].From)
                return false;
        for (var at = Math.Max(column, 1); at <= Math.Min(column + rooms.Columns.Length, Columns - 1); at++)
            if (Math.Abs(After(at) - After(at - 1)) > Steepest)
                return false;
        return true;
    }
}
