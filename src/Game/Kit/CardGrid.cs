namespace Brivo.Kit;

/// <summary>Cards that fill the room in which they stand, in as many columns as let them be largest.</summary>
/// <param name="width">Of a card as its parts need it; all of them grow together, and then into what room is left.</param>
public sealed class CardGrid(float width, float height) : Component
{
    /// <summary>How much larger a card becomes at most.</summary>
    private const float Largest = 2.2f;

    /// <summary>How much higher it becomes at most than its parts need.</summary>
    private const float Highest = 1.3f;

    private readonly Grid grid = new(1, width, height) { Gap = 16 };

    protected override void OnCreate() => Object.Add(grid);

    protected override void OnFrame()
    {
        var (room, count) = (Place.On(Object.Parent!).Size, Object.Children.Count);
        var (card, gap) = (new Vector2(width, height), new Vector2(grid.Gap));
        var (best, cells, scale) = (0f, Vector2.One, 1f);
        for (var columns = 1; columns <= count; columns++)
        {
            // None stands alone in the last row.
            if (columns > 1 && count % columns == 1)
                continue;
            var some = new Vector2(columns, (count + columns - 1) / columns);
            var share = room / (some * (card + gap) - gap);
            var larger = Math.Min(Largest, Math.Min(share.X, share.Y));
            // Rows that are full look better.
            if (larger * count / (some.X * some.Y) is var worth && worth > best)
                (best, cells, scale) = (worth, some, larger);
        }
        var cell = (room / scale + gap) / cells - gap;
        grid.Columns = (int)cells.X;
        grid.Cell = new(cell.X, Math.Min(cell.Y, Highest * card.Y));
        Object.LocalScale = new(scale);
    }
}
