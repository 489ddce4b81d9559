namespace Brivo.Weapons;

/// <summary>Holds the paintbrush, which drips with its owner's colour while there is ink on it.</summary>
public sealed class PaintbrushCont : WEAPON_CLASS
{
    /// <summary>The drops at its tip.</summary>
    public required SceneObject Wet { get; init; }

    public override Color CoolingTint => new(0xd8, 0xc8, 0xa8);

    protected override void ShowReady()
    {
        base.ShowReady();
        Wet.Active = true;
    }

    protected override void ShowCooling()
    {
        base.ShowCooling();
        Wet.Active = false;
    }
}
