namespace Brivo.Weapons;

/// <summary>Holds the bazooka, with a top on it while one is ready.</summary>
public sealed class HeldBazooka : HeldWeapon
{
    /// <summary>The top that sits on the tube.</summary>
    public required SceneObject LoadedTop { get; init; }

    /// <summary>It waits until the tube has come round: a rocket would begin behind him.</summary>
    protected override bool CanShoot => Vector2.Dot(Object.Up, Owner.Aim) > 0.85f;

    protected override void ShowReady() => LoadedTop.Active = true;

    protected override void ShowCooldown() => LoadedTop.Active = false;
}
