namespace Brivo.Weapons;

/// <summary>Holds the scepter, whose sparks and gem tell by their colour what it is in the mood for.</summary>
public sealed class HeldScepter : HeldWeapon
{
    public override Color CooldownTint => Color.White;
}
