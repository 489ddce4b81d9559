using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Takes its owner up, and then down with the mace ahead, along with whom it meets on the way. Where it strikes the ground the ice sets out, the faster the longer that took.</summary>
public sealed class MaceSmash : Ability
{
    private const int RisingSteps = 9;

    private const float RisePerStep = 1.9f,
        FallPerStep = 0.7f,
        DriftPerStep = 0.3f;

    private const float HighestFallSpeed = 28,
        HighestDriftSpeed = 11;

    private const float LeastIceSpeed = 1,
        HighestIceSpeed = 20;

    /// <summary>Whoever falls no faster than this may have landed.</summary>
    private const float Landed = 3;

    /// <summary>Further than this from the mace nobody is dragged along.</summary>
    private const float Lost = 9;

    private static readonly Pose Lifts = new()
    {
        Lean = -10,
        Arm = (150, 175),
        OtherArm = (120, 150),
        Leg = (60, -20),
        OtherLeg = (15, -50),
        Weapon = 200,
    };
    private static readonly Pose Slams = new()
    {
        Lean = 24,
        Arm = (48, 30),
        OtherArm = (-70, -40),
        Leg = (70, -15),
        OtherLeg = (35, -45),
        Weapon = 22,
    };

    private SceneObject icePath = null!,
        burst = null!;
    private Health? caught;

    protected override void Make() => (icePath, burst) = (Make(Mace.Path(), Weapon.Body!), Make(Mace.Impact(), Weapon.Body!));

    protected override void Begin()
    {
        Play(Mace.Leap);
        caught = null;
        Owner.LeaveGround();
        PutInAction(Weapon.Object);
    }

    protected override void Step()
    {
        var rises = Elapsed <= RisingSteps;
        Strike(rises ? Lifts : Slams, 28);
        var speed = Owner.Belly.Velocity;
        var way = new Vector2(
            Math.Clamp(speed.X + Owner.Direction.X * DriftPerStep, -HighestDriftSpeed, HighestDriftSpeed),
            Math.Max(speed.Y + (rises ? RisePerStep : -FallPerStep), -HighestFallSpeed)
        );
        Owner.Belly.Velocity = way;
        Owner.Chest.Velocity = way;
        if (caught.IsAlive() && Vector2.Distance(caught.Chest.Position, Weapon.Body!.Position) < Lost)
            caught.Sweep(way, 0.4f);
        else
            caught = null;
        if (Decides && !rises && speed.Y > -Landed)
            FeelGround();
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (!Enabled)
            return;
        if (Health.Of(contact.OtherObject) is { } fighter)
            caught = fighter;
        else if (Elapsed > RisingSteps && contact.OtherObject.Layer is Layer.Ground or Layer.Loose)
            Impact(contact.Point, contact.Normal);
    }

    /// <summary>Where somebody is in the mace's way, it strikes when its owner lands.</summary>
    private void FeelGround()
    {
        var reach = FighterTemplate.HipHeight * 1.3f * Owner.Object.Scale.Y;
        if (
            Elapsed > 2 * RisingSteps
            && World.Physics.Ray(Owner.Belly.Position, -Vector2.UnitY, reach, Layer.Mask(Layer.Ground, Layer.Loose)) is { } ground
        )
            Impact(ground.Point, ground.Normal);
    }

    private void Impact(Vector2 at, Vector2 normal)
    {
        if (!Decides)
            return;
        // To where he aims, and up a wall at which he aims straight.
        var along = new Vector2(normal.Y, -normal.X);
        along *= Vector2.Dot(along, Aim + Vector2.UnitY * 0.01f) < 0 ? -1 : 1;
        icePath.Need<IcePath>().Up = normal;
        Send(burst, at);
        Send(icePath, at, along * Math.Clamp(Elapsed / 2, LeastIceSpeed, HighestIceSpeed));
        Finish();
    }
}
