namespace Brivo.Runtime;

/// <summary>How a body goes that lives elsewhere.</summary>
public sealed partial class Body
{
    /// <summary>By how many units a second somebody who presses against others is faster than he gets on.</summary>
    private const float Press = 5;

    /// <summary>Where its leader has it; none leaves it where it is.</summary>
    private BodyState? ledTo;

    /// <summary>On what its leader has it, which may live here.</summary>
    private Body? mount;

    /// <summary>
    /// What it sticks in, if anything. Where that lives elsewhere, this is told by its place on it:
    /// else it would hang in the air there, where the other one was a moment ago.
    /// </summary>
    public Body? Seat { get; set; }

    /// <summary>How fast it was while it was moved somewhere in the last step, whatever velocity it keeps.</summary>
    private Vector2? driven;

    /// <summary>How much heavier than itself it meets others.</summary>
    private float heft = 1;

    internal BodyState State => new(Position, Rotation, Velocity, AngularVelocity);

    /// <summary>Its state, as fast as it gets on.</summary>
    internal BodyState StateOnItsWay => State with { Velocity = driven ?? Velocity };

    /// <summary>Its state, as fast as it gets on, seen from its seat.</summary>
    internal BodyState StateOnSeat =>
        StateOnItsWay with
        {
            Position = SceneObject.Turn(Position - Seat!.Position, -Seat.Rotation),
            Rotation = Rotation - Seat.Rotation,
        };

    /// <summary>Where its leader has it, in the world.</summary>
    private BodyState Goal
    {
        get
        {
            var seen = ledTo!.Value;
            if (mount == null)
                return seen;
            var turn = MathHelper.ToDegrees(mount.solid.Rotation);
            return seen with { Position = mount.solid.Position + SceneObject.Turn(seen.Position, turn), Rotation = seen.Rotation + turn };
        }
    }

    /// <summary>Takes it somewhere within the next step; there it stays until it is led on.</summary>
    /// <param name="on">The body from which that is seen; none: the world.</param>
    internal void Lead(BodyState? to, Body? on = null) => (ledTo, mount) = (to, on);

    /// <summary>Lets it meet others as if it were so many times as heavy.</summary>
    internal void SetHeft(float heft)
    {
        if (this.heft == heft)
            return;
        this.heft = heft;
        massIsStale = true;
    }

    /// <summary>Puts it into a state at once, also where it lives elsewhere.</summary>
    internal void Pose(BodyState then)
    {
        if (!InSimulation)
            return;
        Put(then.Position, MathHelper.ToRadians(then.Rotation));
        Object.Put(then.Position, then.Rotation);
        (Velocity, AngularVelocity) = (then.Velocity, then.Spin);
    }

    /// <summary>Forgets what anybody else has done to it since the last step, and follows its leader.</summary>
    private void Obey()
    {
        Calm();
        ledTo ??= State;
        (Velocity, AngularVelocity) = (Goal.Velocity, Goal.Spin);
        MoveTo(Goal.Position);
        TurnTo(Goal.Rotation);
    }

    /// <summary>
    /// Meets others as fast as it is in its own world, however far it has to go: else it would fling them about.
    /// What is fast there, but is held, gets nowhere here either.
    /// </summary>
    private void Restrain()
    {
        var (speed, most) = (keptVelocity.Length(), solid.LinearVelocity.Length() + Press);
        solid.LinearVelocity = speed > most ? keptVelocity * (most / speed) : keptVelocity;
        var turn = Math.Abs(solid.AngularVelocity);
        solid.AngularVelocity = Math.Clamp(keptSpin, -turn, turn);
    }

    /// <summary>Is where its leader has it, whatever stood in its way and wherever its mount went meanwhile.</summary>
    private void Arrive() => Put(Goal.Position, MathHelper.ToRadians(Goal.Rotation));
}

/// <summary>Where a body is and how fast it goes, in units and degrees.</summary>
/// <param name="On">A part of the body from which that is seen; none: the world.</param>
public readonly record struct BodyState(Vector2 Position, float Rotation, Vector2 Velocity, float Spin, ColliderNumber? On = null)
{
    internal bool IsSound => float.IsFinite(Position.X + Position.Y + Rotation + Velocity.X + Velocity.Y + Spin);
}
