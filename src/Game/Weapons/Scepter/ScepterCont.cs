namespace Brivo.Weapons;

/// <summary>Holds the scepter, whose sparks and gem tell by their colour what it is in the mood for.</summary>
public sealed class ScepterCont : WEAPON_CLASS
{
    public required Particles Sparks { get; init; }

    public override Color CoolingTint => Color.White;

    protected override void ShowReady()
    {
        base.ShowReady();
        Sparks.Tint = ReadyTint;
    }

    protected override void ShowCooling()
    {
        base.ShowCooling();
        Sparks.Tint = CoolingTint;
    }
}
