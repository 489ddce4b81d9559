namespace Brivo.Runtime;

/// <summary>A place for one piece of a large drawing. When nobody has seen the piece for long, another comes there.</summary>
/// <param name="rack">A surface with such places one below the other.</param>
/// <param name="row">That of its pixels where it begins.</param>
internal sealed class Slot(PixelSurface rack, int row)
{
    /// <summary>On one rack.</summary>
    public const int Count = 8;

    private Mosaic? drawing;
    private int number;

    public PixelSurface Rack { get; } = rack;

    public Rectangle Area { get; } = new(0, row, Cell.Size.X, Cell.Size.Y);

    /// <summary>When its piece was last in sight, or near it.</summary>
    public double Seen { get; set; } = double.NegativeInfinity;

    /// <summary>Those of a new rack.</summary>
    public static IEnumerable<Slot> Build()
    {
        var rack = new PixelSurface(Cell.Size.X, Cell.Size.Y * Count);
        return Enumerable.Range(0, Count).Select(place => new Slot(rack, place * Cell.Size.Y));
    }

    /// <summary>Makes room for a piece; that which was here is missing from now on.</summary>
    public void Take(Mosaic next, int piece)
    {
        if (drawing != null)
            drawing.Pieces[number].State = Mosaic.State.Missing;
        (drawing, number) = (next, piece);
        ref var taken = ref next.Pieces[piece];
        var corner = new Point(Cell.Rim, Area.Y + Cell.Rim) - taken.Part.Location;
        (taken.State, taken.Slot, taken.Tile) = (Mosaic.State.There, this, SheetPicture.On(Rack, new Rectangle(corner, next.Size)));
    }
}
