namespace Brivo.Kit;

/// <summary>A plain area with round corners.</summary>
public sealed class Plate(Color colour, float radius) : Graphic
{
    public Color Colour { get; set; } = colour;

    /// <summary>Width of a dark rim inside its edge.</summary>
    public float Rim { get; init; }

    protected override void Paint(Painter painter, Area area)
    {
        if (Rim > 0)
            painter.Box(area, Hue.Ink, radius);
        painter.Box(area.Grow(-Rim), Colour, radius - Rim);
    }
}

/// <summary>A coloured ribbon with its ends folded back, behind a title.</summary>
public sealed class Ribbon(Hue hue) : Graphic
{
    protected override void Paint(Painter painter, Area area)
    {
        var end = new Area(area.Left - 34, area.Bottom - 12, 64, area.Height - 8);
        painter.Drawing("ribbon-end", end, hue.Lip);
        painter.Drawing("ribbon-end", end.Move(area.Width + 4, 0), hue.Lip, 180);
        painter.Box(area, Hue.Ink, 14);
        painter.Box(area.Grow(-5), hue.Light, 9);
        painter.Box(area.Grow(-5) with { Height = area.Height - 14 }, hue.Face, 9);
    }
}

/// <summary>A share of something, as a bar that grows and shrinks softly.</summary>
public sealed class Gauge(Color colour) : Graphic
{
    private float shown;

    /// <summary>From 0 to 1.</summary>
    public float Share
    {
        get;
        set => field = Math.Clamp(value, 0, 1);
    }

    protected override void OnStart() => shown = Share;

    protected override void OnFrame() => shown += (Share - shown) * (1 - MathF.Exp(-8 * World.Time.RealDelta));

    protected override void Paint(Painter painter, Area area)
    {
        var radius = area.Height / 2;
        painter.Box(area, Colours.Hex(0x3a2f63), radius);
        if (shown > 0)
            painter.Box(area with { Width = Math.Max(area.Height, area.Width * shown) }, colour, radius);
    }
}
