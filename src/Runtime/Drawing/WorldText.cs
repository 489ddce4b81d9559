namespace Brivo.Runtime;

/// <summary>Words in the world, centred on their object.</summary>
public sealed class WorldText(string text) : Visual
{
    public string Text { get; set; } = text;

    /// <summary>Size of the letters in units.</summary>
    public float Height { get; set; } = 1;

    /// <summary>Of the outline, as a share of the height; 0 draws none.</summary>
    public float OutlineWidth { get; set; } = 0.1f;

    /// <summary>Stays upright however its object turns.</summary>
    public bool Upright { get; set; }

    /// <summary>Width and height of the words as they are.</summary>
    public Vector2 Size => Letters.Measure(Text);

    public override Area Bounds => Area.Around(Object.Position, new Vector2(Size.Length()));

    private Lettering Letters =>
        new(Height * Math.Abs(Object.Scale.Y), Tint) { Outline = OutlineWidth, OutlineColour = Lettering.Ink.Fade(Alpha) };

    protected internal override void Paint(Painter painter) => painter.Text(Text, Object.Position, Letters, Upright ? 0 : Object.Rotation);
}
