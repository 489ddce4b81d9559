namespace Brivo.Runtime;

/// <summary>A place for one piece of a large drawing. When nobody has seen the piece for long, another comes there.</summary>
/// <param name="corner">The upper left one, in pixels.</param>
internal sealed class Slot(Rack rack, Point corner)
{
    public const double Never = double.NegativeInfinity;

    private Mosaic? drawing;
    private int number;

    public Rack Rack { get; } = rack;

    public Rectangle Area { get; } = new(corner, Cell.Size);

    /// <summary>When this scene had its piece in sight, or near it, for the last time.</summary>
    public double Seen { get; set; } = Never;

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
