namespace Brivo.Runtime;

/// <summary>A place for one piece of a large drawing. When nobody has seen the piece for long, another comes there.</summary>
/// <param name="rack">A surface that is full of such places.</param>
/// <param name="corner">Its upper left one, in pixels.</param>
internal sealed class Slot(PixelSurface rack, Point corner)
{
    private const int Columns = 4,
        Rows = 8;

    /// <summary>On one rack. Few large racks make few batches.</summary>
    public const int Count = Columns * Rows;

    private Mosaic? drawing;
    private int number;

    public PixelSurface Rack { get; } = rack;

    public Rectangle Area { get; } = new(corner, Cell.Size);

    /// <summary>When its piece was last in sight, or near it.</summary>
    public double Seen { get; set; } = double.NegativeInfinity;

    /// <summary>Those of a new rack.</summary>
    public static IEnumerable<Slot> Build()
    {
        var rack = new PixelSurface(Cell.Size.X * Columns, Cell.Size.Y * Rows);
        return Enumerable.Range(0, Count).Select(place => new Slot(rack, Cell.Size * new Point(place % Columns, place / Columns)));
    }

    /// <summary>Makes room for a piece; that which was here is missing from now on.</summary>
    public void Take(Mosaic next, int piece)
    {
        if (drawing != null)
            drawing.Pieces[number].State = Mosaic.State.Missing;
        (drawing, number) = (next, piece);
        ref var taken = ref next.Pieces[piece];
        var start = Area.Location + new Point(Cell.Rim) - taken.Part.Location;
        (taken.State, taken.Slot, taken.Tile) = (Mosaic.State.There, this, SheetPicture.On(Rack, new Rectangle(start, next.Size)));
    }
}
