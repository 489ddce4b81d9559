namespace Brivo.Weapons;

/// <summary>A card on its way, spinning. What it does when it meets somebody is up to its kind.</summary>
public abstract class FlyingCard : Component
{
    /// <summary>Steps after which one that has met nobody is gone.</summary>
    public const int Flight = 151;

    protected Body Body { get; private set; } = null!;

    protected override void OnCreate() => Body = Object.Need<Body>();

    protected override void OnEnable() => Body.AngularVelocity = Object.Weapon().Owner.Aim.X > 0 ? -800 : 800;
}
