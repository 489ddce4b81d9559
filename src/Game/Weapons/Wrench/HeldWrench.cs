namespace Brivo.Weapons;

/// <summary>Holds the wrench, whose head has its owner's colour while a turret is ready.</summary>
public sealed class HeldWrench : HeldWeapon
{
    public override Color CooldownTint => Color.White;
}
