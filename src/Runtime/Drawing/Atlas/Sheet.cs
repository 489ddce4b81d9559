using SkiaSharp;

namespace Brivo.Runtime;

/// <summary>A picture on which many small ones lie side by side.</summary>
internal sealed class Sheet : PixelSurface, IDisposable
{
    private readonly SKSurface surface;
    private readonly List<Shelf> shelves = [];

    /// <param name="pixels">Pinned memory, one for each pixel.</param>
    public Sheet(uint[] pixels)
    {
        Pixels = pixels;
        surface = Over(pixels, new(Side));
        surface.Canvas.Clear();
    }

    /// <summary>Row by row from the top; red lowest, alpha highest and multiplied in. None once a canvas has taken them for good.</summary>
    public uint[]? Pixels { get; private set; }

    /// <summary>What has changed since a canvas last took the pixels.</summary>
    public Rectangle Fresh { get; set; }

    /// <summary>Nothing will be added.</summary>
    public bool Full { get; set; }

    /// <summary>When something on it was last drawn.</summary>
    public double Used { get; set; }

    /// <summary>Memory for so many pixels that drawings can be rasterised to.</summary>
    public static uint[] Memory(Point size) => GC.AllocateUninitializedArray<uint>(size.X * size.Y, pinned: true);

    public static unsafe SKSurface Over(uint[] pixels, Point size)
    {
        // It is pinned, so it stays where it is.
        fixed (uint* start = pixels)
            return SKSurface.Create(new SKImageInfo(size.X, size.Y, SKColorType.Rgba8888, SKAlphaType.Premul), (nint)start, size.X * 4);
    }

    /// <summary>Finds free room on the shelf that fits best. A shelf is as high as the first that was put there.</summary>
    /// <param name="rim">Pixels around it that stay free, too.</param>
    /// <returns>None if there is no room left.</returns>
    public Rectangle? Place(int width, int height, int rim)
    {
        var (wide, high) = (width + 2 * rim, height + 2 * rim);
        var best = -1;
        for (var i = 0; i < shelves.Count; i++)
            if (shelves[i].End + wide <= Side && shelves[i].Height >= high && (best < 0 || shelves[i].Height < shelves[best].Height))
                best = i;
        var top = shelves.Count == 0 ? 0 : shelves[^1].Top + shelves[^1].Height;
        // Rather a new shelf than one that is far too high.
        if ((best < 0 || shelves[best].Height > high * 5 / 4 + 2) && top + high <= Side && wide <= Side)
        {
            best = shelves.Count;
            shelves.Add(new Shelf(top, high, 0));
        }
        if (best < 0)
            return null;
        var shelf = shelves[best];
        shelves[best] = shelf with { End = shelf.End + wide };
        var place = new Rectangle(shelf.End, shelf.Top, wide, high);
        // With the clear row below, which quads at its edge touch.
        var touched = place with
        {
            Height = Math.Min(high + 1, Side - place.Y),
        };
        Fresh = Fresh.IsEmpty ? touched : Rectangle.Union(Fresh, touched);
        return new Rectangle(place.X + rim, place.Y + rim, width, height);
    }

    /// <summary>Readies its canvas to draw in a place and nowhere else; the caller restores it.</summary>
    /// <param name="overRim">The rim of one pixel can be drawn on, too.</param>
    public SKCanvas Open(Rectangle place, bool overRim = false)
    {
        var canvas = surface.Canvas;
        canvas.Save();
        canvas.Translate(place.X, place.Y);
        canvas.ClipRect(overRim ? new SKRect(-1, -1, place.Width + 1, place.Height + 1) : new SKRect(0, 0, place.Width, place.Height));
        return canvas;
    }

    /// <summary>The sheet itself as a picture, not a copy: dispose of it before anything more is drawn.</summary>
    public SKImage Look()
    {
        using var map = surface.PeekPixels();
        return SKImage.FromPixels(map, null);
    }

    /// <summary>A canvas has the pixels, and there will be no others: gives their memory back.</summary>
    public uint[]? LetGo()
    {
        surface.Dispose();
        var pixels = Pixels;
        Pixels = null;
        return pixels;
    }

    public void Dispose()
    {
        IsGone = true;
        LetGo();
    }

    private readonly record struct Shelf(int Top, int Height, int End);
}
