namespace Brivo.Menus;

/// <summary>Curtains of light that wave over the whole sky.</summary>
public sealed class NorthernLights : Visual
{
    /// <summary>From one ray to the next; each is twice as wide.</summary>
    private const float Step = 0.3f;

    public override Area Bounds => World.Stage.Camera?.View ?? default;

    protected override void Paint(Painter painter)
    {
        var (view, now) = (Bounds, (float)World.Time.Now);
        Hang(painter, view, 0.72f, now * 0.8f, new(150, 130, 255));
        Hang(painter, view, 0.52f, now + 40, new(110, 255, 190));
    }

    /// <param name="height">Of its hem, against the window's.</param>
    private static void Hang(Painter painter, Area view, float height, float now, Color colour)
    {
        for (var x = view.Left; x < view.Right + Step; x += Step)
        {
            var hem =
                view.Bottom + height * view.Height + 0.8f * MathF.Sin(0.42f * x + 0.21f * now) + 0.35f * MathF.Sin(1.1f * x - 0.33f * now);
            var length = 3.6f + 1.1f * MathF.Sin(0.9f * x + 0.5f * now) + 0.5f * MathF.Sin(3.7f * x - 0.9f * now);
            var strength = 0.3f + 0.14f * MathF.Sin(0.5f * x - 0.4f * now) + 0.08f * MathF.Sin(4.3f * x + 1.3f * now);
            painter.Drawing("night-ray", new Area(x - Step, hem, 2 * Step, length), colour.Fade(strength));
        }
    }
}
