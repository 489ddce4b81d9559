namespace Brivo.Weapons;

/// <summary>Holds the mace; the flake in its head goes dark while it rests.</summary>
public sealed class HeldMace : HeldWeapon
{
    public override Color CooldownTint => new(0.2f, 0.2f, 0.2f);
}
