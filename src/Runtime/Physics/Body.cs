using Rigid = nkast.Aether.Physics2D.Dynamics;

namespace Brivo.Runtime;

public enum BodyKind { Dynamic, Kinematic, Static }

/// <summary>Makes its object a rigid body; the colliders on it and on the objects below without a body of their own are its shape.</summary>
public sealed class Body : Component
{
    private readonly List<(object Cause, Holds What)> holds = [];
    private Physics? physics;
    private Vector2 startVelocity;
    private float startSpin;
    private Vector2 force;
    private float torque;
    private Vector2 place;
    private float heading;
    private bool moves;
    private bool turns;
    private Vector2 keptVelocity;
    private float keptSpin;
    private Vector2 heldAt;
    private bool massIsStale;

    public BodyKind Kind
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            if (physics == null)
                return;
            Object.SetDriven(InSimulation && value == BodyKind.Dynamic);
            Solid.BodyType = value == BodyKind.Static ? Rigid.BodyType.Static : Rigid.BodyType.Dynamic;
            Solid.IsBullet = Continuous || value == BodyKind.Kinematic;
            massIsStale = true;
            foreach (var collider in Colliders)
                collider.Meet();
        }
    }

    /// <summary>False takes the body out of the simulation; its object then follows its parent again.</summary>
    public bool Simulated
    {
        get;
        set
        {
            field = value;
            Apply();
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

    /// <summary>Collide along the way even when fast.</summary>
    public bool Continuous
    {
        get;
        set
        {
            field = value;
            if (physics != null)
                Solid.IsBullet = value || Kind == BodyKind.Kinematic;
        }
    }

    /// <summary>A kinematic body that also reports contacts with static and other kinematic ones.</summary>
    public bool ReportsAll
    {
        get;
        set
        {
            field = value;
            foreach (var collider in Colliders)
                collider.Meet();
        }
    }

    /// <summary>Set: placed there at once.</summary>
    public Vector2 Position { get => Object.Position; set => Object.Position = value; }

    /// <summary>Degrees, unwrapped. Set: turned there at once.</summary>
    public float Rotation { get => Object.Rotation; set => Object.Rotation = value; }

    public Vector2 Velocity
    {
        get => physics == null ? startVelocity : Solid.LinearVelocity;
        set
        {
            if (physics == null)
                startVelocity = value;
            else
                Solid.LinearVelocity = value;
        }
    }

    /// <summary>Degrees a second.</summary>
    public float AngularVelocity
    {
        get => MathHelper.ToDegrees(physics == null ? startSpin : Solid.AngularVelocity);
        set
        {
            if (physics == null)
                startSpin = MathHelper.ToRadians(value);
            else
                Solid.AngularVelocity = MathHelper.ToRadians(value);
        }
    }

    /// <summary>The centre of mass in the world.</summary>
    public Vector2 Centre
    {
        get
        {
            Refresh();
            return Solid.WorldCenter;
        }
    }

    public Holds Held { get; private set; }

    internal Rigid.Body Solid { get; } = new() { SleepingAllowed = false, IgnoreGravity = true };

    internal List<Collider> Colliders { get; } = [];

    internal bool InSimulation => Running && Simulated && physics != null;

    /// <summary>Travels to a place within the next step, colliding on the way; afterwards it has its old velocity back.</summary>
    public void MoveTo(Vector2 position) => (moves, place) = (true, position);

    /// <summary>Turns to an angle within the next step, the short way.</summary>
    public void TurnTo(float degrees) => (turns, heading) = (true, degrees);

    /// <summary>A continuous force for one physics step.</summary>
    public void Push(Vector2 value) => force += value;

    public void PushAt(Vector2 value, Vector2 point)
    {
        force += value;
        torque += Cross(point - Centre, value);
    }

    /// <summary>A continuous force along the body's own axes.</summary>
    public void PushOwn(Vector2 value) => Push(SceneObject.Turn(value, Rotation));

    /// <summary>An impulse: changes the velocity at once.</summary>
    public void Kick(Vector2 impulse)
    {
        if (Kind == BodyKind.Dynamic)
            Velocity += impulse / Mass;
    }

    public void KickAt(Vector2 impulse, Vector2 point)
    {
        Kick(impulse);
        TwistKick(Cross(point - Centre, impulse));
    }

    /// <summary>An impulse along the body's own axes.</summary>
    public void KickOwn(Vector2 impulse) => Kick(SceneObject.Turn(impulse, Rotation));

    /// <summary>A torque for one physics step.</summary>
    public void Twist(float value) => torque += value;

    /// <summary>An impulse of torque.</summary>
    public void TwistKick(float value)
    {
        Refresh();
        if (Kind == BodyKind.Dynamic)
            Solid.AngularVelocity += value / Inertia;
    }

    /// <summary>Holds the position or the rotation for a cause; every cause lifts only its own hold.</summary>
    public void Hold(object cause, Holds what)
    {
        holds.RemoveAll(hold => hold.Cause == cause);
        if (what != Holds.None)
            holds.Add((cause, what));
        ApplyHolds();
    }

    /// <summary>Lifts the hold of one cause.</summary>
    public void Release(object cause) => Hold(cause, Holds.None);

    /// <summary>Lifts every hold.</summary>
    public void ReleaseAll()
    {
        holds.Clear();
        ApplyHolds();
    }

    /// <summary>The velocity of the point of the body that is at a place in the world.</summary>
    public Vector2 VelocityAt(Vector2 point)
    {
        var (arm, spin) = (point - Centre, Solid.AngularVelocity);
        return Solid.LinearVelocity + new Vector2(-arm.Y, arm.X) * spin;
    }

    protected internal override void OnCreate()
    {
        physics = World.Physics;
        Solid.Tag = this;
        Solid.BodyType = Kind == BodyKind.Static ? Rigid.BodyType.Static : Rigid.BodyType.Dynamic;
        Solid.IsBullet = Continuous || Kind == BodyKind.Kinematic;
        Solid.Enabled = false;
        physics.Add(this);
        Solid.LinearVelocity = startVelocity;
        Solid.AngularVelocity = startSpin;
        Physics.ColliderOwnersChanged(Object);
    }

    protected internal override void OnEnable() => Apply();

    protected internal override void OnDisable() => Apply();

    protected internal override void OnDestroy()
    {
        physics!.Remove(this);
        foreach (var collider in Colliders)
            collider.BodyGone();
    }

    internal override void PlaceChanged() => Place();

    internal override void ScaleChanged()
    {
        Place();
        TellJoints();
    }

    internal void ShapeChanged() => massIsStale = true;

    /// <summary>Once before the solver: what acts on the body during the whole step.</summary>
    /// <returns>Whether it needs guidance in each part of the step.</returns>
    internal bool BeginStep(Vector2 gravity, float step)
    {
        if (massIsStale)
            Weigh();
        if (Kind == BodyKind.Kinematic)
            Place();
        if (Held != Holds.None)
            Still();
        moves &= (Held & Holds.Position) != Holds.Position;
        turns &= (Held & Holds.Rotation) == 0;
        var free = Kind == BodyKind.Dynamic;
        Solid.LinearDamping = moves || !free ? 0 : Damping(Drag, step);
        Solid.AngularDamping = turns || !free ? 0 : Damping(AngularDrag, step);
        if (moves)
            keptVelocity = Solid.LinearVelocity + (free ? force * (step / Mass) : Vector2.Zero);
        else if (free)
            Solid.ApplyForce(force + gravity * (Mass * Gravity), Solid.WorldCenter);
        if (turns)
            keptSpin = Solid.AngularVelocity + (free ? torque * (step / Inertia) : 0);
        else if (free && torque != 0)
            Solid.ApplyTorque(torque);
        force = default;
        torque = 0;
        if (moves && Vector2.DistanceSquared(place, Solid.Position) > Physics.Reach * Physics.Reach)
            Put(place, Solid.Rotation);
        if (turns)
            heading = Solid.Rotation + MathHelper.WrapAngle(MathHelper.ToRadians(heading) - Solid.Rotation);
        heldAt = Solid.Position;
        return moves || turns || HeldOnOneAxis;
    }

    /// <summary>Before each part of the step: the velocity that brings a moved body to its place in the seconds that are left.</summary>
    internal void Aim(float left)
    {
        if (turns)
            Solid.AngularVelocity = (heading - Solid.Rotation) / left;
        if (!moves)
            return;
        var angle = Solid.Rotation + Solid.AngularVelocity * left;
        var centre = place + SceneObject.Turn(Solid.LocalCenter, MathHelper.ToDegrees(angle));
        Solid.LinearVelocity = (centre - Solid.WorldCenter) / left;
    }

    /// <summary>After each part of the step: the solver knows no bodies that are heavy in one direction only.</summary>
    internal void KeepOnAxis()
    {
        if (!HeldOnOneAxis)
            return;
        var position = (Held & Holds.X) != 0 ? new Vector2(heldAt.X, Solid.Position.Y) : new Vector2(Solid.Position.X, heldAt.Y);
        Solid.SetTransformIgnoreContacts(ref position, Solid.Rotation);
        Still();
    }

    internal void EndStep()
    {
        if (moves)
            Solid.LinearVelocity = keptVelocity;
        if (turns)
            Solid.AngularVelocity = keptSpin;
        moves = turns = false;
        if (Kind != BodyKind.Static)
            Object.Follow(Solid.Position, MathHelper.ToDegrees(Solid.Rotation));
    }

    private bool HeldOnOneAxis => (Held & Holds.Position) is Holds.X or Holds.Y;

    private float Inertia { get; set; } = 1;

    /// <summary>The solver takes off a straight share of the velocity; this share is one that never stops a body dead.</summary>
    private static float Damping(float drag, float step) => drag / (1 + drag * step / Physics.Parts);

    private static float Cross(Vector2 one, Vector2 other) => one.X * other.Y - one.Y * other.X;

    private void Refresh()
    {
        physics?.Refresh();
        if (massIsStale)
            Weigh();
    }

    private void Apply()
    {
        if (physics == null || Solid.Enabled == InSimulation)
            return;
        if (InSimulation)
        {
            Object.SetDriven(Kind == BodyKind.Dynamic);
            Solid.Enabled = true;
            Place();
        }
        else
        {
            Solid.Enabled = false;
            Object.SetDriven(false);
            Solid.LinearVelocity = default;
            Solid.AngularVelocity = 0;
            moves = turns = false;
            force = default;
            torque = 0;
        }
    }

    private void Place()
    {
        if (physics == null)
            return;
        var position = Object.Position;
        var rotation = MathHelper.ToRadians(Object.Rotation);
        var turned = Math.Abs(rotation - Solid.Rotation) > 1e-5f;
        if (!turned && Vector2.DistanceSquared(position, Solid.Position) < 1e-10f)
            return;
        Put(position, turned ? rotation : Solid.Rotation);
    }

    private void Put(Vector2 position, float rotation)
    {
        Solid.SetTransformIgnoreContacts(ref position, rotation);
        TellJoints();
    }

    private void TellJoints()
    {
        for (var edge = Solid.JointList; edge != null; edge = edge.Next)
            ((Joint)edge.Joint.Tag).PlaceAnchors();
    }

    private void ApplyHolds()
    {
        var all = Holds.None;
        foreach (var hold in holds)
            all |= hold.What;
        if (all == Held)
            return;
        Held = all;
        massIsStale = true;
    }

    private void Still()
    {
        var velocity = Solid.LinearVelocity;
        if ((Held & Holds.X) != 0)
            velocity.X = 0;
        if ((Held & Holds.Y) != 0)
            velocity.Y = 0;
        Solid.LinearVelocity = velocity;
        if ((Held & Holds.Rotation) != 0)
            Solid.AngularVelocity = 0;
    }

    /// <summary>Spreads the mass evenly over the solid colliders, so that the inertia fits the shape.</summary>
    private void Weigh()
    {
        massIsStale = false;
        if (Kind == BodyKind.Static)
            return;
        var (area, moment, inertia) = (0f, Vector2.Zero, 0f);
        foreach (var collider in Colliders)
            if (!collider.IsTrigger)
                collider.Weigh(ref area, ref moment, ref inertia);
        var centre = Solid.LocalCenter;
        if (area > 0)
        {
            centre = moment / area;
            Inertia = Mass * (inertia / area - centre.LengthSquared());
        }
        var velocity = Solid.LinearVelocity;
        Solid.Mass = Mass;
        Solid.LocalCenter = centre;
        Solid.LinearVelocity = velocity;
        Solid.Inertia = Kind == BodyKind.Kinematic || (Held & Holds.Rotation) != 0 ? float.PositiveInfinity : Inertia + Mass * centre.LengthSquared();
        if (Kind == BodyKind.Kinematic || (Held & Holds.Position) == Holds.Position)
            Solid.Mass = float.PositiveInfinity;
    }
}

[Flags]
public enum Holds { None = 0, X = 1, Y = 2, Rotation = 4, Position = X | Y, All = Position | Rotation }
