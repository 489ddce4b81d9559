using SkiaSharp;

namespace Brivo.Runtime;

/// <summary>A rasterised picture on a sheet, with a clear rim of one pixel around it.</summary>
/// <param name="Rim">Width of the rim as a share of the picture's own width and height.</param>
internal readonly record struct SheetPicture(PixelSurface Surface, Vector2 Start, Vector2 End, Vector2 Rim)
{
    /// <summary>What letters, discs and their like have at most in width and height.</summary>
    public const int Most = 510;

    public bool IsGone => Surface is { IsGone: true };

    /// <summary>From a point of the picture, in shares from its upper left corner, to one of the surface.</summary>
    public Vector2 At(float x, float y) => new(Start.X + x * (End.X - Start.X), Start.Y + y * (End.Y - Start.Y));

    public static SheetPicture On(PixelSurface surface, Rectangle place)
    {
        var whole = new Vector2(PixelSurface.Side);
        return new(
            surface,
            place.Location.ToVector2() / whole,
            (place.Location + place.Size).ToVector2() / whole,
            Vector2.One / place.Size.ToVector2()
        );
    }

    /// <summary>Small sizes exactly, larger ones in steps, so that what grows and shrinks is not drawn anew all the time.</summary>
    public static int Rough(float size) => size <= 64 ? (int)MathF.Round(size + 0.2f) : Rough(size, steps: 4);

    /// <param name="steps">To the double.</param>
    public static int Rough(float size, int steps) =>
        (int)MathF.Ceiling(MathF.Pow(2, MathF.Ceiling(steps * MathF.Log2(size) - 0.05f) / steps));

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
