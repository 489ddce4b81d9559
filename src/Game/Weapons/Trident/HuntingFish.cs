using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Rises and takes friends along who are in the air, then darts down at the nearest enemy, once aimed.</summary>
public sealed class HuntingFish : Component
{
    private const float SwimForce = 22;

    private const int RisingSteps = 50;

    /// <summary>So far to a side it takes a friend along.</summary>
    private const float FriendBeside = 1.3f;

    private const float FriendBelow = 2.5f,
        FriendAbove = 3;

    /// <summary>Once a blow has made it faster, it takes nobody along.</summary>
    private const float FastestLift = 12;

    private const float LavaLeapSpeed = 30,
        FirstSpeed = 9;

    private const float RisenWeight = 1.5f;

    private Body body = null!;
    private int age;
    private bool hunts;

    /// <summary>Its picture, which wriggles.</summary>
    public required SceneObject Look { get; init; }

    protected override void OnCreate() => body = Object.Need<Body>();

    protected override void OnEnable() => (age, hunts, body.Gravity, body.Rotation, body.AngularVelocity) = (0, false, 0, 0, 0);

    protected override void OnStep()
    {
        age++;
        Look.LocalRotation = 9 * MathF.Sin(age * 0.6f);
        if (age < RisingSteps)
            Lift();
        else if (age == RisingSteps)
            Hunt();
        else if (hunts)
            body.PushOwn(new(0, SwimForce));
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (contact.OtherObject.Layer != Layer.Lava)
            return;
        // Out of it it leaps; later it dives in.
        if (age < RisingSteps)
            body.Velocity = new(0, LavaLeapSpeed);
        else
            World.Physics.Ignore(contact.Own, contact.Other);
    }

    private void Lift()
    {
        body.Rotation = 0;
        if (body.Velocity.Length() > FastestLift)
            return;
        foreach (var friend in Brawl.Here.Living)
        {
            var away = friend.Chest.Position - body.Position;
            if (
                friend.Team == Object.Weapon().Team
                && friend.Flying
                && MathF.Abs(away.X) < FriendBeside
                && away.Y is > -FriendBelow and < FriendAbove
            )
                friend.Health.Throw(body.Velocity);
        }
    }

    private void Hunt()
    {
        (body.Velocity, body.Gravity) = (body.Velocity * 0.4f, RisenWeight);
        if (Enemies.Nearest(Object.Weapon().Team, body.Position) is not { } target)
            return;
        hunts = true;
        // It aims higher by as much as it will fall on the way.
        var away = target.Chest.Position - body.Position;
        var thrust = SwimForce / body.Mass;
        var seconds = (MathF.Sqrt(FirstSpeed * FirstSpeed + 2 * thrust * away.Length()) - FirstSpeed) / thrust;
        var way = (away - World.Physics.Gravity * (RisenWeight * seconds * seconds / 2)).Unit();
        (body.Rotation, body.Velocity) = (way.Angle() - 90, way * FirstSpeed);
    }
}
