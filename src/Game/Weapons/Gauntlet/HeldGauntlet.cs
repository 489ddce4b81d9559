namespace Brivo.Weapons;

/// <summary>Wears the glove. Its star is white while it rests.</summary>
public sealed class HeldGauntlet : HeldWeapon
{
    public override Color CooldownTint => Color.White;
}
