using nkast.Aether.Physics2D.Dynamics.Joints;
using Rigid = nkast.Aether.Physics2D.Dynamics;
using Tie = nkast.Aether.Physics2D.Dynamics.Joints.Joint;

namespace Brivo.Runtime;

/// <summary>Ties the body of its object to another body, or to the world where there is none. Joined bodies do not collide.</summary>
public abstract class Joint : Component
{
    private Tie? tie;
    private Vector2 heldAt;

    /// <summary>The connected body; can be changed at any time.</summary>
    public Body? Other
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Rejoin();
        }
    }

    /// <summary>Where it holds on this body, in the object's own units.</summary>
    public Vector2 Anchor
    {
        get;
        set
        {
            field = value;
            PlaceAnchors();
        }
    }

    /// <summary>Where it holds on the other body, in that one's own units; none: where <see cref="Anchor"/> is when it is joined.</summary>
    public Vector2? OtherAnchor
    {
        get;
        set
        {
            field = value;
            PlaceAnchors();
        }
    }

    protected Body? Own => Object?.GetAbove<Body>();

    protected float AngleBetween => (Other?.Rotation ?? 0) - (Own?.Rotation ?? 0);

    /// <summary>Whether both anchors belong on one spot.</summary>
    internal virtual bool Pins => true;

    private protected Tie? Tied => tie?.World == null ? null : tie;

    protected internal override void OnEnable() => Rejoin();

    protected internal override void OnDisable() => Part();

    internal override void ScaleChanged() => PlaceAnchors();

    internal void Rejoin()
    {
        Part();
        if (!Running)
            return;
        heldAt = OtherAnchor ?? FirstAnchor();
        if (!Join())
            World.Physics.Await(this);
    }

    /// <summary>Ties the bodies.</summary>
    /// <returns>False while one of them is not in the world yet.</returns>
    internal bool Join()
    {
        if (!Running || tie != null || Other is { Destroyed: true })
            return true;
        if (Own is not { Solid.World: not null } own || Other is { Solid.World: null })
            return false;
        if (own == Other)
            return true;
        tie = Make(own.Solid, Other?.Solid ?? World.Physics.Ground);
        tie.Tag = this;
        World.Physics.Solver.Add(tie);
        PlaceAnchors();
        return true;
    }

    /// <summary>Once joined, and when one of the bodies was put elsewhere, turned or resized by code.</summary>
    internal virtual void PlaceAnchors()
    {
        if (Tied == null || Own is not { } own)
            return;
        var at = OtherAnchor ?? heldAt;
        SetAnchors(own.Object == Object ? Anchor * Object.Scale : SceneObject.Turn(Object.ToWorld(Anchor) - own.Position, -own.Rotation), Other == null ? at : at * Other.Object.Scale);
        if (Pins)
            World.Physics.Mender.Look(Tied);
    }

    private protected abstract Tie Make(Rigid.Body own, Rigid.Body other);

    private protected abstract void SetAnchors(Vector2 own, Vector2 other);

    private protected virtual Vector2 FirstAnchor()
    {
        var point = Object.ToWorld(Anchor);
        return Other == null ? point : Other.Object.ToLocal(point);
    }

    private void Part()
    {
        if (Tied != null)
        {
            World.Physics.Solver.Remove(tie);
            // The solver would let parted bodies pass through each other until they have moved a little.
            foreach (var collider in Own?.Colliders ?? [])
                collider.Meet();
        }
        tie = null;
    }
}

/// <summary>A pin that both bodies turn around.</summary>
public sealed class Hinge : Joint
{
    private float? fixedReference;
    private float reference;

    public bool Limited { get; set => Set(ref field, value); }

    /// <summary>Degrees against the reference pose.</summary>
    public float Min { get; set => Set(ref field, value); }

    /// <summary>Degrees against the reference pose.</summary>
    public float Max { get; set => Set(ref field, value); }

    public bool Motor { get; set => Set(ref field, value); }

    /// <summary>Degrees a second.</summary>
    public float MotorSpeed { get; set => Set(ref field, value); }

    public float MotorTorque { get; set => Set(ref field, value); } = 10000;

