namespace Brivo.Weapons;

/// <summary>Holds the harp. Its strings are white while it rests.</summary>
public sealed class HarpCont : WEAPON_CLASS
{
    public override Color CoolingTint => Color.White;
}
