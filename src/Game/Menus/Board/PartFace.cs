using Brivo.Kit;

namespace Brivo.Menus;

/// <summary>A round-cornered patch of colour that can be pressed.</summary>
public sealed class PartFace : Face
{
    public Color Colour { get; set; }

    /// <summary>Stands out from the others.</summary>
    public bool Chosen { get; set; }

    /// <summary>Of the ring around it, where it does.</summary>
    public Color RingColour { get; set; } = Hue.Amber.Light;

    /// <summary>A limb: round at its ends, with nothing between it and the next.</summary>
    public bool IsLimb { get; init; }

    protected override void Paint(Painter painter, Area area)
    {
        var radius = Math.Min(area.Width, area.Height) / (IsLimb ? 2 : 2.6f);
        PaintMark(painter, area, radius);
        area = area.Grow(-2 * Down);
        if (Chosen)
            painter.Box(area.Grow(4), RingColour, radius + 4);
        painter.Box(area, IsLimb ? Hue.Ink : Hue.Purple.Face, radius);
        area = area.Grow(IsLimb ? 2 : 0);
        painter.Box(area.Grow(-4), Colours.Blend(Colour, Color.White, 0.12f + 0.2f * Glow), radius - 4);
        painter.Box(area.Grow(-4) with { Height = area.Height - 12 }, Colours.Blend(Colour, Color.White, 0.2f * Glow), radius - 4);
    }
}
