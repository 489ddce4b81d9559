namespace Brivo.Weapons;

/// <summary>Holds the trident in both hands, which turn its prongs to the aim. The pearl between them shows what comes next.</summary>
public sealed class tridentCont : WEAPON_CLASS
{
    public override Color CoolingTint => Color.White;

    protected override void Steer()
    {
        base.Steer();
        if (direction != Vector2.Zero && !Away)
            TakeAim();
    }
}
