using Brivo.Kit;

namespace Brivo.Fighters;

/// <summary>A round button on the screen for one thing that a fighter can do. A ring fills up until it is ready; then the button lights up.</summary>
public sealed class StickButton(FighterButton button, string icon) : Graphic, ITouchable
{
    private const float Rim = 10,
        Travel = 6;

    private Fighter? fighter;
    private float lit,
        down;

    /// <summary>From 0 to 1: how much of the waiting is over.</summary>
    private float Charge =>
        button switch
        {
            FighterButton.Attack => fighter!.Weapons is [var weapon, ..] ? weapon.Charge : 0,
            FighterButton.Jump => fighter!.JumpAndShield.CanJumpByButton ? 1 : 0,
            _ => fighter!.JumpAndShield.CanShieldByButton ? 1 : 0,
        };

    /// <summary>Gives it to a fighter, who wants it from now on.</summary>
    public void Serve(Fighter owner) => fighter = owner;

    public void PointerDown(in Pointer pointer) => fighter?.Press(button);

    public void PointerUp(in Pointer pointer) => fighter?.Press(button, down: false);

    /// <summary>What is gone can't be let go any more.</summary>
    protected override void OnDisable() => fighter?.Press(button, down: false);

    protected override void OnFrame()
    {
        if (fighter == null)
            return;
        var share = 1 - MathF.Exp(-18 * World.Time.RealDelta);
        down += ((fighter.IsPressed(button) ? 1 : 0) - down) * share;
        lit += ((Charge < 1 ? 0 : 1) - lit) * share;
    }

    protected override void Paint(Painter painter, Area area)
    {
        if (fighter == null)
            return;
        var team = TeamColour.Bright[fighter.Team];
        // While it lights up, it jumps at the eye.
        var radius = area.Width / 2 * (1 + 0.4f * lit * (1 - lit));
        var centre = area.Centre - new Vector2(0, Travel * down);
        painter.Disc(centre, radius, Hue.Ink.Fade(0.62f));
        painter.Disc(centre, radius - Rim, Colours.Blend(Hue.Night.Face, team, 0.7f * lit).Fade(0.5f + 0.4f * lit));
        painter.Ring(centre, radius - Rim / 2, Rim - 4, Color.White.Fade(0.18f));
        painter.Arc(centre, radius - Rim / 2, Rim - 4, 0, Charge, team);
        painter.Drawing(icon, Area.Around(centre, new Vector2(1.15f * radius)), Color.White.Fade(0.45f + 0.55f * lit));
    }
}
