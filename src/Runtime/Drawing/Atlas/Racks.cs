namespace Brivo.Runtime;

/// <summary>Finds slots for the pieces of large drawings: where none is free, in the place of one that nobody sees any more.</summary>
internal sealed class Racks
{
    /// <summary>Of which no slot is used anew before all are taken.</summary>
    private const int Enough = 4;

    /// <summary>Of so many, a piece rather waits for a slot than for another rack.</summary>
    private const int Many = 6;

    private const int MostPicturesToWait = 6;

    /// <summary>In seconds. A view that zooms needs new slots for each density.</summary>
    private const double LongUnseen = 0.1;

    private readonly List<Rack> racks = [];
    private double now,
        before;

    private bool isWaitedFor;
    private int picturesWaited;

    /// <summary>
    /// Whether a piece that can wait should come now. When the view has come to another density, it needs both for a moment:
    /// piece by piece the new one takes the place of the old one, or there would be twice as much memory.
    /// </summary>
    public bool HasRoom
    {
        get
        {
            if (racks.Count < Many || picturesWaited > MostPicturesToWait || Free() != null || Unneeded() != null)
                return true;
            isWaitedFor = true;
            return false;
        }
    }

    /// <summary>Begins a picture.</summary>
    public void Begin(double time)
    {
        (before, now) = (now, time);
        picturesWaited = isWaitedFor ? picturesWaited + 1 : 0;
        isWaitedFor = false;
    }

    /// <summary>It is needed, or will be soon.</summary>
    public void Touch(in Mosaic.Piece piece) => piece.Slot?.Seen = now;

    public Slot Place(Mosaic drawing, int piece)
    {
        var slot = Free() ?? Unneeded();
        if (slot == null)
        {
            racks.Add(new Rack());
            slot = racks[^1].Slots[0];
        }
        slot.Take(drawing, piece);
        slot.Seen = now;
        return slot;
    }

    /// <summary>A new scene begins, and has seen nothing yet.</summary>
    public void Renew()
    {
        foreach (var rack in racks)
        foreach (var slot in rack.Slots)
            slot.Seen = Slot.Never;
    }

    /// <summary>Gives up the racks of which the scene has seen nothing. Those are the last ones, as free slots are taken in turn.</summary>
    /// <returns>Whether there were any.</returns>
    public bool GiveUpUnseen()
    {
        foreach (var rack in racks)
            rack.IsGone = Array.TrueForAll(rack.Slots, static slot => slot.Seen == Slot.Never);
        return racks.RemoveAll(static rack => rack.IsGone) > 0;
    }

    private Slot? Free()
    {
        foreach (var rack in racks)
        foreach (var slot in rack.Slots)
            if (slot.Seen == Slot.Never)
                return slot;
        return null;
    }

    private Slot? Unneeded()
    {
        if (racks.Count < Enough)
            return null;
        var oldest = racks[0].Slots[0];
        foreach (var rack in racks)
        foreach (var slot in rack.Slots)
            if (slot.Seen < oldest.Seen)
                oldest = slot;
        // What the last picture has shown is still needed, however long ago that was.
        return oldest.Seen < (racks.Count < Many ? Math.Min(now - LongUnseen, before) : before) ? oldest : null;
    }
}

/// <summary>A surface full of slots. Few large ones make few batches.</summary>
internal sealed class Rack : PixelSurface
{
    private static readonly Point Size = new(Side / Cell.Size.X, Side / Cell.Size.Y);

    public Rack() =>
        Slots = [
            .. Enumerable.Range(0, Size.X * Size.Y).Select(place => new Slot(this, Cell.Size * new Point(place % Size.X, place / Size.X))),
        ];

    public Slot[] Slots { get; }
}
