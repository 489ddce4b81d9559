namespace Brivo.Weapons;

/// <summary>Wears the steam fist. Its furnace is dark while it rests.</summary>
public sealed class HeldIronHand : HeldWeapon
{
    public override Color CooldownTint => Color.Transparent;
}
