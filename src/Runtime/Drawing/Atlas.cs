using System.Diagnostics;
using SkiaSharp;

namespace Brivo.Runtime;

/// <summary>A rasterised picture on a sheet, with a clear rim of one pixel around it.</summary>
/// <param name="Rim">Width of the rim as a share of the picture's own width and height.</param>
internal readonly record struct Tile(Surface Surface, Vector2 Start, Vector2 End, Vector2 Rim)
{
    /// <summary>From a point of the picture, in shares from its upper left corner, to one of the surface.</summary>
    public Vector2 At(float x, float y) => new(Start.X + x * (End.X - Start.X), Start.Y + y * (End.Y - Start.Y));

    /// <summary>Cut within its outermost pixels, for a picture stretched so far that its rim would show as a wide blur.</summary>
    public Tile WithHardEdges() => this with { Start = At(Rim.X / 2, Rim.Y / 2), End = At(1 - Rim.X / 2, 1 - Rim.Y / 2), Rim = Vector2.Zero };
}

/// <summary>A letter on a sheet.</summary>
/// <param name="Left">From the pen to the tile's left edge, as a share of the letters' size; likewise the others, up is up.</param>
internal readonly record struct GlyphTile(Tile Tile, float Left, float Top, float Width, float Height);

/// <summary>Rasterises what a frame needs, at the density that it needs, and keeps it for the next.</summary>
internal sealed class Atlas : IDisposable
{
    private const int SheetSize = 2048;
    private const int Largest = 4096;

    /// <summary>Pixels for a drawing's unit against the interface's. What is blown up further is a plain colour or a gradient.</summary>
    private const float Finest = 16;

    private const long Memory = 256L << 20;

    private readonly List<Sheet> sheets = [];
    private readonly Dictionary<(Art Art, int Level, bool Wrap), Tile> drawings = [];
    private readonly Dictionary<(Font Font, ushort Glyph, int Size, int Outline), GlyphTile> glyphs = [];
    private readonly Dictionary<int, Tile> discs = [];
    private readonly Stopwatch watch = new();
    private Sheet? open;
    private Tile? square;
    private float anchor = 1;

    /// <summary>Time in a frame for drawings that exist at a similar density already; they wait their turn.</summary>
    public TimeSpan Patience { get; init; } = TimeSpan.FromMilliseconds(4);

    /// <summary>Begins a frame. Throws all away once it has grown too large: what is still needed comes back at once.</summary>
    /// <param name="pixels">For a unit of the interface. Steps of density are counted from there, so that icons come out exact.</param>
    public void Begin(float pixels)
    {
        anchor = pixels;
        watch.Reset();
        if (sheets.Sum(static sheet => (long)sheet.Pixels.Length * 4) <= Memory)
            return;
        foreach (var sheet in sheets)
            sheet.Dispose();
        sheets.Clear();
        drawings.Clear();
        glyphs.Clear();
        discs.Clear();
        (open, square) = (null, null);
    }

    /// <param name="density">Pixels for one of the drawing's units.</param>
    /// <param name="wrap">The rim shows the opposite edge, so that copies side by side have no seam.</param>
    public Tile Drawing(Art art, float density, bool wrap = false)
    {
        if (density > Finest * anchor)
            return Drawing(art, Finest * anchor * 0.99f, wrap).WithHardEdges();
        // Four steps to the double: shrunk by less than a fifth, a picture stays sharp.
        var step = MathF.Ceiling(4 * MathF.Log2(Math.Max(density / anchor, 1 / 64f)) - 0.05f) / 4;
        var level = (int)MathF.Round(16 * (MathF.Log2(anchor) + step));
        if (drawings.TryGetValue((art, level, wrap), out var tile))
            return tile;
        if (watch.Elapsed > Patience)
            for (var off = 1; off <= 24; off++)
                if (drawings.TryGetValue((art, level + off, wrap), out tile) || drawings.TryGetValue((art, level - off, wrap), out tile))
                    return tile;
        watch.Start();
        tile = Rasterise(art, anchor * MathF.Pow(2, step), wrap);
        watch.Stop();
        return drawings[(art, level, wrap)] = tile;
    }

