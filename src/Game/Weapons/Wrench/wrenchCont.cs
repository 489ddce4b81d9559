namespace Brivo.Weapons;

/// <summary>Holds the wrench, whose head has its owner's colour while a turret is ready.</summary>
public sealed class wrenchCont : WEAPON_CLASS
{
    public override Color CoolingTint => Color.White;
}
