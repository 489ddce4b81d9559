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

    /// <summary>A drawing on a sheet of its own. Touches nothing else, so it may happen on any thread.</summary>
    public static Tile OfOwn(Art art, float density, bool wrap)
    {
        var size = SizeOf(art, density);
        var tile = new Sheet(size.X + 4, size.Y + 4) { Single = true }.Place(size.X, size.Y, wrap, out var canvas)!.Value;
        Draw(canvas, art, size, wrap);
        canvas.Restore();
        return tile;
    }

    public static Point SizeOf(Art art, float density) =>
        new(Math.Max(1, (int)MathF.Ceiling(art.Width * density - 0.01f)), Math.Max(1, (int)MathF.Ceiling(art.Height * density - 0.01f)));

    public static void Draw(SKCanvas canvas, Art art, Point size, bool wrap)
    {
        canvas.Scale(size.X / art.Width, size.Y / art.Height);
        for (var x = wrap ? -1 : 0; x <= (wrap ? 1 : 0); x++)
            for (var y = wrap ? -1 : 0; y <= (wrap ? 1 : 0); y++)
            {
                canvas.Save();
                canvas.Translate(x * art.Width, y * art.Height);
                canvas.ClipRect(new SKRect(0, 0, art.Width, art.Height));
                art.Draw(canvas);
                canvas.Restore();
            }
    }
}

/// <summary>A letter on a sheet.</summary>
/// <param name="Left">From the pen to the tile's left edge, as a share of the letters' size; likewise the others, up is up.</param>
internal readonly record struct GlyphTile(Tile Tile, float Left, float Top, float Width, float Height);
