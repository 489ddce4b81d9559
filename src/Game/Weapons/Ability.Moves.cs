using Brivo.Fighters;

namespace Brivo.Weapons;

// What a run does with the weapon and its owner.
public abstract partial class Ability
{
    /// <summary>How far apart the feet stand on what carries them.</summary>
    private const float Stance = 0.35f;

    /// <summary>Degrees by which his legs part on what carries him.</summary>
    private const float Straddle = 10;

    /// <summary>By how much he takes over its speed in each step: what carries him may weigh next to nothing.</summary>
    private const float Along = 0.25f;

    /// <summary>Further than this from his feet it is no longer where he is.</summary>
    private const float LostDistance = 5;

    /// <summary>On the foot.</summary>
    private static readonly Vector2 SoleAt = new(0, -0.6f);

    private readonly Ceiling ceiling = new();
    private Hinge[]? stirrups;

    /// <summary>Of a weapon that is thrown, and not only let go.</summary>
    private float throwSpeed;
    private bool thrown,
        posed,
        flown;

    /// <summary>What its owner rides.</summary>
    private Body? mount;

    /// <summary>Moves a body along the aim for this step, or against it.</summary>
    /// <param name="speed">In units a second.</param>
    protected void Drive(Body body, float speed) => body.MoveTo(body.Position + Aim * (speed * World.Time.Step));

    /// <summary>Takes the owner along the aim for this step, over every edge. Where he stands he slides: pressed into the ground, he would be flung into the sky.</summary>
    /// <param name="speed">In units a second.</param>
    protected void DriveOwner(float speed)
    {
        var way = Aim * (speed * World.Time.Step);
        if (way.Y < 0 && (!Owner.Flying || HasFeetOnSomething()))
            way.Y = 0;
        Owner.Chest.MoveTo(Owner.Chest.Position + way);
        Owner.Belly.MoveTo(Owner.Belly.Position + way);
    }

    /// <summary>Also on spikes, which are no ground to stand on.</summary>
    private bool HasFeetOnSomething() =>
        World.Physics.Ray(Owner.AtFeet, -Vector2.UnitY, Owner.Object.Scale.Y, Layer.Mask(Layer.Ground, Layer.Loose, Layer.Lava)) != null;

    /// <summary>Drives the owner as far as the next edge: he steps in, or his own shot kicks him back.</summary>
    /// <param name="speed">In units a second, against the aim below 0.</param>
    protected void Slide(float speed)
    {
        if (!Owner.FeelsEdge(MathF.Sign(speed * Aim.X)))
            DriveOwner(speed);
    }

    /// <summary>Takes the whole owner through the air for this step. When the run ends he is no faster than <see cref="Footing.RunSpeed"/>.</summary>
    /// <param name="velocity">In units a second.</param>
    protected void Fly(Vector2 velocity)
    {
        Owner.Health.Throw(velocity);
        flown = true;
    }

    /// <summary>Carries the owner through the air as <see cref="Fly"/> does, but gently.</summary>
    /// <param name="share">Of what is missing to that speed, in a step.</param>
    protected void Float(Vector2 velocity, float share)
    {
        Owner.Health.Sweep(velocity, share);
        flown = true;
    }

    /// <summary>Takes the whole owner along an aim for this step, that of the firing unless another is given. Where he stands he slides.</summary>
    /// <param name="speed">In units a second.</param>
    /// <param name="rise">How steeply he leaves the ground at least.</param>
    protected void Dash(float speed, Vector2? aim = null, float rise = 0)
    {
        var way = aim ?? Aim;
        Fly((Owner.Flying ? way : new(way.X, Math.Max(way.Y, rise))) * speed);
    }

    /// <summary>Slows the owner down, whom a dash would else carry on over every edge.</summary>
    /// <param name="speed">In units a second.</param>
    protected void SlowDown(float speed = Footing.RunSpeed)
    {
        foreach (var part in Owner.Health.Parts)
            part.Velocity = part.Velocity.AtMost(speed);
    }

