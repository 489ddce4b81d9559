using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Pulls the sting of the whip to where the stick points, the harder the farther it has to go. There is nothing to fire.</summary>
public sealed class HeldWhip : HeldWeapon
{
    private const float StickForce = 5;

    /// <summary>How far it flies at a full push.</summary>
    public const float Reach = 10;

    /// <summary>By which the pull grows with the cube of the distance.</summary>
    private const float Pull = 0.02f;

    private const float CrackDistance = 4.5f,
        CrackSpeed = 17;

    private const int StepsPerCrack = 25;

    private const float CrackDamageFactor = 1.5f;

    private const float CordDamage = 0.1f,
        CordPush = 9;

    private const int CordRestSteps = 16;

    private int quietStepsLeft,
        restStepsLeft;

    /// <summary>What the sting does while it doesn't crack.</summary>
    private float sting;

    /// <summary>The handle, the cord, and the flash of a crack.</summary>
    public required SceneObject Handle { get; init; }

    public required Tail Tail { get; init; }

    public required SceneObject Crack { get; init; }

    protected override void Attach()
    {
        base.Attach();
        sting = HurtingPieces[0].Damage;
    }

    protected override void Steer()
    {
        var hand = HoldingLimb.Object.ToWorld(Palm);
        var way = hand + Direction * Reach - Body!.Position;
        Body.Push(Direction * StickForce + way * (way.LengthSquared() * Pull));
        var line = Body.Position - hand;
        if (line.Length() > 0.5f)
            Body.TurnTo(line.Angle() - 90, 30);
        if (--restStepsLeft <= 0 && !Copied)
            Scourge(hand, line);
        var cracks = line.Length() >= CrackDistance && Body.Velocity.Length() >= CrackSpeed;
        HurtingPieces[0].Damage = cracks ? CrackDamageFactor * sting : sting;
        if (--quietStepsLeft > 0 || !cracks)
            return;
        quietStepsLeft = StepsPerCrack;
        Crack.Flash();
        SoundEffects.Play(Whip.Crack, 0.5f);
    }

    /// <summary>Whoever is between the hand and the sting feels the cord.</summary>
    private void Scourge(Vector2 from, Vector2 line)
    {
        if (
            World.Physics.Ray(from, line, line.Length(), Layer.Enemies(Team)) is not { } hit
            || Object.Strike(hit.Collider.Object, CordDamage) == null
        )
            return;
        restStepsLeft = CordRestSteps;
        hit.Collider.Object.GetAbove<Body>()!.Velocity += line.Unit() * CordPush;
        SoundEffects.Play(Whip.Lash, 0.6f);
    }

    protected override void OnLateFrame()
    {
        var hand = HoldingLimb.Object;
        (Handle.Position, Handle.Rotation) = (hand.ToWorld(Palm - new Vector2(0, 0.3f)), hand.Rotation + 180);
        Tail.Follow(hand.ToWorld(Palm - new Vector2(0, 0.7f)), Object.Position);
    }
}
