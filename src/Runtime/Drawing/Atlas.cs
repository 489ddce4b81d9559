using System.Diagnostics;
using SkiaSharp;

namespace Brivo.Runtime;

/// <summary>Rasterises what a frame needs, at the density that it needs, and keeps it for the next.</summary>
internal sealed class Atlas : IDisposable
{
    /// <summary>Width or height in pixels up to which a drawing stays whole, and a frame waits for it.</summary>
    private const int Whole = 200;

    /// <summary>The most that letters, discs and icons have in width and height.</summary>
    private const int Large = 510;

    private const int Largest = 4096;

    /// <summary>Pixels for a drawing's unit against the interface's. What is blown up further is a plain colour or a gradient.</summary>
    private const float Finest = 16;

    /// <summary>Sheets of which none is given up while a scene plays, and when the next one begins.</summary>
    private const int Enough = 6,
        Rest = 3;

    /// <summary>Slots of which none is used anew before all are taken.</summary>
    private const int EnoughSlots = 4 * Slot.Count;

    /// <summary>In seconds; the shorter is for slots, as a view that zooms needs new ones for each density.</summary>
    private const double LongUnused = 1,
        ShortUnused = 0.1;

    /// <summary>What nobody sees of a frame's time.</summary>
    public static readonly TimeSpan Moment = TimeSpan.FromMilliseconds(3);

    private readonly List<Sheet> sheets = [];
    private readonly List<Slot> slots = [];
    private readonly Dictionary<Key, Mosaic> drawings = [];
    private readonly Dictionary<(Font Font, ushort Glyph, int Size, int Outline), SheetLetter> glyphs = [];
    private readonly Dictionary<int, SheetPicture> discs = [];
    private readonly Rasteriser rasteriser = new();
    private readonly Stopwatch watch = new();
    private Sheet? open;

    private SheetPicture? square;
    private double now,
        before;

    /// <summary>Pixels for a unit of the interface.</summary>
    public float Anchor { get; private set; } = 1;

    /// <summary>All that there are.</summary>
    public IReadOnlyList<Sheet> Sheets => sheets;

    /// <summary>Memory that a sheet has given back, for the next one.</summary>
    public uint[]? Spare { get; set; }

    /// <summary>Hears of each sheet that is full, and may take its pixels at once.</summary>
    public Action<Sheet>? Filled { get; set; }

    /// <summary>Has to bring a piece's pixels to its slot; the cell serves others then.</summary>
    public Action<Slot, Cell>? Settled { get; set; }

    /// <summary>
    /// For how long a frame waits for drawings that it lacks, or until it has all. Those that come too late are made ready aside;
    /// until then they are shown finer or coarser, or left out.
    /// </summary>
    public TimeSpan Patience { get; set; } = Moment;

    /// <summary>Something was left out since this was set to false.</summary>
    public bool LeftOut { get; set; }

    /// <summary>Begins a frame, and forgets what was not needed for long if there is too much.</summary>
    /// <param name="pixels">For a unit of the interface. Steps of density are counted from there, so that icons come out exact.</param>
    /// <param name="time">In seconds.</param>
    public void Begin(float pixels, double time)
    {
        Anchor = pixels;
        (before, now) = (now, time);
        watch.Restart();
        while (watch.Elapsed < Patience && rasteriser.Finished(out var next))
        {
            if (drawings.GetValueOrDefault(next.Drawing.Key) == next.Drawing)
                Settle(next.Drawing, next.Piece, next.Cell);
            rasteriser.Return(next.Cell);
        }
        watch.Reset();
        if (sheets.Count > Enough)
            GiveUp(static (sheet, now) => sheet.Used < now - LongUnused);
    }

    /// <summary>Ends a frame that has shown these.</summary>
    public void End(List<Batch> shown)
    {
        foreach (var batch in shown)
            if (batch.Surface is Sheet sheet)
                sheet.Used = now;
    }

    /// <summary>Forgets what earlier scenes have left behind. Only for a moment when a picture may take its time.</summary>
    public void Renew()
    {
        if (sheets.Count > Rest)
            GiveUp(static (_, _) => true);
        foreach (var slot in slots)
            slot.Seen -= LongUnused;
        Forget(drawings, static drawing => drawing.Forget());
        // What a scene leaves behind is let go late otherwise, and the next one needs as much again.
        SystemMemory.GiveBack();
    }

