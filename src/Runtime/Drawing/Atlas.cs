using System.Collections.Concurrent;
using System.Diagnostics;
using SkiaSharp;

namespace Brivo.Runtime;

/// <summary>Rasterises what a frame needs, at the density that it needs, and keeps it for the next.</summary>
internal sealed class Atlas : IDisposable
{
    /// <summary>Width or height in pixels from which a drawing gets a sheet of its own.</summary>
    private const int Large = 512;

    private const int Largest = 4096;

    /// <summary>Pixels for a drawing's unit against the interface's. What is blown up further is a plain colour or a gradient.</summary>
    private const float Finest = 16;

    /// <summary>Bytes for which pictures may lie ready: while a scene plays, and when the next one begins.</summary>
    private const long Memory = 256L << 20, Rest = 96L << 20;

    private const int LongUnused = 100;

    /// <summary>What nobody sees of a frame's time.</summary>
    public static readonly TimeSpan Moment = TimeSpan.FromMilliseconds(3);

    private readonly List<Sheet> sheets = [];
    private readonly Dictionary<Key, Tile> drawings = [];
    private readonly Dictionary<(Font Font, ushort Glyph, int Size, int Outline), GlyphTile> glyphs = [];
    private readonly Dictionary<int, Tile> discs = [];
    private readonly HashSet<Key> awaited = [];
    private readonly ConcurrentQueue<(Key Key, Tile Tile)> ready = [];
    private readonly Stopwatch watch = new();
    private Sheet? open;
    private Tile? square;
    private Tile? nothing;
    private float anchor = 1;
    private long frame;

    /// <summary>
    /// For how long a frame waits for drawings that it lacks, or until it has all. Those that come too late are made ready aside;
    /// until then they are shown finer or coarser, or left out.
    /// </summary>
    public TimeSpan Patience { get; set; } = Moment;

    /// <summary>Something was left out since this was set to false.</summary>
    public bool LeftOut { get; set; }

    /// <summary>Begins a frame, and forgets what was not needed for long if there is too much.</summary>
    /// <param name="pixels">For a unit of the interface. Steps of density are counted from there, so that icons come out exact.</param>
    public void Begin(float pixels)
    {
        anchor = pixels;
        frame++;
        watch.Restart();
        while (watch.Elapsed < Patience && ready.TryDequeue(out var fresh))
        {
            awaited.Remove(fresh.Key);
            if (Math.Max(fresh.Tile.Surface.Width, fresh.Tile.Surface.Height) <= Large)
            {
                Keep(fresh.Key, Settle(fresh.Tile, fresh.Key.Wrap));
                continue;
            }
            // It becomes a texture of its own, and one of those is enough for a frame.
            Keep(fresh.Key, fresh.Tile);
            break;
        }
        watch.Reset();
        if (InUse() <= Memory)
            return;
        foreach (var (key, tile) in drawings)
            if (tile.Surface is Sheet { Single: true } sheet && sheet.Used < frame - LongUnused)
            {
                drawings.Remove(key);
                sheets.Remove(sheet);
                sheet.Dispose();
            }
        if (InUse() > 2 * Memory)
            Clear();
    }

    /// <summary>Forgets what earlier scenes have left behind. Only for a moment when a picture may take its time.</summary>
    public void Renew()
    {
        if (InUse() <= Rest)
            return;
        Clear();
        // Arrays of this size are let go late, and the next scene needs as many again.
        GC.Collect();
    }

    /// <param name="density">Pixels for one of the drawing's units.</param>
    /// <param name="wrap">The rim shows the opposite edge, so that copies side by side have no seam.</param>
    /// <param name="zooms">Its size changes all the time, so what is there for the next larger size will do.</param>
    public Tile Drawing(Art art, float density, bool wrap = false, bool zooms = false)
    {
        if (density > Finest * anchor)
            return Drawing(art, Finest * anchor * 0.99f, wrap).WithHardEdges();
        // Two steps to the double: shrunk by less than a third, a picture stays sharp.
        var step = MathF.Ceiling(2 * MathF.Log2(Math.Max(density / anchor, 1 / 64f)) - 0.05f) / 2;
        var key = new Key(art, (int)MathF.Round(Key.Levels * (MathF.Log2(anchor) + step)), wrap);
        if (drawings.TryGetValue(key, out var tile) || zooms && drawings.TryGetValue(key with { Level = key.Level + Key.Levels / 2 }, out tile))
        {
            ((Sheet)tile.Surface).Used = frame;
            return tile;
        }
        density = Math.Min(anchor * MathF.Pow(2, step), (Largest - 2) / Math.Max(art.Width, art.Height));
        var size = Math.Max(art.Width, art.Height) * density;
        if (Patience == TimeSpan.MaxValue)
            return Keep(key, size > Large ? Tile.OfOwn(art, density, wrap) : Rasterise(art, density, wrap));
        var late = watch.Elapsed >= Patience;
        if (late || size > Large)
        {
            if (awaited.Add(key))
                RasteriseAside(key, density);
            if (Similar(key) is { } similar)
                return similar;
            if (!late)
                return Drawing(art, density * (Large / size) / 2, wrap);
            LeftOut = true;
            return nothing ??= Room(8, 8);
        }
        watch.Start();
        tile = Rasterise(art, density, wrap);
        watch.Stop();
        return Keep(key, tile);
    }

