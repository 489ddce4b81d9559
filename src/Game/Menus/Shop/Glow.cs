using Brivo.Kit;

namespace Brivo.Menus;

/// <summary>A light that breathes around a card that can be opened.</summary>
public sealed class Glow : Graphic
{
    protected override void Paint(Painter painter, Area area)
    {
        var breath = 0.5f + 0.5f * MathF.Sin((float)World.Time.Real * 4);
        for (var ring = 1; ring <= 3; ring++)
            painter.Box(area.Grow(ring * (4 + 3 * breath)), Hue.Amber.Light.Fade(0.34f), 22 + 6 * ring);
    }
}
