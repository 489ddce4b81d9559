namespace Brivo.Weapons;

/// <summary>Holds the fork upright on a stretched arm; what it shoots next floats over its owner's head.</summary>
public sealed class HeldSlingshot : HeldThrower
{
    private int side = 1;

    /// <summary>How fast all that it shoots leaves, in units a second.</summary>
    public float ShotSpeed { get; init; } = 27;

    /// <summary>The hand that draws the band.</summary>
    public Body DrawingHand => Owner.Hands[1];

    /// <summary>The way of the star can be seen before it is shot.</summary>
    public bool ShowsTrajectory => Ready && AbilityNumber == 0 && Direction != Vector2.Zero;

    /// <summary>Where a shot along an aim leaves.</summary>
    public Vector2 Muzzle(Vector2 aim) => Owner.Chest.Position + aim * (2 * Owner.Object.Scale.Y);

    protected override void Steer()
    {
        base.Steer();
        if (MathF.Abs(Owner.Aim.X) > 0.05f && MathF.Sign(Owner.Aim.X) is var to && to != side)
            Turn(to);
    }

    /// <summary>The fork stands up on either side.</summary>
    private void Turn(int to)
    {
        side = to;
        ((Hinge)GripJoint!).Reference = 90 * to;
        Body!.Rotation = HoldingLimb.Rotation - 90 * to;
    }
}
