namespace Brivo.Weapons;

/// <summary>Holds the arm cannon, whose coils go out while it rests.</summary>
public sealed class HeldArmCannon : HeldWeapon
{
    public override Color CooldownTint => new(0.3f, 0.3f, 0.4f);
}
