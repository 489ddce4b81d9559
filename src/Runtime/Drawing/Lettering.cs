namespace Brivo.Runtime;

public enum Weight { Medium, Bold, Black }

/// <summary>Which point of the text the given place means, from left to right.</summary>
public enum Align { Left, Centre, Right }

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
    public float LineHeight => Size * 1.17f;

    /// <summary>Width of the longest line, and the height of all lines.</summary>
    public Vector2 Measure(ReadOnlySpan<char> text) => throw new NotImplementedException();

    /// <summary>The text with line breaks where it would be wider than that.</summary>
    public string Wrap(string text, float width) => throw new NotImplementedException();
}
