namespace Brivo.Weapons;

/// <summary>A card on its way, spinning. What it does when it meets somebody is up to its kind.</summary>
public abstract class carteTrow : Component
{
    /// <summary>Steps after which one that has met nobody is gone.</summary>
    public const int Flight = 151;

    protected Body card { get; private set; } = null!;

    protected override void OnCreate() => card = Object.Need<Body>();

    protected override void OnEnable() => card.AngularVelocity = Object.Weapon().Owner.dirPower.X > 0 ? -800 : 800;
}
