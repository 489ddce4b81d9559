namespace Brivo.Weapons;

/// <summary>Holds the staff in both hands: one pushes and the other pulls, which turns it. A leaf shows whether it can grow.</summary>
public sealed class HeldStaff : HeldWeapon
{
    protected override void Steer()
    {
        base.Steer();
        if (Direction != Vector2.Zero && !Abilities[0].Enabled)
            TakeAim(24);
    }
}
