namespace Brivo.Weapons;

/// <summary>Holds the fork upright on a stretched arm; what it shoots next floats over its owner's head.</summary>
public sealed class HeldSlingshot : HeldThrower
{
    public const float ShotSpeed = 27;

    /// <summary>How far to the other side its owner must aim before it turns there: a thumb that holds the stick up trembles.</summary>
    private const float Sure = 0.2f;

    private int side = 1;
    private SlingshotAbility[] shots = [];

    public Body DrawingHand => Owner.Hands[1];

    /// <summary>The way of the star can be seen before it is shot, and that of everything while the band is drawn.</summary>
    public bool ShowsTrajectory => Draws || Ready && AbilityNumber == 0 && Direction != Vector2.Zero;

    /// <summary>The band is drawn, and the hand holds its middle.</summary>
    public bool Draws => Array.Exists(shots, static shot => shot.Draws);

    /// <summary>The hand holds the middle of the band, also between the shots.</summary>
    public bool HoldsBand => !Array.Exists(shots, static shot => shot.HasShot);

    /// <summary>Degrees off the aim at which the next shots leave.</summary>
    public ReadOnlySpan<float> Ways => AbilityNumber == Slingshot.Pair ? [SlingshotPair.Spread, -SlingshotPair.Spread] : [0];

    /// <summary>Where a shot along an aim leaves.</summary>
    public Vector2 Muzzle(Vector2 aim) => Owner.Chest.Position + aim * (2 * Owner.Object.Scale.Y);

    protected override void Attach()
    {
        base.Attach();
        shots = [.. Object.GetAll<SlingshotAbility>()];
    }

    protected override void Steer()
    {
        base.Steer();
        if (MathF.Abs(Owner.Aim.X) > Sure && MathF.Sign(Owner.Aim.X) is var to && to != side)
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
