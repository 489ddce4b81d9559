namespace Brivo.Weapons;

/// <summary>Holds a fan in each hand. Their silk has the colour of what they call next.</summary>
public sealed class fanCont : WEAPON_CLASS
{
    public override Color CoolingTint => Color.White;
}
