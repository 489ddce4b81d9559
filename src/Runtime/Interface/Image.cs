namespace Brivo.Runtime;

/// <summary>Which way an image is filled.</summary>
public enum FillFrom
{
    Left,
    Right,
    Bottom,
    Top,
    Around,
}

/// <summary>A drawing on a page, stretched over its object's rectangle.</summary>
public sealed class Image(string drawing) : Graphic
{
    /// <summary>The name of an .svg file without ending, or of what a camera sees.</summary>
    public string Drawing { get; set; } = drawing;

    /// <summary>Multiplies its colours; the alpha fades it.</summary>
    public Color Tint { get; set; } = Color.White;

    /// <summary>Only this share of it is shown.</summary>
    public float Filled
    {
        get;
        set => field = Math.Clamp(value, 0, 1);
    } = 1;

    /// <summary>Where the shown share begins; around is clockwise from the top.</summary>
    public FillFrom From { get; set; }

    /// <summary>Width of the drawing's border, which keeps its shape while the middle is stretched; 0 stretches all.</summary>
    public float Border { get; set; }

    /// <summary>As large as fits into the rectangle, and not stretched.</summary>
    public bool KeepsShape { get; set; }

    protected internal override void Paint(Painter painter, Area area)
    {
        if (Filled <= 0 || Tint.A == 0)
            return;
        if (KeepsShape && Drawings.Need(Drawing).Size is var own)
            area = Area.Around(area.Centre, own * Math.Min(area.Width / own.X, area.Height / own.Y));
        if (Border > 0)
            painter.Framed(Drawing, area, Border, Tint);
        else if (Filled >= 1)
            painter.Drawing(Drawing, area, Tint);
        else if (From == FillFrom.Around)
            painter.Pie(Drawing, area, Filled, Tint);
        else
            painter.Part(Drawing, area, Shown(), Tint);
    }

    private Area Shown() =>
        From switch
        {
            FillFrom.Right => new Area(1 - Filled, 0, Filled, 1),
            FillFrom.Bottom => new Area(0, 0, 1, Filled),
            FillFrom.Top => new Area(0, 1 - Filled, 1, Filled),
            _ => new Area(0, 0, Filled, 1),
        };
}
