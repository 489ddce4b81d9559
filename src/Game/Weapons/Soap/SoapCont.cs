namespace Brivo.Weapons;

/// <summary>Holds the soap, which has the colour of what slips out next, and is plain while it rests.</summary>
public sealed class SoapCont : WEAPON_CLASS
{
    public override Color CoolingTint => new(1, 0.87f, 0.725f);
}
