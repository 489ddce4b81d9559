using Rigid = nkast.Aether.Physics2D.Dynamics;

namespace Brivo.Runtime;

/// <summary>How a body goes through the solver.</summary>
/// <remarks>
/// A kinematic body is a dynamic one of endless mass there, and so is a held one:
/// the solver's own kinematic bodies don't notice each other.
/// </remarks>
public sealed partial class Body
{
    private readonly Rigid.Body solid = new()
    {
        BodyType = Rigid.BodyType.Dynamic,
        SleepingAllowed = false,
        IgnoreGravity = true,
        Enabled = false,
    };
    private Physics? physics;
    private bool massIsStale = true;

    private Vector2 massCentre;
    private float inertiaPerMass = 1 / 6f;

    // What the next step does to it.
    private Vector2 pushed;
    private float twisted;
    private Vector2 place;
    private float heading;
    private bool moves;
    private bool turns;

    private Vector2 keptVelocity;
    private float keptSpin;
    private Vector2 heldAt;

    internal Rigid.Body Solid => solid;

    internal List<Collider> Colliders { get; } = [];

    internal bool InSimulation => solid.Enabled;

    private float Inertia => Mass * inertiaPerMass;

    /// <summary>One sum that is no number as soon as any part of it is none.</summary>
    private bool IsSound =>
        float.IsFinite(
            solid.LinearVelocity.X
                + solid.LinearVelocity.Y
                + solid.AngularVelocity
                + pushed.X
                + pushed.Y
                + twisted
                + (moves ? place.X + place.Y : 0)
                + (turns ? heading : 0)
        );

    private bool HeldOnOneAxis => (Held & Holds.Position) is Holds.X or Holds.Y;

    protected internal override void OnCreate()
    {
        physics = World.Physics;
        solid.Tag = this;
        physics.Add(this);
        ApplyKind();
        Physics.ColliderOwnersChanged(Object);
    }

    protected internal override void OnEnable() => ApplySimulated();

    protected internal override void OnDisable() => ApplySimulated();

    protected internal override void OnDestroy()
    {
        physics!.Remove(this);
        foreach (var collider in Colliders)
            collider.BodyGone();
    }

    internal override void PlaceChanged()
    {
        // Nobody here puts it anywhere while it is in play.
        if (InSimulation && Object.Elsewhere)
            Object.Put(solid.Position, MathHelper.ToDegrees(solid.Rotation));
        else
            FollowObject();
    }

    internal override void ScaleChanged()
    {
        FollowObject();
        TellJoints();
    }

    internal void ShapeChanged() => massIsStale = true;

    /// <summary>Once before the solver: what acts on the body during the whole step.</summary>
    /// <returns>Whether it needs guidance in each part of the step.</returns>
    internal bool BeginStep(Vector2 gravity, float step)
    {
        if (massIsStale)
            Weigh();
        if (Object.Elsewhere)
            Obey();
        if (!IsSound)
        {
            World.Log.Error($"{this} was moved by what is no number; it rests instead.");
            Calm();
        }
        var free = Kind == BodyKind.Dynamic;
        if (!free && !Object.Elsewhere)
            FollowObject();
        if (Held != Holds.None)
            StopWhereHeld();
        moves &= (Held & Holds.Position) != Holds.Position;
        turns &= (Held & Holds.Rotation) == 0;
        // What is not free turns around its own place, wherever its mass lies.
        if (turns && !moves && !free)
            (moves, place) = (true, solid.Position + solid.LinearVelocity * step);
        solid.LinearDamping = moves || !free ? 0 : Damping(Drag, step);
        solid.AngularDamping = turns || !free ? 0 : Damping(AngularDrag, step);
        if (moves)
            keptVelocity = solid.LinearVelocity + (free ? pushed * (step / Mass) : Vector2.Zero);
        else if (free)
            solid.ApplyForce(pushed + gravity * (Mass * Gravity), solid.WorldCenter);
        if (turns)
            keptSpin = solid.AngularVelocity + (free ? twisted * (step / Inertia) : 0);
        else if (free && twisted != 0)
            solid.ApplyTorque(twisted);
        pushed = default;
        twisted = 0;
        if (moves && Vector2.DistanceSquared(place, solid.Position) > Physics.Reach * Physics.Reach)
        {
            Put(place, solid.Rotation);
            // What isn't free has no speed afterwards that would tell of it.
            Object.Put(place, MathHelper.ToDegrees(solid.Rotation));
        }
        if (turns)
            heading = solid.Rotation + MathHelper.WrapAngle(heading - solid.Rotation);
        heldAt = solid.Position;
        return moves || turns || HeldOnOneAxis;
    }

    /// <summary>Before each part of the step: the velocity that brings a moved body to its place in the seconds that are left.</summary>
    internal void Aim(float left)
    {
        if (turns)
            solid.AngularVelocity = (heading - solid.Rotation) / left;
        if (!moves)
            return;
        var angle = solid.Rotation + solid.AngularVelocity * left;
        var centre = place + SceneObject.Turn(solid.LocalCenter, MathHelper.ToDegrees(angle));
        solid.LinearVelocity = (centre - solid.WorldCenter) / left;
        if (Object.Elsewhere)
            Restrain();
    }

