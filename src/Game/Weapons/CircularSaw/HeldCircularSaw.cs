namespace Brivo.Weapons;

/// <summary>Holds the saw, whose blade turns to the side of the stick, teeth ahead, and never stops.</summary>
public sealed class HeldCircularSaw : HeldWeapon
{
    private const float IdleSpin = 500,
        RoaringSpin = 1400;

    protected override void OnFrame()
    {
        var disc = Sides[0];
        disc.LocalRotation -= disc.LocalScale.X * (Abilities[0].Enabled ? RoaringSpin : IdleSpin) * World.Time.Delta;
    }
}
