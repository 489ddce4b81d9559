namespace Brivo.Weapons;

/// <summary>Holds the saw, and lets it turn to the side of the stick.</summary>
public sealed class HeldSaw : HeldWeapon
{
    /// <summary>In degrees a second.</summary>
    private const float Speed = 1000;

    /// <summary>On which the pizza turns.</summary>
    public required Hinge Axle { get; init; }

    protected override void Steer()
    {
        base.Steer();
        Axle.MotorSpeed = Owner.Aim.X > 0 ? Speed : -Speed;
    }
}
