namespace Brivo.Weapons;

/// <summary>Holds the bazooka, with a top on it while one is ready.</summary>
public sealed class HeldBazooka : HeldWeapon
{
    /// <summary>The top that sits on the tube.</summary>
    public required SceneObject LoadedTop { get; init; }

    protected override void ShowReady() => LoadedTop.Active = true;

    protected override void ShowCooldown() => LoadedTop.Active = false;
}
