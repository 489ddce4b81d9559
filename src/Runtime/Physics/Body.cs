namespace Brivo.Runtime;

public enum BodyKind
{
    Dynamic,
    Kinematic,
    Static,
}

/// <summary>Makes its object a rigid body; the colliders on it and on the objects below without a body of their own are its shape.</summary>
public sealed partial class Body : Component
{
    private readonly List<(object Cause, Holds What)> holds = [];

    public BodyKind Kind
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            if (physics != null)
                ApplyKind();
        }
    }

    /// <summary>False takes the body out of the simulation; its object then follows its parent again.</summary>
    public bool Simulated
    {
        get;
        set
        {
            field = value;
            ApplySimulated();
        }
    } = true;

    /// <summary>Its own figure: colliders that change never change it.</summary>
    public float Mass
    {
        get;
        set
        {
            field = Math.Max(value, 0.0001f);
            massIsStale = true;
        }
    } = 1;

    /// <summary>Factor of the world's gravity.</summary>
    public float Gravity { get; set; } = 1;

    public float Drag { get; set; }

    public float AngularDrag { get; set; } = 0.05f;

    /// <summary>Collide along the way even when fast, also with other moving bodies.</summary>
    public bool Continuous
    {
        get;
        set
        {
            field = value;
            solid.IsBullet = value || Kind == BodyKind.Kinematic;
        }
    }

    /// <summary>A kinematic body that also reports contacts with static and other kinematic ones.</summary>
    public bool ReportsAll
    {
        get;
        set
        {
            field = value;
            RefilterColliders();
        }
    }

    /// <summary>Set: placed there at once.</summary>
    public Vector2 Position
    {
        get => Object.Position;
        set => Object.Position = value;
    }

    /// <summary>Degrees, unwrapped. Set: turned there at once.</summary>
    public float Rotation
    {
        get => Object.Rotation;
        set => Object.Rotation = value;
    }

    public Vector2 Velocity
    {
        get => solid.LinearVelocity;
        set => solid.LinearVelocity = value;
    }

    /// <summary>Degrees a second.</summary>
    public float AngularVelocity
    {
        get => MathHelper.ToDegrees(solid.AngularVelocity);
        set => solid.AngularVelocity = MathHelper.ToRadians(value);
    }

    /// <summary>The centre of mass in the world.</summary>
    public Vector2 Centre
    {
        get
        {
            Refresh();
            return solid.WorldCenter;
        }
    }

    /// <summary>Nobody holds what lives elsewhere.</summary>
    public Holds Held
    {
        get => Object is { Elsewhere: true } ? Holds.None : field;
        private set;
    }

    /// <summary>Travels to a place within the next step, colliding on the way; afterwards it has its old velocity back.</summary>
    public void MoveTo(Vector2 position) => (moves, place) = (true, position);

    /// <summary>Travels so much farther within the next step than it would anyway.</summary>
    public void MoveBy(Vector2 way) => MoveTo((moves ? place : Position) + way);

    /// <summary>Turns to an angle within the next step, the short way.</summary>
    /// <param name="most">Degrees after which it stops on the way.</param>
    public void TurnTo(float degrees, float most = 180)
    {
        var way = MathF.IEEERemainder(degrees - Rotation, 360);
        (turns, heading) = (true, MathHelper.ToRadians(Rotation + Math.Clamp(way, -most, most)));
    }

    /// <summary>A continuous force for one physics step.</summary>
    public void Push(Vector2 force) => pushed += force;

    /// <summary>Gives it exactly this velocity, whatever has pushed it in this step.</summary>
    public void Throw(Vector2 velocity) => (Velocity, pushed) = (velocity, Vector2.Zero);

    /// <summary>A continuous force along the body's own axes.</summary>
    public void PushOwn(Vector2 force) => Push(SceneObject.Turn(force, Rotation));

    /// <summary>An impulse: changes the velocity at once.</summary>
    public void Kick(Vector2 impulse)
    {
        if (Kind == BodyKind.Dynamic)
            Velocity += impulse / Mass;
    }

    /// <summary>An impulse along the body's own axes.</summary>
    public void KickOwn(Vector2 impulse) => Kick(SceneObject.Turn(impulse, Rotation));

    /// <summary>A torque for one physics step.</summary>
    public void Twist(float torque) => twisted += torque;

    /// <summary>An impulse of torque.</summary>
    public void TwistKick(float torque)
    {
        Refresh();
        if (Kind == BodyKind.Dynamic)
            solid.AngularVelocity += torque / Inertia;
    }

    /// <summary>Holds the position or the rotation for a cause; every cause lifts only its own hold.</summary>
    public void Hold(object cause, Holds what)
    {
        Drop(cause);
        if (what != Holds.None)
            holds.Add((cause, what));
        SumHolds();
    }

    /// <summary>Lifts the hold of one cause.</summary>
    public void LetGo(object cause)
    {
        Drop(cause);
        SumHolds();
    }

    /// <summary>Whatever it touches now begins anew.</summary>
    public void MeetAnew()
    {
        foreach (var collider in Colliders)
            collider.MeetAnew();
    }

    private void Drop(object cause)
    {
        for (var i = holds.Count - 1; i >= 0; i--)
            if (holds[i].Cause == cause)
                holds.RemoveAt(i);
    }

    private void SumHolds()
    {
        var sum = Holds.None;
        foreach (var hold in holds)
            sum |= hold.What;
        massIsStale |= sum != Held;
        Held = sum;
    }
}

[Flags]
public enum Holds
{
    None = 0,
    X = 1,
    Y = 2,
    Rotation = 4,
    Position = X | Y,
    All = Position | Rotation,
}