    /// <summary>Takes him off his feet until the run ends: the stick starts no step, jump, shield or dive.</summary>
    protected void TakeOff()
    {
        Changes.Rest(Owner, [.. Owner.Strides, .. Owner.Footings, Owner.JumpAndShield]);
        Changes.Float(Owner);
    }

    /// <summary>Lets go of the weapon. When the run ends, at the latest, it is back in the hand.</summary>
    /// <param name="velocity">In units a second.</param>
    /// <param name="spin">In degrees a second.</param>
    protected void Release(Vector2 velocity, float spin = 0)
    {
        Weapon.LetFly(velocity, spin);
        thrown = true;
    }

    /// <summary>Throws the weapon along the aim. When the run ends, at the latest, it is back in the hand.</summary>
    /// <param name="speed">In units a second.</param>
    /// <param name="spin">In degrees a second.</param>
    protected void Throw(float speed, float spin = 0)
    {
        Weapon.LetFlyFromChest(Aim * speed, spin);
        (thrown, throwSpeed) = (true, speed);
    }

    /// <summary>Throws the weapon along the aim, point first, and all that strikes before him.</summary>
    /// <param name="speed">In units a second.</param>
    /// <param name="ahead">How far before his chest the grip begins: behind him where a shaft strikes only from above the grip on.</param>
    protected void ThrowStraight(float speed, float ahead = -0.6f)
    {
        (Weapon.Body!.Position, Weapon.Body.Rotation) = (Owner.Chest.Position + Aim * ahead, Aim.Angle() - 90);
        Release(Aim * speed);
        throwSpeed = speed;
    }

    /// <summary>Calls a thrown weapon home for this step. Once it is there the run ends.</summary>
    /// <param name="speed">In units a second.</param>
    /// <param name="strikes">Whoever is in its way is struck again; else it comes through everybody.</param>
    protected void ComeHome(float speed, bool strikes = false)
    {
        var way = Weapon.HoldingLimb.Position - Weapon.Body!.Position;
        if (!strikes)
            Changes.Set(Trait.Layer, Weapon.Body.Object, Layer.Passing);
        Weapon.Body.Velocity = way.Unit() * speed;
        if (way.Length() < speed * World.Time.Step + 1)
            Finish();
    }

    /// <summary>Takes the owner into a pose in this step, and keeps him there as long as it is called. His controls rest until the run ends.</summary>
    /// <param name="swing">Degrees by which each limb turns to it in a step.</param>
    protected void Strike(Pose pose, float swing = 15)
    {
        if (!posed)
        {
            Changes.Rest(Owner, [.. Owner.Balance, .. Owner.Strides, .. Owner.Footings]);
            foreach (var part in Owner.Health.Parts)
            foreach (var joint in part.Object.GetAll<Hinge>())
                Changes.Set(Trait.Limits, joint, null);
        }
        posed = true;
        Owner.NumbHand();
        foreach (var part in (ReadOnlySpan<Body>)[Owner.Head, Owner.Chest, Owner.Belly])
            part.TurnTo(-Side * pose.Lean, swing);
        var holds = Weapon.LimbNumber == 1 ? 1 : 0;
        Turn(Owner.Arms[holds], Owner.Hands[holds], pose.Arm);
        Turn(Owner.Arms[1 - holds], Owner.Hands[1 - holds], pose.OtherArm);
        Turn(Owner.Legs[0], Owner.Feet[0], pose.Leg);
        Turn(Owner.Legs[1], Owner.Feet[1], pose.OtherLeg);
        // On a foot it turns by itself, and only where the pose says so.
        var onFoot = Weapon.LimbNumber == 2;
        if ((pose.Weapon ?? (onFoot ? null : pose.Arm?.Lower)) is not { } points || Weapon.Away)
            return;
        if (onFoot)
            FreeWrist();
        Weapon.Body!.TurnTo(180 + Side * points, swing);

        void Turn(Body upper, Body lower, (float Upper, float Lower)? to)
        {
            if (to is not var (one, other))
                return;
            upper.TurnTo(Side * one, swing);
            lower.TurnTo(Side * other, swing);
        }
    }

