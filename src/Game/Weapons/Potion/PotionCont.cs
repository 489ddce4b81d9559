namespace Brivo.Weapons;

/// <summary>Holds the flask, which is empty until the next potion is ready.</summary>
public sealed class PotionCont : WEAPON_CLASS
{
    public override Color CoolingTint => Color.Transparent;
}
