using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Takes the second wheel into the hand: its owner lies between the two and rides where the stick points, until it is fired again.</summary>
public sealed class WheelsRide : Ability
{
    private const int BoostSteps = 20,
        LeapSteps = 14;

    /// <summary>Without the light for a boost.</summary>
    private const int FlickeringSteps = 3;

    private const float RideSpeed = 13,
        BoostSpeed = 21,
        LeapSpeed = 16;

    /// <summary>Of what is missing to the speed, in a step.</summary>
    private const float ThrustShare = 0.09f;

    private const float BrakeShare = 0.2f;

    /// <summary>Upwards, or he would be in the air for seconds.</summary>
    private const float LiftShare = 0.04f;

    private static readonly Pose Level = Rider(0);

    private SceneObject[] fields = [];
    private Pose boosted = Level;
    private int steps,
        leapStepsLeft;
    private Vector2 away;

    /// <summary>Tells him that he gets up when he fires again; hidden.</summary>
    public required SceneObject Sign { get; init; }

    /// <summary>There is light for a burst of speed, at the beginning or when he gets up.</summary>
    public bool Boosts { get; set; }

    /// <summary>He is a motorcycle.</summary>
    public bool IsRiding { get; private set; }

    protected override bool EndsWithFight => true;

    /// <summary>He gets up, and leaps along the aim.</summary>
    public void Leave()
    {
        (IsRiding, Sign.Active, leapStepsLeft, away) = (false, false, Shining(LeapSteps), Owner.Aim);
        Changes.End();
        Weapon.Hold(Weapon.SecondGripJoint!, Owner.Feet[1]);
        Play(Wheels.Rise, 0.7f);
        Stream(true);
    }

    protected override void Make() => fields = [.. Weapon.GripJoints.Select(wheel => Make(Wheels.Field(), Weapon.Body!, wheel.Object))];

    protected override void Begin()
    {
        (IsRiding, steps) = (true, 0);
        boosted = Rider(MathHelper.ToDegrees(MathF.Asin(Math.Clamp(Aim.Y, 0, 1))));
        Play(Wheels.Rev, 0.7f);
        Changes.Set(Trait.Dives, Owner, false);
        // He may roll to and fro over somebody for as long as he likes.
        foreach (var wheel in Weapon.HurtingPieces)
            Changes.Scale(Trait.Damage, wheel, 0.5f);
        Weapon.Hold(Weapon.SecondGripJoint!, Owner.Hands[0]);
        Stream(true);
    }

    protected override void Step()
    {
        if (IsRiding)
            Roll();
        else if (leapStepsLeft-- > 0)
            Dash(LeapSpeed, away);
        else
            Finish();
    }

    protected override void End()
    {
        if (IsRiding)
            Weapon.Hold(Weapon.SecondGripJoint!, Owner.Feet[1]);
        IsRiding = Sign.Active = false;
        Stream(false);
    }

    private void Roll()
    {
        // It lasts until he gets up.
        StepsLeft = TotalSteps;
        Sign.Active = Weapon.Ready;
        var boosts = ++steps <= Shining(BoostSteps);
        // He turns round on his hind wheel.
        if (!boosts && MathF.Abs(Owner.Direction.X) > 0.3f)
            AimAnew();
        Strike(boosts ? boosted : Level, 18);
        if (steps == Shining(BoostSteps) + 1)
            Stream(false);
        var speed =
            boosts ? BoostSpeed * Aim
            : Owner.Runs ? new(RideSpeed * Owner.Direction.X, 0)
            // Half-way over a gap he doesn't brake.
            : Owner.CrossesGap(MathF.Sign(Owner.Chest.Velocity.X)) ? new(Owner.Chest.Velocity.X - Owner.GroundSpeed, 0)
            : Vector2.Zero;
        foreach (var part in Owner.Health.Parts)
            Haul(part, speed);
        Haul(Weapon.Body!, speed);
        Haul(Weapon.SecondGripJoint!.Object.Need<Body>(), speed);
    }

    /// <param name="rise">Degrees by which he points upwards.</param>
    private static Pose Rider(float rise) =>
        new()
        {
            Lean = 68 - rise,
            Arm = (62 + rise, 28 + rise),
            OtherArm = (62 + rise, 28 + rise),
            Leg = (-12 + rise, -62 + rise),
            OtherLeg = (-20 + rise, -70 + rise),
        };

    /// <summary>Aimed upwards he takes off; nothing presses him into the ground.</summary>
    /// <param name="speed">Over the ground, which may be a vehicle.</param>
    private void Haul(Body part, Vector2 speed) =>
        part.Velocity = new(
            MathHelper.Lerp(part.Velocity.X, Owner.GroundSpeed + speed.X, speed.X == 0 ? BrakeShare : ThrustShare),
            MathHelper.Lerp(part.Velocity.Y, speed.Y, speed.Y > 0 ? LiftShare : 0)
        );

    /// <summary>How long the wheels shine: without the light for a boost they only flicker.</summary>
    private int Shining(int boostSteps) => Boosts ? boostSteps : FlickeringSteps;

    private void Stream(bool on)
    {
        foreach (var field in fields)
            field.Active = on;
    }
}
