using SkiaSharp;

namespace Brivo.Runtime;

/// <summary>The picture by which a window is found among others.</summary>
public static unsafe class WindowIcon
{
    private const int Side = 256;

    /// <param name="drawing">The name of a square drawing.</param>
    public static void Show(GameWindow window, string drawing)
    {
        using var picture = new SKBitmap(new SKImageInfo(Side, Side, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        using (var canvas = new SKCanvas(picture))
            SheetPicture.Draw(canvas, Drawings.Need(drawing), new Point(Side), wrap: false);
        var copy = Sdl.Picture(picture.GetPixels(), Side, Side, 32, picture.RowBytes, Sdl.RedFirst);
        Sdl.SetIcon(window.Handle, copy);
        Sdl.FreePicture(copy);
    }
}
