namespace Brivo.Weapons;

/// <summary>Holds the spear. The edge of its point shows what comes next.</summary>
public sealed class SpearCont : WEAPON_CLASS
{
    public override Color CoolingTint => new(0.6f, 0.6f, 0.6f);
}
