namespace Brivo.Weapons;

/// <summary>Holds the spear. The edge of its point shows what comes next.</summary>
public sealed class HeldSpear : HeldWeapon
{
    public override Color CooldownTint => new(0.6f, 0.6f, 0.6f);
}
