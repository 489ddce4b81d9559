namespace Brivo.Runtime;

/// <summary>Something that is drawn in its object's place on a page, before the object's children.</summary>
public abstract class Graphic : Component
{
    /// <summary>Multiplies every colour; its alpha fades.</summary>
    public Color Tint { get; set; } = Color.White;

    /// <summary>Fingers don't reach what lies behind it.</summary>
    public bool Solid { get; set; }
}

/// <summary>Which way an image is filled.</summary>
public enum FillFrom { Left, Right, Bottom, Top }

/// <summary>A drawing on a page, or a plain rectangle where it has none.</summary>
public sealed class Image(string? drawing = null) : Graphic
{
    /// <summary>The name of an .svg file without ending, or of what a camera sees.</summary>
    public string? Drawing { get; set; } = drawing;

    /// <summary>Only this share of it is drawn.</summary>
    public float Filled { get; set => field = Math.Clamp(value, 0, 1); } = 1;

    public FillFrom From { get; set; }

    /// <summary>Width of the drawing's rim in its own units. The rim keeps its shape and only the middle is stretched; 0 stretches all.</summary>
    public float Rim { get; set; }

    /// <summary>The rim's size on the page against the drawing's.</summary>
    public float RimScale { get; set; } = 1;

    /// <summary>Draws it as large as fits and does not stretch it.</summary>
    public bool KeepsShape { get; set; }
}

/// <summary>Words on a page. They stand in the object's rectangle, by their own alignment, and may leave it.</summary>
public sealed class Label(string text, Lettering lettering) : Graphic
{
    public string Text { get; set; } = text;

    public Lettering Lettering { get; set; } = lettering;

    /// <summary>Makes the letters smaller where the text is wider than its rectangle.</summary>
    public bool Shrinks { get; set; } = true;

    /// <summary>Breaks the text into lines at the rectangle's width.</summary>
    public bool Wraps { get; set; }
}
