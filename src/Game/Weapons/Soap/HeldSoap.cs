namespace Brivo.Weapons;

/// <summary>Holds the soap, which has the colour of what slips out next, and is plain while it rests.</summary>
public sealed class HeldSoap : HeldWeapon
{
    public override Color CooldownTint => new(1, 0.87f, 0.725f);
}
