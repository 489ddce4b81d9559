namespace Brivo.Weapons;

/// <summary>Holds the paintbrush, which drips with its owner's colour while there is ink on it.</summary>
public sealed class HeldPaintbrush : HeldWeapon
{
    public required SceneObject Drops { get; init; }

    protected override void ShowReady()
    {
        base.ShowReady();
        Drops.Active = true;
    }

    protected override void ShowCooldown()
    {
        base.ShowCooldown();
        Drops.Active = false;
    }
}
