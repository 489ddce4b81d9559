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

    internal override void ParentChanged()
    {
        if (Tied != null && Tied.BodyA != Own?.Solid)
            Rejoin();
    }

    internal void Rejoin()
    {
        Part();
        if (!Running)
            return;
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
        // Only whoever carries the joint yields to what is led: two who yield to each other from afar would tear each other about.
        if (own == Other || own.Object.Elsewhere)
            return true;
        if (Other is { Object.Elsewhere: true })
            own.Seat = Other;
        heldAt = OtherAnchor ?? FirstAnchor();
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
        SetAnchors(
            own.Object == Object ? Anchor * Object.Scale : SceneObject.Turn(Object.ToWorld(Anchor) - own.Position, -own.Rotation),
            Other == null ? at : at * Other.Object.Scale
        );
        if (Pins)
            World.Physics.JointMender.Look(Tied);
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
            if (Own is { } own && own.Seat == Other)
                own.Seat = null;
            // The solver would let parted bodies pass through each other until they have moved a little.
            foreach (var collider in Own?.Colliders ?? [])
                collider.Refilter();
        }
        tie = null;
    }
}
