using Rigid = nkast.Aether.Physics2D.Dynamics;
using Tie = nkast.Aether.Physics2D.Dynamics.Joints.Joint;

namespace Brivo.Runtime;

/// <summary>
/// Brings joined bodies back together that code has put, sized or joined far apart.
/// The solver would do it by swinging them around their anchors, which flings limbs about.
/// </summary>
internal sealed class JointMender
{
    private const float Bearable = 0.2f;

    private readonly List<Tie> strained = [];
    private readonly List<Rigid.Body> own = [];
    private readonly List<Rigid.Body> other = [];
    private readonly List<(Rigid.Body Member, float Lowest)> whole = [];

    public void Look(Tie tie)
    {
        if (!strained.Contains(tie))
            strained.Add(tie);
    }

    public void Mend()
    {
        foreach (var tie in strained)
            if (IsTorn(tie) && !own.Contains(tie.BodyA))
            {
                Gather(own, tie.BodyA, null);
                whole.Add((tie.BodyA, Lowest(own)));
            }
        foreach (var tie in strained)
            if (IsTorn(tie))
                Close(tie);
        // What grew may not be pressed into the ground by it: it grows upwards from where it stood.
        foreach (var (member, lowest) in whole)
            if (!float.IsInfinity(Gather(own, member, null)))
                Shift(own, new Vector2(0, Math.Max(0, lowest - Lowest(own))));
        strained.Clear();
        whole.Clear();
        own.Clear();
        other.Clear();
    }

    private static bool IsTorn(Tie tie) =>
        tie.World != null
        && tie.BodyA.Enabled
        && tie.BodyB.Enabled
        && Vector2.DistanceSquared(tie.WorldAnchorA, tie.WorldAnchorB) > Bearable * Bearable;

    /// <summary>Shifts all that hangs on either end, the lighter side further; what is held or stands still stays.</summary>
    private void Close(Tie tie)
    {
        var gap = tie.WorldAnchorB - tie.WorldAnchorA;
        var (ownMass, otherMass) = (Gather(own, tie.BodyA, tie), Gather(other, tie.BodyB, tie));
        // Ends that are also tied together elsewhere can't be shifted apart from each other.
        if (own.Contains(tie.BodyB) || (float.IsInfinity(ownMass) && float.IsInfinity(otherMass)))
            return;
        var share =
            float.IsInfinity(ownMass) ? 0
            : float.IsInfinity(otherMass) ? 1
            : otherMass / (ownMass + otherMass);
        Shift(own, gap * share);
        Shift(other, gap * (share - 1));
    }

    private static float Lowest(List<Rigid.Body> bodies)
    {
        var lowest = float.MaxValue;
        foreach (var body in bodies)
        foreach (var fixture in body.FixtureList)
        {
            if (fixture.IsSensor)
                continue;
            var transform = body.GetTransform();
            fixture.Shape.ComputeAABB(out var box, ref transform, 0);
            lowest = Math.Min(lowest, box.LowerBound.Y);
        }
        return lowest;
    }

    private static float Gather(List<Rigid.Body> side, Rigid.Body first, Tie? except)
    {
        var mass = 0f;
        side.Clear();
        side.Add(first);
        for (var i = 0; i < side.Count; i++)
        {
            if (side[i].BodyType == Rigid.BodyType.Static)
            {
                mass = float.PositiveInfinity;
                continue;
            }
            mass += side[i].Mass;
            for (var edge = side[i].JointList; edge != null; edge = edge.Next)
                if (edge.Joint != except && ((Joint)edge.Joint.Tag).Pins && edge.Other.Enabled && !side.Contains(edge.Other))
                    side.Add(edge.Other);
        }
        return mass;
    }

    private static void Shift(List<Rigid.Body> side, Vector2 offset)
    {
        if (offset == Vector2.Zero)
            return;
        foreach (var body in side)
        {
            var position = body.Position + offset;
            body.SetTransformIgnoreContacts(ref position, body.Rotation);
        }
    }
}