    /// <param name="density">Pixels for one of the drawing's units.</param>
    /// <param name="wrap">The rim shows the opposite edge, so that copies side by side have no seam.</param>
    /// <param name="zooms">Its size changes all the time, so what is there for the next larger size will do.</param>
    public Drawn Drawing(Art art, float density, bool wrap = false, bool zooms = false)
    {
        if (density > Finest * Anchor)
            return Drawing(art, Finest * Anchor * 0.99f, wrap) with { Stretched = true };
        // Two steps to the double: shrunk by less than a third, a picture stays sharp. What fills the screen and moves may also grow a little.
        var slack = zooms && density * Math.Max(art.Width, art.Height) > Large ? 0.45f : 0.05f;
        var step = MathF.Ceiling(2 * MathF.Log2(Math.Max(density / Anchor, 1 / 64f)) - slack) / 2;
        var key = new Key(art, (int)MathF.Round(Key.Levels * (MathF.Log2(Anchor) + step)), wrap);
        var anchored = Anchor * MathF.Pow(2, step);
        if (
            drawings.TryGetValue(key, out var known)
            || zooms && drawings.TryGetValue(key with { Level = key.Level + Key.Levels / 2 }, out known)
        )
            return new(known);
        var size = SheetPicture.SizeOf(art, Math.Min(anchored, (Largest - 2) / Math.Max(art.Width, art.Height)));
        if (Math.Max(size.X, size.Y) > Whole || watch.Elapsed >= Patience || art.Slow && Patience < TimeSpan.MaxValue)
            return new(drawings[key] = new Mosaic(key, size));
        watch.Start();
        known = new Mosaic(key, Rasterise(art, size, wrap));
        watch.Stop();
        return new(drawings[key] = known);
    }

    /// <summary>Sees to pieces that are missing: now if the frame may take its time, or else aside.</summary>
    public void Fetch(Mosaic drawing, List<int> pieces)
    {
        if (Patience == TimeSpan.MaxValue)
        {
            foreach (var (piece, cell) in rasteriser.Hurry(drawing, [.. pieces]))
                Settle(drawing, piece, cell);
            return;
        }
        foreach (var piece in pieces)
            drawing.Pieces[piece].State = Mosaic.State.Awaited;
        rasteriser.Take(drawing, [.. pieces]);
    }

    /// <summary>What can be shown of a drawing that isn't ready: the same at another density, rather a finer one.</summary>
    public Mosaic? Instead(Mosaic of)
    {
        for (var off = 1; off <= 4 * Key.Levels; off++)
            if (
                drawings.TryGetValue(of.Key with { Level = of.Key.Level + off }, out var other)
                || drawings.TryGetValue(of.Key with { Level = of.Key.Level - off }, out other)
            )
                return other;
        return null;
    }

    /// <summary>It is needed, or will be soon.</summary>
    public void Touch(in Mosaic.Piece piece) => piece.Slot?.Seen = now;

    /// <summary>A white disc; its middle row and column serve as the profile of lines and rounded edges.</summary>
    /// <param name="radius">In pixels.</param>
    public SheetPicture Disc(float radius)
    {
        var size = Rough(Math.Clamp(radius * 2, 1, Large));
        if (discs.TryGetValue(size, out var tile))
            return tile;
        tile = Room(size, size, out var canvas);
        using (var paint = new SKPaint { Color = SKColors.White, IsAntialias = true })
            canvas.DrawCircle(size / 2f, size / 2f, size / 2f, paint);
        canvas.Restore();
        return discs[size] = tile;
    }

    /// <summary>A white square.</summary>
    public SheetPicture Square()
    {
        if (square is { } known)
            return known;
        var tile = Room(8, 8, out var canvas);
        canvas.Clear(SKColors.White);
        canvas.Restore();
        square = tile;
        return tile;
    }

    /// <param name="size">Of the letters in pixels.</param>
    /// <param name="outline">Pixels by which it reaches beyond the letter.</param>
    /// <param name="zooms">Its size changes all the time, so it needn't be exact.</param>
    public SheetLetter Glyph(Font font, ushort glyph, float size, float outline, bool zooms)
    {
        var rough = zooms ? Rough(Math.Clamp(size, 8, Large), steps: 2) : Rough(Math.Clamp(size, 4, Large));
        var key = (font, glyph, rough, (int)MathF.Round(outline / size * 256));
        if (glyphs.TryGetValue(key, out var tile))
            return tile;
        using var path = font.Outline(glyph, rough);
        var reach = outline / size * rough;
        var box = path.Bounds;
        if (box.IsEmpty)
            return glyphs[key] = default;
        var (left, top) = ((int)MathF.Floor(box.Left - reach), (int)MathF.Floor(box.Top - reach));
        var (width, height) = ((int)MathF.Ceiling(box.Right + reach) - left, (int)MathF.Ceiling(box.Bottom + reach) - top);
        var place = Room(width, height, out var canvas);
        canvas.Translate(-left, -top);
        using (var paint = new SKPaint { Color = SKColors.White, IsAntialias = true })
        {
            if (reach > 0)
                (paint.Style, paint.StrokeWidth, paint.StrokeJoin) = (SKPaintStyle.StrokeAndFill, 2 * reach, SKStrokeJoin.Round);
            canvas.DrawPath(path, paint);
        }
        canvas.Restore();
        return glyphs[key] = new SheetLetter(place, left / (float)rough, -top / (float)rough, width / (float)rough, height / (float)rough);
    }

