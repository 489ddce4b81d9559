using SkiaSharp;

namespace Brivo.Runtime;

/// <summary>Draws letters, each once for a size and an outline.</summary>
internal sealed class Letters(Sheets sheets)
{
    private readonly Dictionary<(Font Font, ushort Glyph, int Size, int Outline), SheetLetter> known = [];

    /// <param name="size">Of the letters in pixels.</param>
    /// <param name="outline">Pixels by which it reaches beyond the letter.</param>
    /// <param name="zooms">Its size changes all the time, so it needn't be exact.</param>
    public SheetLetter Find(Font font, ushort glyph, float size, float outline, bool zooms)
    {
        var rough = zooms
            ? SheetPicture.Rough(Math.Clamp(size, 8, SheetPicture.Most), steps: 2)
            : SheetPicture.Rough(Math.Clamp(size, 4, SheetPicture.Most));
        var key = (font, glyph, rough, (int)MathF.Round(outline / size * 256));
        return known.TryGetValue(key, out var letter) ? letter : known[key] = Draw(font, glyph, rough, outline / size * rough);
    }

    public void Forget()
    {
        foreach (var (key, letter) in known)
            if (letter.Tile.IsGone)
                known.Remove(key);
    }

    private SheetLetter Draw(Font font, ushort glyph, int size, float reach)
    {
        using var path = font.Outline(glyph, size);
        var box = path.Bounds;
        if (box.IsEmpty)
            return default;
        var (left, top) = ((int)MathF.Floor(box.Left - reach), (int)MathF.Floor(box.Top - reach));
        var (width, height) = ((int)MathF.Ceiling(box.Right + reach) - left, (int)MathF.Ceiling(box.Bottom + reach) - top);
        var place = sheets.Place(width, height, out var canvas);
        canvas.Translate(-left, -top);
        using (var paint = new SKPaint { Color = SKColors.White, IsAntialias = true })
        {
            if (reach > 0)
                (paint.Style, paint.StrokeWidth, paint.StrokeJoin) = (SKPaintStyle.StrokeAndFill, 2 * reach, SKStrokeJoin.Round);
            canvas.DrawPath(path, paint);
        }
        canvas.Restore();
        return new SheetLetter(place, left / (float)size, -top / (float)size, width / (float)size, height / (float)size);
    }
}

/// <summary>A letter on a sheet.</summary>
/// <param name="Left">From the pen to the tile's left edge, as a share of the letters' size; likewise the others, up is up.</param>
internal readonly record struct SheetLetter(SheetPicture Tile, float Left, float Top, float Width, float Height);
