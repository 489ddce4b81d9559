namespace Brivo.Weapons;

/// <summary>A card on its way, spinning. What it does when it meets somebody is up to its kind.</summary>
public abstract class FlyingCard : Component
{
    public const int FlightSteps = 151;

    protected Body Body { get; private set; } = null!;

    protected override void OnCreate() => Body = Object.Need<Body>();

    protected override void OnEnable() => Body.AngularVelocity = Object.Weapon().Owner.Aim.X > 0 ? -800 : 800;
}
