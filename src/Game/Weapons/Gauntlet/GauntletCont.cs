namespace Brivo.Weapons;

/// <summary>Wears the glove. Its star is white while it rests.</summary>
public sealed class GauntletCont : WEAPON_CLASS
{
    public override Color CoolingTint => Color.White;
}
