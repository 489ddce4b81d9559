using SkiaSharp;

namespace Brivo.Runtime;

/// <summary>A picture on which many small ones lie side by side.</summary>
internal sealed class Sheet : Surface, IDisposable
{
    private readonly SKSurface surface;
    private int shelfTop;
    private int shelfHeight;
    private int shelfEnd;

    public Sheet(int width, int height) : base(width, height)
    {
        Pixels = GC.AllocateArray<uint>(width * height, pinned: true);
        unsafe
        {
            fixed (uint* start = Pixels)
                surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)start, width * 4);
        }
    }

    /// <summary>Row by row from the top; red lowest, alpha highest and multiplied in.</summary>
    public uint[] Pixels { get; }

    /// <summary>What was drawn since a canvas last took the pixels.</summary>
    public Rectangle Fresh { get; set; }

    /// <summary>There is one drawing on it and there will be no other.</summary>
    public bool Single { get; init; }

    /// <summary>The frame in which something on it was last drawn.</summary>
    public long Used { get; set; }

    /// <summary>Finds free room in rows, each as high as the first that lies in it, and readies the canvas to draw there and nowhere else.</summary>
    /// <param name="overRim">The rim of one pixel can be drawn on, too.</param>
    /// <returns>None if there is no room left.</returns>
    public Tile? Place(int width, int height, bool overRim, out SKCanvas canvas)
    {
        canvas = surface.Canvas;
        // Quads reach over their tile's edge, so around a rim that is drawn on there is another, clear one.
        var rim = overRim ? 2 : 1;
        var (wide, high) = (width + 2 * rim, height + 2 * rim);
        if (shelfEnd + wide > Width || high > shelfHeight)
        {
            if (wide > Width || shelfTop + shelfHeight + high > Height)
                return null;
            (shelfTop, shelfHeight, shelfEnd) = (shelfTop + shelfHeight, high, 0);
        }
        var place = new Rectangle(shelfEnd, shelfTop, wide, high);
        shelfEnd += wide;
        Fresh = Fresh.IsEmpty ? place : Rectangle.Union(Fresh, place);
        canvas.Save();
        canvas.Translate(place.X + rim, place.Y + rim);
        canvas.ClipRect(overRim ? new SKRect(-1, -1, width + 1, height + 1) : new SKRect(0, 0, width, height));
        var size = new Vector2(Width, Height);
        return new Tile(this, new Vector2(place.X + rim, place.Y + rim) / size, new Vector2(place.X + rim + width, place.Y + rim + height) / size, new Vector2(1f / width, 1f / height));
    }

    /// <summary>The sheet itself as a picture, not a copy: dispose of it before anything more is drawn.</summary>
    public SKImage Look()
    {
        using var map = surface.PeekPixels();
        return SKImage.FromPixels(map, null);
    }

    public bool Gone { get; private set; }

    public void Dispose()
    {
        Gone = true;
        surface.Dispose();
    }
}
