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

    public SKCanvas Canvas => surface.Canvas;

    /// <summary>What was drawn since a canvas last took the pixels.</summary>
    public Rectangle Fresh { get; set; }

    /// <summary>Finds free room in rows, each as high as the first that lies in it.</summary>
    public Rectangle? Place(int width, int height)
    {
        if (shelfEnd + width > Width || height > shelfHeight)
        {
            if (width > Width || shelfTop + shelfHeight + height > Height)
                return null;
            (shelfTop, shelfHeight, shelfEnd) = (shelfTop + shelfHeight, height, 0);
        }
        var place = new Rectangle(shelfEnd, shelfTop, width, height);
        shelfEnd += width;
        Fresh = Fresh.IsEmpty ? place : Rectangle.Union(Fresh, place);
        return place;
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