    /// <summary>The pose that counts as angle 0: the one when joined or switched on, unless the template fixes it.</summary>
    public float? Reference
    {
        get => fixedReference ?? reference;
        set
        {
            fixedReference = value;
            Apply();
        }
    }

    /// <summary>Rotation of the other body, less its own, less the reference; whole turns never count.</summary>
    public float Angle
    {
        get
        {
            var middle = Limited ? (Min + Max) / 2 : 0;
            return middle + MathF.IEEERemainder(AngleBetween - Reference!.Value - middle, 360);
        }
    }

    private RevoluteJoint? Pin => (RevoluteJoint?)Tied;

    public void Limit(float min, float max) => (Limited, Min, Max) = (true, min, max);

    internal override void PlaceAnchors()
    {
        base.PlaceAnchors();
        Apply();
    }

    private protected override Tie Make(Rigid.Body own, Rigid.Body other)
    {
        reference = AngleBetween;
        return new RevoluteJoint(own, other, Vector2.Zero);
    }

    private protected override void SetAnchors(Vector2 own, Vector2 other)
    {
        Pin!.LocalAnchorA = own;
        Pin.LocalAnchorB = other;
    }

    private void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Apply();
    }

    private void Apply()
    {
        if (Pin is not { } pin)
            return;
        pin.SetLimits(MathHelper.ToRadians(Math.Min(Min, Max)), MathHelper.ToRadians(Math.Max(Min, Max)));
        pin.LimitEnabled = Limited;
        pin.MotorEnabled = Motor;
        pin.MotorSpeed = MathHelper.ToRadians(MotorSpeed);
        pin.MaxMotorTorque = MotorTorque;
        pin.ReferenceAngle = MathHelper.ToRadians(AngleBetween - Angle);
    }
}

/// <summary>Holds two bodies as one.</summary>
public sealed class Weld : Joint
{
    private protected override Tie Make(Rigid.Body own, Rigid.Body other) =>
        new WeldJoint(own, other, Vector2.Zero, Vector2.Zero) { ReferenceAngle = MathHelper.ToRadians(AngleBetween) };

    private protected override void SetAnchors(Vector2 own, Vector2 other)
    {
        var weld = (WeldJoint)Tied!;
        (weld.LocalAnchorA, weld.LocalAnchorB) = (own, other);
    }
}

/// <summary>Keeps two anchors at a distance, or within it. Without an anchor of its own the other body is held at its place.</summary>
public sealed class Rod : Joint
{
    private float firstLength;

    /// <summary>None: the distance when it is joined.</summary>
    public float? Length
    {
        get;
        set
        {
            field = value;
            if (Tied is DistanceJoint rod)
                rod.Length = Span;
            else if (Tied is RopeJoint rope)
                rope.MaxLength = Span;
        }
    }

    /// <summary>True lets the anchors come closer, like a rope.</summary>
    public bool Slack
    {
        get;
        set
        {
            field = value;
            Rejoin();
        }
    }

    internal override bool Pins => false;

    private float Span => Math.Max(Length ?? firstLength, 0.01f);

    private protected override Vector2 FirstAnchor() => Vector2.Zero;

    private protected override Tie Make(Rigid.Body own, Rigid.Body other)
    {
        var at = OtherAnchor ?? Vector2.Zero;
        firstLength = Vector2.Distance(Object.ToWorld(Anchor), Other?.Object.ToWorld(at) ?? at);
        return Slack ? new RopeJoint(own, other, Vector2.Zero, Vector2.Zero) { MaxLength = Span } : new DistanceJoint(own, other, Vector2.Zero, Vector2.Zero) { Length = Span };
    }

    private protected override void SetAnchors(Vector2 own, Vector2 other)
    {
        Put(own, other);
        // The solver finds no direction between two anchors on one spot, and loses both bodies.
        if (Tied!.WorldAnchorA == Tied.WorldAnchorB)
            Put(own + new Vector2(0, 0.001f), other);
    }

    private void Put(Vector2 own, Vector2 other)
    {
        if (Tied is DistanceJoint rod)
            (rod.LocalAnchorA, rod.LocalAnchorB) = (own, other);
        else if (Tied is RopeJoint rope)
            (rope.LocalAnchorA, rope.LocalAnchorB) = (own, other);
    }
}
