using SkiaSharp;

namespace Brivo.Runtime;

/// <summary>Draws white discs and the white square, from which lines, boxes and their like are made.</summary>
internal sealed class PlainShapes(Sheets sheets)
{
    private readonly Dictionary<int, SheetPicture> discs = [];
    private SheetPicture? square;

    /// <summary>Its middle row and column serve as the profile of lines and rounded edges.</summary>
    /// <param name="radius">In pixels.</param>
    public SheetPicture Disc(float radius)
    {
        var size = SheetPicture.Rough(Math.Clamp(radius * 2, 1, SheetPicture.Most));
        if (discs.TryGetValue(size, out var disc))
            return disc;
        disc = sheets.Place(size, size, out var canvas);
        using (var paint = new SKPaint { Color = SKColors.White, IsAntialias = true })
            canvas.DrawCircle(size / 2f, size / 2f, size / 2f, paint);
        canvas.Restore();
        return discs[size] = disc;
    }

    public SheetPicture Square()
    {
        if (square is { } known)
            return known;
        var drawn = sheets.Place(8, 8, out var canvas);
        canvas.Clear(SKColors.White);
        canvas.Restore();
        square = drawn;
        return drawn;
    }

    public void Forget()
    {
        foreach (var (size, disc) in discs)
            if (disc.IsGone)
                discs.Remove(size);
        square = square is { IsGone: true } ? null : square;
    }
}
