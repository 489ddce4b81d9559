namespace Brivo.Weapons;

/// <summary>Holds the saw, whose blade turns to the side of the stick, teeth ahead, and never stops. It is dark while it rests.</summary>
public sealed class HeldCircularSaw : HeldWeapon
{
    private const float IdleSpin = 500,
        RoaringSpin = 1400;

    private static readonly Color Dark = new(0.4f, 0.4f, 0.5f);

    protected override void OnFrame()
    {
        var (disc, roars) = (Sides[0], Abilities[0].Enabled);
        disc.LocalRotation -= disc.LocalScale.X * (roars ? RoaringSpin : IdleSpin) * World.Time.Delta;
        disc.Need<Sprite>().Tint = roars || IsShown || !CoolsDown ? Color.White : Dark;
    }
}
