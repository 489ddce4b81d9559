namespace Brivo.Weapons;

/// <summary>Holds the arc blade, whose light has the colour of what it sends out next.</summary>
public sealed class LaserswordCont : WEAPON_CLASS
{
    public override Color CoolingTint => new(0xa0, 0xe8, 0xff);
}
