namespace Brivo.Weapons;

/// <summary>Wears the steam fist. Its furnace is dark while it rests.</summary>
public sealed class IronHandCont : WEAPON_CLASS
{
    public override Color CoolingTint => Color.Transparent;
}
