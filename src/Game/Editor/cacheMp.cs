using Brivo.Kit;

namespace Brivo.Editor;

/// <summary>Hides the moment in which everything goes back to its place.</summary>
public sealed class cacheMp : Graphic
{
    private const float Length = 0.6f;

    private readonly Curve curve = new((0, 1), (0.25f, 0.85f), (1, 0));

    private float inv;

    protected override void OnEnable() => inv = 0;

    protected override void OnFrame()
    {
        inv += World.Time.RealDelta / Length;
        if (inv > 0.99f)
            Object.Active = false;
    }

    protected override void Paint(Painter painter, Area area) => painter.Box(area, Hue.Ink.Fade(curve.At(inv)));
}