    /// <summary>A white disc; its middle row and column serve as the profile of lines and rounded edges.</summary>
    /// <param name="radius">In pixels.</param>
    public Tile Disc(float radius)
    {
        var size = Math.Clamp((int)MathF.Ceiling(radius * 2), 1, 1024);
        if (size > 64)
            size = (int)MathF.Ceiling(64 * MathF.Pow(2, MathF.Ceiling(4 * MathF.Log2(size / 64f)) / 4));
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
        var rough = Math.Clamp((int)MathF.Round(size), 4, 512);
        rough -= rough % Math.Max(1, rough / 32);
        var key = (font, glyph, rough, (int)MathF.Round(outline / size * 256));
        if (glyphs.TryGetValue(key, out var tile))
            return tile;
        using var path = font.Outline(glyph, rough);
        var reach = outline / size * rough;
        var box = path.Bounds;
        var (left, top) = ((int)MathF.Floor(box.Left - reach), (int)MathF.Floor(box.Top - reach));
        var (width, height) = ((int)MathF.Ceiling(box.Right + reach) - left, (int)MathF.Ceiling(box.Bottom + reach) - top);
        if (box.IsEmpty)
            return glyphs[key] = default;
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

    public void Dispose()
    {
        foreach (var sheet in sheets)
            sheet.Dispose();
    }

    private Tile Rasterise(Art art, float density, bool wrap)
    {
        density = Math.Min(density, (Largest - 2) / Math.Max(art.Width, art.Height));
        var (width, height) = ((int)MathF.Ceiling(art.Width * density - 0.01f), (int)MathF.Ceiling(art.Height * density - 0.01f));
        var tile = Room(Math.Max(1, width), Math.Max(1, height), out var canvas, wrap);
        canvas.Scale(width / art.Width, height / art.Height);
        for (var x = wrap ? -1 : 0; x <= (wrap ? 1 : 0); x++)
            for (var y = wrap ? -1 : 0; y <= (wrap ? 1 : 0); y++)
            {
                canvas.Save();
                canvas.Translate(x * art.Width, y * art.Height);
                canvas.ClipRect(new SKRect(0, 0, art.Width, art.Height));
                art.Draw(canvas);
                canvas.Restore();
            }
        canvas.Restore();
        return tile;
    }

    /// <summary>Finds a place and readies the canvas to draw there and nowhere else; the caller restores it.</summary>
    private Tile Room(int width, int height, out SKCanvas canvas, bool overRim = false)
    {
        // A filled rim needs a clear one around it: quads reach over their tile's edge.
        var rim = overRim ? 2 : 1;
        var sheet = open;
        Rectangle? found = null;
        if (Math.Max(width, height) > SheetSize / 2)
            sheets.Add(sheet = new Sheet(width + 2 * rim, height + 2 * rim));
        else if ((found = sheet?.Place(width + 2 * rim, height + 2 * rim)) == null)
            sheets.Add(sheet = open = new Sheet(SheetSize, SheetSize));
        var place = found ?? sheet!.Place(width + 2 * rim, height + 2 * rim)!.Value;
        var (x, y) = (place.X + rim, place.Y + rim);
        canvas = sheet!.Canvas;
        canvas.Save();
        canvas.Translate(x, y);
        canvas.ClipRect(overRim ? new SKRect(-1, -1, width + 1, height + 1) : new SKRect(0, 0, width, height));
        var size = new Vector2(sheet.Width, sheet.Height);
        return new Tile(sheet, new Vector2(x, y) / size, new Vector2(x + width, y + height) / size, new Vector2(1f / width, 1f / height));
    }
}