    /// <summary>Lets the weapon turn all around in the hand until the run ends.</summary>
    protected void FreeWrist() => Changes.Set(Trait.Limits, (Hinge)Weapon.GripJoint!, null);

    /// <summary>Points arm and weapon along an aim in this step; the stick leaves them alone meanwhile.</summary>
    /// <param name="swing">Degrees by which they turn to it.</param>
    protected void Point(Vector2 aim, float swing = HeldWeapon.Swing)
    {
        Owner.NumbHand(2);
        Weapon.Point(aim, swing);
    }

    /// <summary>Takes the weapon, in so many steps, from the hand under the soles of its owner, who leaps up meanwhile: then he can <see cref="Ride"/> it.</summary>
    /// <param name="from">From his soles to the weapon's own place.</param>
    /// <param name="level">Degrees to which it is turned while it lies level.</param>
    protected void SlipUnder(Vector2 from, float level, int steps)
    {
        var soles = Owner.AtFeet - new Vector2(0, 0.6f * Owner.Object.Scale.Y);
        Weapon.Body!.TurnTo(level, 180f / steps);
        Weapon.Body.MoveTo(Vector2.Lerp(Weapon.Body.Position, soles + from, 1f / steps));
    }

    /// <summary>Puts the owner on a body in this step, and keeps him there as long as it is called. He keeps his balance; the stick starts no step, jump, shield or dive.</summary>
    /// <param name="at">Where he stands, on the body.</param>
    /// <param name="level">Degrees to which the body is turned while it lies level.</param>
    protected void Ride(Body mount, Vector2 at = default, float level = 0)
    {
        if (this.mount == null)
            Climb(mount, at, level);
        this.mount = mount;
        // Whoever is taken elsewhere takes along what carries him.
        var lost = HeldWeapon.Gap(stirrups![0], Owner.Feet[0]);
        if (lost.Length() > LostDistance)
            Teleport.Move(mount, mount.Position + lost);
        // Legs that carry him: a little apart, and stiff.
        for (var i = 0; i < stirrups.Length; i++)
        {
            var spread = mount.Rotation - level + (i == 0 ? Straddle : -Straddle);
            Owner.Legs[i].TurnTo(spread);
            Owner.Feet[i].TurnTo(spread);
        }
        // The legs of whoever is stiff don't part: held by both feet, he and his mount would fly off like a shot.
        Changes.Set(Trait.On, stirrups[1], (Owner.Feet[1].Held & Holds.Rotation) == 0);
        Owner.Health.Sweep(mount.Velocity, Along);
    }

    private void Climb(Body mount, Vector2 at, float level)
    {
        stirrups ??= [mount.Object.With(new Hinge { Enabled = false }), mount.Object.With(new Hinge { Enabled = false })];
        TakeOff();
        foreach (var part in Owner.Health.Parts)
            Changes.Set(Trait.Gravity, part, 0);
        // Portals don't part the two.
        if (mount.Object.Get<Teleportable>() is { } marker)
            Changes.Set(Trait.On, marker, false);
        for (var i = 0; i < stirrups.Length; i++)
        {
            (stirrups[i].Anchor, stirrups[i].OtherAnchor, stirrups[i].Other) = (
                at + new Vector2(i == 0 ? Stance : -Stance, 0).Turned(-level),
                SoleAt,
                Owner.Feet[i]
            );
            Changes.Set(Trait.On, stirrups[i], true);
        }
    }

    /// <summary>Whatever a thrown weapon meets, it flies no faster than it was thrown: a parry would fling it out of sight.</summary>
    private void HoldBack()
    {
        if (throwSpeed > 0)
            Weapon.Body!.Velocity = Weapon.Body.Velocity.AtMost(throwSpeed);
    }

    private void HoldDown()
    {
        if (flown || mount != null)
            ceiling.Hold(Owner, mount);
    }

    private void Return()
    {
        if (thrown)
            Weapon.Grip();
        if (flown)
            SlowDown();
        thrown = posed = flown = false;
        (throwSpeed, mount) = (0, null);
        ceiling.Reset();
    }
}
