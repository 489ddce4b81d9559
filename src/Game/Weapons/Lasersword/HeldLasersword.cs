namespace Brivo.Weapons;

/// <summary>Holds the arc blade, whose light has the colour of what it sends out next.</summary>
public sealed class HeldLasersword : HeldWeapon
{
    public override Color CooldownTint => new(0xa0, 0xe8, 0xff);
}
