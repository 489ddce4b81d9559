namespace Brivo.Kit;

/// <summary>Paints the control on its object, and moves softly from one of its states to the next.</summary>
public abstract class Face : Graphic
{
    private Control? control;

    /// <summary>Shows this state whatever the control does; for pictures of it.</summary>
    public ControlState? Posed { get; set; }

    /// <summary>From 0 to 1: how far it is pressed.</summary>
    protected float Down { get; private set; }

    /// <summary>From 0 to 1: lit by the mouse.</summary>
    protected float Glow { get; private set; }

    /// <summary>From 0 to 1: marked as what the keys work with.</summary>
    protected float Mark { get; private set; }

    /// <summary>From 0 to 1: out of use.</summary>
    protected float Grey { get; private set; }

    protected override void OnStart()
    {
        control = Object.Get<Control>();
        Follow(1);
    }

    protected override void OnFrame() => Follow(1 - MathF.Exp(-22 * World.Time.RealDelta));

    /// <summary>A hue as the present state shows it.</summary>
    protected Hue Shade(Hue hue) => Hue.Blend(hue.Lit(0.14f * Glow), Hue.Closed, Grey);

    /// <summary>The bright ring around what is selected.</summary>
    protected void PaintMark(Painter painter, Area area, float radius)
    {
        if (Mark <= 0.02f)
            return;
        painter.Box(area.Grow(8 * Mark), Hue.Ink.Fade(Mark), radius + 8 * Mark);
        painter.Box(area.Grow(5 * Mark), Color.White.Fade(Mark), radius + 5 * Mark);
    }

    /// <summary>Goes a share of the way to what the state looks like.</summary>
    private protected virtual void Follow(float share)
    {
        var state = Posed ?? control?.State ?? ControlState.Idle;
        Down += ((state == ControlState.Pressed ? 1 : 0) - Down) * share;
        Glow += ((state is ControlState.Hovered or ControlState.Selected ? 1 : 0) - Glow) * share;
        Mark += ((state == ControlState.Selected || Posed == null && control is { Selected: true } ? 1 : 0) - Mark) * share;
        Grey += ((state == ControlState.Closed ? 1 : 0) - Grey) * share;
    }
}
