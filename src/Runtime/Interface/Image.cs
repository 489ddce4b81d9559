namespace Brivo.Runtime;

/// <summary>A drawing on a page, stretched over its object's rectangle.</summary>
public sealed class Image(string drawing) : Graphic
{
    /// <summary>The name of an .svg file without ending.</summary>
    public string Drawing { get; set; } = drawing;

    /// <summary>Multiplies its colours; the alpha fades it.</summary>
    public Color Tint { get; set; } = Color.White;

    /// <summary>As large as fits into the rectangle, and not stretched.</summary>
    public bool KeepsShape { get; set; }

    protected internal override void Paint(Painter painter, Area area)
    {
        if (Tint.A == 0)
            return;
        if (KeepsShape && Drawings.Need(Drawing).Size is var own)
            area = Area.Around(area.Centre, own * Math.Min(area.Width / own.X, area.Height / own.Y));
        painter.Drawing(Drawing, area, Tint);
    }
}
