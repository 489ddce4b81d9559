using SkiaSharp;

namespace Brivo.Runtime;

/// <summary>A piece of a drawing, rasterised on any thread, on its way to its slot.</summary>
internal sealed class Cell
{
    /// <summary>One pixel shows what follows in the drawing. Quads reach over the drawing's edge, so there is another, clear one.</summary>
    public const int Rim = 2;

    private readonly SKSurface surface;

    public Cell() => surface = Sheet.Over(Pixels, Size);

    /// <summary>In pixels, with the rim. Flat, as a piece at a drawing's edge leaves the rest empty.</summary>
    public static Point Size { get; } = new(256, 128);

    /// <summary>Row by row from the top.</summary>
    public uint[] Pixels { get; } = Sheet.Memory(Size);

    public bool IsClear => !Pixels.AsSpan().ContainsAnyExcept(0u);

    /// <summary>Every row of a part has one colour, rim and all, as in skies and in the middle of hills: a single column tells it all.</summary>
    public bool IsSameAcross(Rectangle part)
    {
        for (var row = Rim - 1; row <= Rim + part.Height; row++)
        {
            var pixels = Pixels.AsSpan(row * Size.X + Rim - 1, part.Width + 2);
            if (pixels.ContainsAnyExcept(pixels[0]))
                return false;
        }
        return true;
    }

    /// <summary>All parts of a drawing of a size in pixels, row by row.</summary>
    public static IEnumerable<Rectangle> Parts(Point size)
    {
        var most = Size - new Point(2 * Rim);
        for (var y = 0; y < size.Y; y += most.Y)
        for (var x = 0; x < size.X; x += most.X)
            yield return new Rectangle(x, y, Math.Min(most.X, size.X - x), Math.Min(most.Y, size.Y - y));
    }

    public void Draw(Art art, Point size, bool wrap, Rectangle part)
    {
        var canvas = surface.Canvas;
        canvas.Clear();
        canvas.Save();
        canvas.ClipRect(new SKRect(Rim - 1, Rim - 1, Rim + part.Width + 1, Rim + part.Height + 1));
        canvas.Translate(Rim - part.X, Rim - part.Y);
        SheetPicture.Draw(canvas, art, size, wrap);
        canvas.Restore();
    }

    /// <summary>Copies it, rim and all.</summary>
    public void CopyTo(SKCanvas canvas, Rectangle place)
    {
        using var paint = new SKPaint { BlendMode = SKBlendMode.Src };
        surface.Draw(canvas, place.X, place.Y, paint);
    }
}
