namespace Brivo.Weapons;

/// <summary>Holds the saw, and lets it turn to the side of the stick.</summary>
public sealed class HeldSaw : HeldWeapon
{
    private const float SpinSpeed = 1000;

    /// <summary>On which the pizza turns.</summary>
    public required Hinge Axle { get; init; }

    protected override void Steer()
    {
        base.Steer();
        Axle.MotorSpeed = Owner.Aim.X > 0 ? SpinSpeed : -SpinSpeed;
    }
}
