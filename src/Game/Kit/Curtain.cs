namespace Brivo.Kit;

/// <summary>Darkness that spreads over the whole page from something on it. It is there at first, and clears.</summary>
public sealed class Curtain : Graphic
{
    /// <summary>While it is dark nothing can be reached, by key neither.</summary>
    private readonly Group group = new();

    private float spread = 1;
    private float alpha = 1;
    private Vector2 source = new(0.5f);

    public Curtain() => _ = new SceneObject("Curtain") { this, Place.Fill(), group };

    public void Spread(SceneObject from, float seconds)
    {
        (group.Modal, alpha) = (true, 1);
        source = Place.On(from).Centre / World.Pages.Size;
        World.Tweens.Value(this, "spread", () => 0, 1, seconds, value => spread = value).Ease(Ease.InCubic).InRealTime();
    }

    public void Clear(float seconds)
    {
        group.Modal = false;
        World.Tweens.Value(this, "alpha", () => alpha, 0, seconds, value => alpha = value).Ease(Ease.InOutCubic).InRealTime();
    }

    protected override void Paint(Painter painter, Area area)
    {
        if (alpha <= 0 || spread <= 0)
            return;
        var centre = source * area.Size;
        var farthest = Vector2.Max(centre, area.Size - centre).Length();
        if (spread < 1)
            painter.Disc(centre, spread * farthest, Hue.Ink);
        else
            painter.Box(area, Hue.Ink.Fade(alpha));
    }
}
