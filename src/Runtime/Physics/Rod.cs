using nkast.Aether.Physics2D.Dynamics.Joints;
using Rigid = nkast.Aether.Physics2D.Dynamics;
using Tie = nkast.Aether.Physics2D.Dynamics.Joints.Joint;

namespace Brivo.Runtime;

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
        return Slack
            ? new RopeJoint(own, other, Vector2.Zero, Vector2.Zero) { MaxLength = Span }
            : new DistanceJoint(own, other, Vector2.Zero, Vector2.Zero) { Length = Span };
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
