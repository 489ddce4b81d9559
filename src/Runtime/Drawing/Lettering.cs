using System.Text;

namespace Brivo.Runtime;

public enum Weight
{
    Bold,
    Black,
}

/// <summary>Which point of the text the given place means, from left to right.</summary>
public enum Align
{
    Left,
    Centre,
    Right,
}

/// <summary>How words look.</summary>
/// <param name="Size">Of the letters, as type is measured: capitals are 0.71 of it high, lines 1.17 apart.</param>
public readonly record struct Lettering(float Size, Color Colour)
{
    public static readonly Color Ink = new(0x12, 0x0e, 0x26);

    public Weight Weight { get; init; } = Weight.Black;

    public Align Align { get; init; } = Align.Centre;

    /// <summary>How far the outline reaches beyond the letters, as a share of the size; 0 draws none.</summary>
    public float Outline { get; init; }

    public Color OutlineColour { get; init; } = Ink;

    /// <summary>Distance of one line from the next, in the unit of <see cref="Size"/>.</summary>
    public float LineHeight => Size * Font.LineHeight;

    /// <summary>Width of the longest line, and the height of all lines.</summary>
    public Vector2 Measure(ReadOnlySpan<char> text)
    {
        var (width, lines) = (0f, 0);
        foreach (var line in text.EnumerateLines())
        {
            width = Math.Max(width, Font.Of(Weight).Measure(line));
            lines++;
        }
        return new Vector2(width * Size, lines * LineHeight);
    }

    /// <summary>The text with its lines broken, between words, where they would be wider than that.</summary>
    public string Wrap(string text, float width)
    {
        var font = Font.Of(Weight);
        var wrapped = new StringBuilder(text);
        var (start, space) = (0, -1);
        for (var i = 0; i < text.Length; i++)
        {
            if (text[i] == '\n')
                (start, space) = (i + 1, -1);
            else if (text[i] == ' ')
                space = i;
            else if (space >= 0 && font.Measure(text.AsSpan(start, i + 1 - start)) * Size > width)
            {
                wrapped[space] = '\n';
                (start, space) = (space + 1, -1);
            }
        }
        return wrapped.ToString();
    }
}
