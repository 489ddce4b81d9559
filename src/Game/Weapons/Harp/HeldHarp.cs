namespace Brivo.Weapons;

/// <summary>Holds the harp. Its strings are white while it rests.</summary>
public sealed class HeldHarp : HeldWeapon
{
    public override Color CooldownTint => Color.White;
}
