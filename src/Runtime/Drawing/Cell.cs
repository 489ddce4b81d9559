using SkiaSharp;

namespace Brivo.Runtime;

/// <summary>A piece of a drawing, rasterised on any thread, on its way to a common sheet.</summary>
internal sealed class Cell
{
    /// <summary>The most that it can hold in width and height. With their rims, four fit side by side on a sheet.</summary>
    public const int Side = Sheet.Side / 4 - 2 * Rim;

    /// <summary>One pixel shows what follows in the drawing. Quads reach over the drawing's edge, so there is another, clear one.</summary>
    public const int Rim = 2;

    private const int Whole = Side + 2 * Rim;

    private readonly uint[] pixels = Sheet.Memory(Whole);
    private readonly SKSurface surface;

    public Cell() => surface = Sheet.Over(pixels, Whole);

    /// <summary>Which pixels of the drawing it holds.</summary>
    public Rectangle Part { get; private set; }

    public bool IsClear => !pixels.AsSpan().ContainsAnyExcept(0u);

    /// <summary>All parts of a drawing of a size in pixels, row by row.</summary>
    public static IEnumerable<Rectangle> Parts(Point size)
    {
        for (var y = 0; y < size.Y; y += Side)
            for (var x = 0; x < size.X; x += Side)
                yield return new Rectangle(x, y, Math.Min(Side, size.X - x), Math.Min(Side, size.Y - y));
    }

    public void Draw(Art art, Point size, bool wrap, Rectangle part)
    {
        Part = part;
        var canvas = surface.Canvas;
        canvas.Clear();
        canvas.Save();
        canvas.ClipRect(new SKRect(Rim - 1, Rim - 1, Rim + part.Width + 1, Rim + part.Height + 1));
        canvas.Translate(Rim - part.X, Rim - part.Y);
        Tile.Draw(canvas, art, size, wrap);
        canvas.Restore();
    }

    /// <summary>Copies it, rim and all.</summary>
    public void CopyTo(Sheet sheet, Rectangle place)
    {
        for (var y = 0; y < Part.Height + 2 * Rim; y++)
            pixels.AsSpan(y * Whole, Part.Width + 2 * Rim).CopyTo(sheet.Pixels.AsSpan((place.Y - Rim + y) * Sheet.Side + place.X - Rim));
    }
}
