namespace Brivo.Kit;

/// <summary>Cards that fill the room in which they stand, in as many columns as let them be largest.</summary>
/// <param name="width">Of a card as its parts need it; all of them grow together, and then into what room is left.</param>
public sealed class CardGrid(float width, float height) : Component
{
    private const float Gap = 16;

    /// <summary>How much larger a card becomes at most, and how much higher than its parts need.</summary>
    private const float Largest = 2.2f,
        Highest = 1.3f;

    private readonly Vector2 card = new(width, height);
    private readonly Grid grid = new(1, width, height) { Gap = Gap };

    protected override void OnCreate() => Object.Add(grid);

    protected override void OnFrame()
    {
        var (room, count) = (Place.On(Object.Parent!).Size, Object.Children.Count);
        var (cells, scale) = (Vector2.One, 0f);
        for (var columns = 1; columns <= count; columns++)
        {
            var some = new Vector2(columns, (count + columns - 1) / columns);
            var share = room / (some * (card + new Vector2(Gap)) - new Vector2(Gap));
            if (Math.Min(share.X, share.Y) is var larger && larger > scale)
                (cells, scale) = (some, larger);
        }
        scale = Math.Min(scale, Largest);
        grid.Columns = (int)cells.X;
        grid.Cell = Vector2.Min(
            (room / scale + new Vector2(Gap)) / cells - new Vector2(Gap),
            card with
            {
                X = float.MaxValue,
                Y = Highest * height,
            }
        );
        Object.LocalScale = new(scale);
    }
}
