using Brivo.Kit;

namespace Brivo.Editor;

/// <summary>Hides the moment in which everything goes back to its place.</summary>
public sealed class Veil : Graphic
{
    private const float Seconds = 0.6f;

    private readonly Curve fading = new((0, 1), (0.25f, 0.85f), (1, 0));

    private float share;

    protected override void OnEnable() => share = 0;

    protected override void OnFrame()
    {
        share += World.Time.RealDelta / Seconds;
        if (share > 0.99f)
            Object.Active = false;
    }

    protected override void Paint(Painter painter, Area area) => painter.Box(area, Hue.Ink.Fade(fading.At(share)));
}
