namespace Brivo.Weapons;

/// <summary>Holds the arm cannon, whose coils go out while it rests.</summary>
public sealed class ArmCannonCont : WEAPON_CLASS
{
    public override Color CoolingTint => new(0.3f, 0.3f, 0.4f);
}
