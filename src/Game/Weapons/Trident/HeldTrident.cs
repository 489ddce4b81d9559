namespace Brivo.Weapons;

/// <summary>Holds the trident in both hands, which turn its prongs to the aim. The pearl between them shows what comes next.</summary>
public sealed class HeldTrident : HeldWeapon
{
    protected override void Steer()
    {
        base.Steer();
        if (Direction != Vector2.Zero && !Away)
            TakeAim();
    }
}
