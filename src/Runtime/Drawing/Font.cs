using System.Collections.Concurrent;
using System.Text;
using SkiaSharp;

namespace Brivo.Runtime;

/// <summary>The letters of one weight: how wide they are, and their shapes.</summary>
internal sealed class Font
{
    /// <summary>For letters of size 1.</summary>
    public const float CapitalHeight = 0.711f,
        LineHeight = 1.17f;

    private const float Scale = 1000;

    private static readonly Lazy<Font>[] Weights = [.. Enum.GetNames<Weight>().Select(name => new Lazy<Font>(() => new Font(name)))];

    private readonly SKTypeface face;
    private readonly SKFont ruler;
    private readonly ConcurrentDictionary<Rune, (ushort Glyph, float Advance)> known = new();

    private Font(string name)
    {
        using var file = typeof(Font).Assembly.GetManifestResourceStream(name + ".ttf")!;
        face = SKTypeface.FromStream(file);
        ruler = new SKFont(face, Scale) { Hinting = SKFontHinting.None, LinearMetrics = true };
    }

    public static Font Of(Weight weight) => Weights[(int)weight].Value;

    /// <summary>A letter's shape and how far it moves the pen, for letters of size 1.</summary>
    public (ushort Glyph, float Advance) Find(Rune letter)
    {
        if (known.TryGetValue(letter, out var found))
            return found;
        lock (ruler)
        {
            var glyph = ruler.GetGlyph(letter.Value);
            return known[letter] = (glyph, ruler.GetGlyphWidths([glyph])[0] / Scale);
        }
    }

    public float Measure(ReadOnlySpan<char> line)
    {
        var width = 0f;
        foreach (var letter in line.EnumerateRunes())
            width += Find(letter).Advance;
        return width;
    }

    public SKPath Outline(ushort glyph, float size)
    {
        using var font = new SKFont(face, size) { Hinting = SKFontHinting.None };
        return font.GetGlyphPath(glyph) ?? new SKPath();
    }

    /// <summary>Plain white words with a dark shadow, for captions on pictures.</summary>
    public void Write(SKCanvas canvas, string text, float left, float baseline, float size)
    {
        using var font = new SKFont(face, size);
        using var paint = new SKPaint { Color = SKColors.Black, IsAntialias = true };
        canvas.DrawText(text, left + 1, baseline + 1, SKTextAlign.Left, font, paint);
        paint.Color = SKColors.White;
        canvas.DrawText(text, left, baseline, SKTextAlign.Left, font, paint);
    }
}
