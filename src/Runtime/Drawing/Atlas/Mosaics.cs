namespace Brivo.Runtime;

/// <summary>Rasterises drawings: small ones at once and as a whole, large ones piece by piece, as they come in sight.</summary>
internal sealed class Mosaics(Sheets sheets, Racks racks, Patience patience)
{
    /// <summary>Width or height in pixels up to which a drawing stays whole, and a frame waits for it.</summary>
    private const int Whole = 200;

    /// <summary>Pixels of a sketch at most, unless it is very large.</summary>
    private const float Sketched = 4096;

    /// <summary>How often what stands in for a drawing may be halved or doubled against it.</summary>
    private const int Farthest = 4;

    private const int Largest = 4096;

    /// <summary>Pixels for a drawing's unit against the interface's. What is blown up further is a plain colour or a gradient.</summary>
    private const float Finest = 16;

    private readonly Dictionary<MosaicKey, Mosaic> known = [];
    private readonly Rasteriser rasteriser = new();

    /// <summary>Pixels for a unit of the interface. Steps of density are counted from there, so that icons come out exact.</summary>
    public float Anchor { get; private set; } = 1;

    /// <summary>Has to bring a piece's pixels to its slot; the cell serves others then.</summary>
    public Action<Slot, Cell>? Settled { get; set; }

    /// <summary>Begins a picture: takes the pieces that have become ready.</summary>
    public void Begin(float anchor)
    {
        Anchor = anchor;
        patience.Renew();
        patience.Wait();
        while (!patience.IsOver && rasteriser.HasFinished && racks.HasRoom && rasteriser.Finished(out var next))
        {
            if (known.GetValueOrDefault(next.Drawing.Key) == next.Drawing)
                Settle(next.Drawing, next.Piece, next.Cell);
            rasteriser.Return(next.Cell);
        }
        patience.Renew();
    }

    /// <param name="density">Pixels for one of the drawing's units.</param>
    /// <param name="wrap">The rim shows the opposite edge, so that copies side by side have no seam.</param>
    /// <param name="zooms">Its size changes all the time, so what is there for the next larger size will do.</param>
    public Drawn Find(Art art, float density, bool wrap = false, bool zooms = false)
    {
        if (density > Finest * Anchor)
            return Find(art, Finest * Anchor * 0.99f, wrap) with { Stretched = true };
        // Two steps to the double: shrunk by less than a third, a picture stays sharp. What fills the screen and moves may also grow a little.
        var slack = zooms && density * Math.Max(art.Width, art.Height) > SheetPicture.Most ? 0.45f : 0.05f;
        var step = MathF.Ceiling(2 * MathF.Log2(Math.Max(density / Anchor, 1 / 64f)) - slack) / 2;
        var key = new MosaicKey(art, (int)MathF.Round(MosaicKey.Levels * (MathF.Log2(Anchor) + step)), wrap);
        if (
            known.TryGetValue(key, out var drawing)
            || zooms && known.TryGetValue(key with { Level = key.Level + MosaicKey.Levels / 2 }, out drawing)
        )
            return new(drawing);
        var size = SheetPicture.SizeOf(art, Math.Min(Anchor * MathF.Pow(2, step), (Largest - 2) / Math.Max(art.Width, art.Height)));
        if (Math.Max(size.X, size.Y) > Whole || patience.IsOver || art.Slow && !patience.IsEndless)
            return new(known[key] = new Mosaic(key, size));
        return new(DrawWhole(key, size));
    }

    /// <summary>Sees to pieces that are missing: now if the frame may take its time, or else aside.</summary>
    public void Fetch(Mosaic drawing, List<int> pieces)
    {
        if (patience.IsEndless)
        {
            foreach (var (piece, cell) in rasteriser.Hurry(drawing, [.. pieces]))
                Settle(drawing, piece, cell);
            return;
        }
        foreach (var piece in pieces)
            drawing.Pieces[piece].State = Mosaic.State.Awaited;
        rasteriser.Take(drawing, [.. pieces]);
    }

    /// <summary>What can be shown of a drawing that isn't ready: the same at the density at which most of it is there, and rather a finer one. Where there is none yet, a sketch.</summary>
    public Mosaic? Instead(Mosaic of)
    {
        var (best, most) = ((Mosaic?)null, 0f);
        for (var off = 1; off <= Farthest * MosaicKey.Levels && most < 1; off++)
        for (var side = 1; side >= -1; side -= 2)
            if (known.TryGetValue(of.Key with { Level = of.Key.Level + side * off }, out var other) && other.Ready > most)
                (best, most) = (other, other.Ready);
        var hasTime = of.Key.Art.Slow ? !patience.IsOver : patience.Most > TimeSpan.Zero;
        return best ?? (hasTime ? Sketch(of) : null);
    }

    public void Forget()
    {
        foreach (var (key, drawing) in known)
            if (drawing.Forget())
                known.Remove(key);
    }

    /// <summary>Draws it so small that it takes no time: what is new comes at once, and is sharp a moment later.</summary>
    private Mosaic Sketch(Mosaic of)
    {
        var halvings = Math.Clamp((int)MathF.Ceiling(MathF.Log2(of.Size.X * of.Size.Y / Sketched) / 2), 1, Farthest);
        var rest = new Point((1 << halvings) - 1);
        var key = of.Key with { Level = of.Key.Level - halvings * MosaicKey.Levels };
        return DrawWhole(key, new((of.Size.X + rest.X) >> halvings, (of.Size.Y + rest.Y) >> halvings));
    }

    private Mosaic DrawWhole(MosaicKey key, Point size)
    {
        patience.Wait();
        var picture = sheets.Place(size.X, size.Y, out var canvas, key.Wrap);
        SheetPicture.Draw(canvas, key.Art, size, key.Wrap);
        canvas.Restore();
        patience.GoOn();
        return known[key] = new Mosaic(key, picture);
    }

    /// <summary>Finds a place for a piece of a drawing, unless it is clear.</summary>
    private void Settle(Mosaic drawing, int piece, Cell cell)
    {
        ref var fresh = ref drawing.Pieces[piece];
        var part = fresh.Part;
        if (cell.IsClear)
            fresh.State = Mosaic.State.Clear;
        else if (cell.IsSameAcross(part))
            Share(drawing, ref fresh, cell, width: 1);
        // It would leave a slot nearly empty.
        else if (part.Width * part.Height < Cell.Size.X * Cell.Size.Y / 2)
            Share(drawing, ref fresh, cell, part.Width);
        else
        {
            var slot = racks.Place(drawing, piece);
            Settled?.Invoke(slot, cell);
        }
    }

    /// <summary>Puts a piece on a common sheet.</summary>
    /// <param name="width">1 where a single column tells it all.</param>
    private void Share(Mosaic drawing, ref Mosaic.Piece piece, Cell cell, int width)
    {
        var part = piece.Part;
        var tile = sheets.Place(width, part.Height, out var canvas, overRim: true);
        cell.CopyTo(canvas, new Rectangle(new Point(-Cell.Rim), Cell.Size));
        canvas.Restore();
        var (start, end) = (ShareAt(Point.Zero), ShareAt(drawing.Size));
        if (width < part.Width)
            start.X = end.X = 0.5f;
        piece.Tile = new(tile.Surface, tile.At(start.X, start.Y), tile.At(end.X, end.Y), drawing.Rim);
        (piece.State, piece.Slot) = (Mosaic.State.There, null);

        Vector2 ShareAt(Point of) => (of - part.Location).ToVector2() / part.Size.ToVector2();
    }
}