    /// <summary>After each part of the step: the solver knows no bodies that are heavy in one direction only.</summary>
    internal void KeepOnAxis()
    {
        if (!HeldOnOneAxis)
            return;
        var position = (Held & Holds.X) != 0 ? new Vector2(heldAt.X, solid.Position.Y) : new Vector2(solid.Position.X, heldAt.Y);
        solid.SetTransformIgnoreContacts(ref position, solid.Rotation);
        StopWhereHeld();
    }

    internal void EndStep()
    {
        if (Object.Elsewhere)
            Arrive();
        // One that rests hangs on its parent, which may have moved meanwhile.
        if (Kind == BodyKind.Dynamic || Object.Elsewhere || solid.LinearVelocity != Vector2.Zero || solid.AngularVelocity != 0)
            Object.Put(solid.Position, MathHelper.ToDegrees(solid.Rotation));
        driven = moves ? solid.LinearVelocity : null;
        if (moves)
            solid.LinearVelocity = keptVelocity;
        if (turns)
            solid.AngularVelocity = keptSpin;
        moves = turns = false;
    }

    /// <summary>The solver takes off a straight share of the velocity; this one never stops a body dead.</summary>
    private static float Damping(float drag, float step) => drag / (1 + drag * step / Physics.Parts);

    private void Refresh()
    {
        physics?.Refresh();
        if (massIsStale)
            Weigh();
    }

    private void ApplyKind()
    {
        solid.BodyType = Kind == BodyKind.Static ? Rigid.BodyType.Static : Rigid.BodyType.Dynamic;
        solid.IsBullet = Continuous || Kind == BodyKind.Kinematic;
        Object.SetDriven(InSimulation && Kind == BodyKind.Dynamic);
        massIsStale = true;
        RefilterColliders();
    }

    private void ApplySimulated()
    {
        var now = Running && Simulated;
        if (physics == null || solid.Enabled == now)
            return;
        solid.Enabled = now;
        Object.SetDriven(now && Kind == BodyKind.Dynamic);
        if (now)
        {
            FollowObject();
            // Whatever struck it as it left play.
            (pushed, twisted) = (default, 0);
        }
        else
            Calm();
    }

    private void RefilterColliders()
    {
        foreach (var collider in Colliders)
            collider.Refilter();
    }

    /// <summary>Where code has put the object, or the object's parent has taken it.</summary>
    private void FollowObject()
    {
        if (physics == null)
            return;
        var (position, rotation) = (Object.Position, MathHelper.ToRadians(Object.Rotation));
        var turned = Math.Abs(rotation - solid.Rotation) > 1e-5f;
        if (turned || Vector2.DistanceSquared(position, solid.Position) is > 1e-10f and < float.PositiveInfinity)
            Put(position, turned ? rotation : solid.Rotation);
    }

    private void Put(Vector2 position, float rotation)
    {
        solid.SetTransformIgnoreContacts(ref position, rotation);
        TellJoints();
    }

    private void TellJoints()
    {
        for (var edge = solid.JointList; edge != null; edge = edge.Next)
            ((Joint)edge.Joint.Tag).PlaceAnchors();
    }

    private void StopWhereHeld()
    {
        var velocity = solid.LinearVelocity;
        if ((Held & Holds.X) != 0)
            velocity.X = 0;
        if ((Held & Holds.Y) != 0)
            velocity.Y = 0;
        solid.LinearVelocity = velocity;
        if ((Held & Holds.Rotation) != 0)
            solid.AngularVelocity = 0;
    }

    private void Calm()
    {
        solid.LinearVelocity = pushed = default;
        solid.AngularVelocity = twisted = 0;
        moves = turns = false;
    }

    /// <summary>Spreads the mass evenly over the solid colliders, so that the inertia fits the shape.</summary>
    private void Weigh()
    {
        massIsStale = false;
        if (Kind == BodyKind.Static)
            return;
        var (area, moment, sum) = (0f, Vector2.Zero, 0f);
        foreach (var collider in Colliders)
            if (!collider.IsTrigger)
                collider.Weigh(ref area, ref moment, ref sum);
        // Without any it turns as it did before.
        if (area > 0)
        {
            massCentre = moment / area;
            inertiaPerMass = sum / area - massCentre.LengthSquared();
        }
        var velocity = solid.LinearVelocity;
        solid.Mass = Mass * heft;
        solid.LocalCenter = massCentre;
        solid.LinearVelocity = velocity;
        var fixedHere = Kind == BodyKind.Kinematic ? Holds.All : Held;
        solid.Inertia = (fixedHere & Holds.Rotation) != 0 ? float.PositiveInfinity : (Inertia + Mass * massCentre.LengthSquared()) * heft;
        if ((fixedHere & Holds.Position) == Holds.Position)
            solid.Mass = float.PositiveInfinity;
    }
}
