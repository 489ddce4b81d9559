namespace Brivo.Weapons;

/// <summary>Holds a fan in each hand. Their silk has the colour of what they call next.</summary>
public sealed class HeldFans : HeldWeapon
{
    public override Color CooldownTint => Color.White;
}