    public void Dispose() => GiveUp(static (_, _) => true);

    /// <summary>Small sizes exactly, larger ones in steps, so that what grows and shrinks is not drawn anew all the time.</summary>
    private static int Rough(float size) => size <= 64 ? (int)MathF.Round(size + 0.2f) : Rough(size, steps: 4);

    /// <param name="steps">To the double.</param>
    private static int Rough(float size, int steps) =>
        (int)MathF.Ceiling(MathF.Pow(2, MathF.Ceiling(steps * MathF.Log2(size) - 0.05f) / steps));

    /// <summary>Forgets some sheets, and all that has a part on them.</summary>
    private void GiveUp(Func<Sheet, double, bool> which)
    {
        foreach (var sheet in sheets)
            if (which(sheet, now))
                sheet.Dispose();
        if (sheets.RemoveAll(static sheet => sheet.Gone) == 0)
            return;
        Forget(drawings, static drawing => drawing.Forget());
        Forget(glyphs, static glyph => glyph.Tile.IsGone);
        Forget(discs, static disc => disc.IsGone);
        square = square is { IsGone: true } ? null : square;
        open = open is { Gone: true } ? null : open;
    }

    private static void Forget<TKey, TValue>(Dictionary<TKey, TValue> from, Predicate<TValue> which)
        where TKey : notnull
    {
        foreach (var (key, value) in from)
            if (which(value))
                from.Remove(key);
    }

    private SheetPicture Rasterise(Art art, Point size, bool wrap)
    {
        var tile = Room(size.X, size.Y, out var canvas, wrap);
        SheetPicture.Draw(canvas, art, size, wrap);
        canvas.Restore();
        return tile;
    }

    /// <summary>Finds a place on a common sheet and readies its canvas to draw there and nowhere else; the caller restores it.</summary>
    private SheetPicture Room(int width, int height, out SKCanvas canvas, bool overRim = false)
    {
        // Around a rim that is drawn on there is another, clear one.
        var rim = overRim ? 2 : 1;
        if (open?.Place(width, height, rim) is not { } place)
        {
            if (open != null)
            {
                open.Full = true;
                Filled?.Invoke(open);
            }
            sheets.Add(open = new Sheet(Spare ?? Sheet.Memory(new(Sheet.Side))));
            Spare = null;
            place = open.Place(width, height, rim)!.Value;
        }
        open.Used = now;
        canvas = open.Open(place, overRim);
        return SheetPicture.On(open, place);
    }

    /// <summary>Finds a place for a piece of a drawing, unless it is clear.</summary>
    private void Settle(Mosaic drawing, int piece, Cell cell)
    {
        if (cell.IsClear)
        {
            drawing.Pieces[piece].State = Mosaic.State.Clear;
            return;
        }
        ref var fresh = ref drawing.Pieces[piece];
        var part = fresh.Part;
        var isSame = cell.IsSameAcross(part);
        if (isSame || part.Width * part.Height < Cell.Size.X * Cell.Size.Y / 2)
        {
            // It would leave a slot nearly empty.
            var tile = Room(isSame ? 1 : part.Width, part.Height, out var canvas, overRim: true);
            cell.CopyTo(canvas, new Rectangle(new Point(-Cell.Rim), Cell.Size));
            canvas.Restore();
            var (start, end) = (Share(Point.Zero), Share(drawing.Size));
            if (isSame)
                start.X = end.X = 0.5f;
            fresh.Tile = new(tile.Surface, tile.At(start.X, start.Y), tile.At(end.X, end.Y), drawing.Rim);
            (fresh.State, fresh.Slot) = (Mosaic.State.There, null);
            return;
        }
        var slot = slots.MinBy(static slot => slot.Seen);
        // What the last picture has shown is still needed, however long ago that was.
        var unseenSince = slots.Count < EnoughSlots ? double.NegativeInfinity : Math.Min(now - ShortUnused, before - 1e-6);
        if (slot == null || slot.Seen > unseenSince)
        {
            slots.AddRange(Slot.Build());
            slot = slots[^Slot.Count];
        }
        slot.Take(drawing, piece);
        slot.Seen = now;
        Settled?.Invoke(slot, cell);

        Vector2 Share(Point of) => (of - part.Location).ToVector2() / part.Size.ToVector2();
    }

    /// <param name="Level">Of density, in shares of a step to the double.</param>
    internal readonly record struct Key(Art Art, int Level, bool Wrap)
    {
        public const int Levels = 16;
    }
}