    /// <summary>A white disc; its middle row and column serve as the profile of lines and rounded edges.</summary>
    /// <param name="radius">In pixels.</param>
    public Tile Disc(float radius)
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
    public Tile Square()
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
    public GlyphTile Glyph(Font font, ushort glyph, float size, float outline)
    {
        var rough = Rough(Math.Clamp(size, 4, 512));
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
        return glyphs[key] = new GlyphTile(place, left / (float)rough, -top / (float)rough, width / (float)rough, height / (float)rough);
    }

    public void Dispose() => Clear();

    /// <summary>Small sizes exactly, larger ones in steps, so that what grows and shrinks is not drawn anew all the time.</summary>
    private static int Rough(float size) => size <= 64 ? (int)MathF.Round(size + 0.2f) : (int)MathF.Ceiling(MathF.Pow(2, MathF.Ceiling(4 * MathF.Log2(size) - 0.05f) / 4));

    private long InUse()
    {
        var bytes = 0L;
        foreach (var sheet in sheets)
            bytes += sheet.Pixels.Length * 4L;
        return bytes;
    }

    private void Clear()
    {
        foreach (var sheet in sheets)
            sheet.Dispose();
        sheets.Clear();
        drawings.Clear();
        glyphs.Clear();
        discs.Clear();
        (open, square, nothing) = (null, null, null);
    }

    private Tile Keep(Key key, Tile tile)
    {
        var sheet = (Sheet)tile.Surface;
        sheet.Used = frame;
        if (!sheets.Contains(sheet))
            sheets.Add(sheet);
        return drawings[key] = tile;
    }

    /// <summary>The same drawing at another density, rather a finer one.</summary>
    private Tile? Similar(Key key)
    {
        for (var off = 1; off <= 4 * Key.Levels; off++)
            if (drawings.TryGetValue(key with { Level = key.Level + off }, out var tile) || drawings.TryGetValue(key with { Level = key.Level - off }, out tile))
            {
                ((Sheet)tile.Surface).Used = frame;
                return tile;
            }
        return null;
    }

    private void RasteriseAside(Key key, float density) => Task.Run(() => ready.Enqueue((key, Tile.OfOwn(key.Art, density, key.Wrap))));

    private Tile Rasterise(Art art, float density, bool wrap)
    {
        var size = Tile.SizeOf(art, density);
        var tile = Room(size.X, size.Y, out var canvas, wrap);
        Tile.Draw(canvas, art, size, wrap);
        canvas.Restore();
        return tile;
    }

    /// <summary>Moves a small drawing from a sheet of its own to a common one.</summary>
    private Tile Settle(in Tile own, bool wrap)
    {
        var sheet = (Sheet)own.Surface;
        var (start, size) = (own.Start * new Vector2(sheet.Width, sheet.Height), (own.End - own.Start) * new Vector2(sheet.Width, sheet.Height));
        var tile = Room((int)MathF.Round(size.X), (int)MathF.Round(size.Y), out var canvas, wrap);
        using (var picture = sheet.Look())
            canvas.DrawImage(picture, -MathF.Round(start.X), -MathF.Round(start.Y), SKSamplingOptions.Default);
        canvas.Restore();
        sheet.Dispose();
        return tile;
    }

    private Tile Room(int width, int height)
    {
        var tile = Room(width, height, out var canvas);
        canvas.Restore();
        return tile;
    }

    /// <summary>Finds a place on a common sheet and readies its canvas to draw there and nowhere else; the caller restores it.</summary>
    private Tile Room(int width, int height, out SKCanvas canvas, bool overRim = false)
    {
        if (open?.Place(width, height, overRim, out canvas!) is { } tile)
            return tile;
        sheets.Add(open = new Sheet(1024, 1024));
        return open.Place(width, height, overRim, out canvas)!.Value;
    }

    /// <param name="Level">Of density, in shares of a step to the double.</param>
    private readonly record struct Key(Art Art, int Level, bool Wrap)
    {
        public const int Levels = 16;
    }
}
