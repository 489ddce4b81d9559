using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using Rigid = nkast.Aether.Physics2D.Dynamics;

namespace Brivo.Runtime;

/// <summary>Asks the solver what lies where, without leaving garbage behind.</summary>
internal sealed class Queries
{
    private readonly Rigid.World solver;
    private readonly Rigid.QueryReportFixtureDelegate atPoint;
    private readonly Rigid.QueryReportFixtureDelegate inShape;
    private readonly Rigid.RayCastReportFixtureDelegate onRay;
    private int mask;
    private bool triggers;
    private Vector2 point;
    private Collider? first;
    private RayHit hit;
    private Shape shape = null!;
    private Transform place;
    private List<Collider> found = null!;

    public Queries(Rigid.World solver)
    {
        this.solver = solver;
        atPoint = AtPoint;
        inShape = InShape;
        onRay = OnRay;
    }

    public Collider? Point(Vector2 at, int layers, bool withTriggers)
    {
        (mask, triggers, point, first) = (layers, withTriggers, at, null);
        var box = new AABB(at, at);
        solver.QueryAABB(atPoint, ref box);
        return first;
    }

    public RayHit? Ray(Vector2 from, Vector2 direction, float distance, int layers, bool withTriggers)
    {
        if (Point(from, layers, withTriggers) is { } inside)
            return new RayHit(inside, from, direction == Vector2.Zero ? Vector2.Zero : -Vector2.Normalize(direction), 0);
        if (direction == Vector2.Zero || !(distance > 0))
            return null;
        hit = default;
        solver.RayCast(onRay, from, from + Vector2.Normalize(direction) * distance);
        return hit.Collider == null ? null : hit with { Distance = hit.Distance * distance };
    }

    /// <summary>Adds every collider that overlaps a shape, in the order of their creation.</summary>
    public void Overlap(Shape area, Transform at, List<Collider> into, int layers, bool withTriggers)
    {
        (shape, place, found, mask, triggers) = (area, at, into, layers, withTriggers);
        area.ComputeAABB(out var box, ref at, 0);
        solver.QueryAABB(inShape, ref box);
        into.Sort(static (one, other) => one.Serial.CompareTo(other.Serial));
    }

    private bool Counts(Collider collider) => (mask & (1 << collider.Object.Layer)) != 0 && (triggers || !collider.IsTrigger);

    private bool AtPoint(Rigid.Fixture fixture)
    {
        var collider = (Collider)fixture.Tag;
        if (Counts(collider) && (first == null || collider.Serial < first.Serial) && fixture.TestPoint(ref point))
            first = collider;
        return true;
    }

    private float OnRay(Rigid.Fixture fixture, Vector2 at, Vector2 normal, float fraction)
    {
        var collider = (Collider)fixture.Tag;
        if (!Counts(collider))
            return -1;
        if (hit.Collider == null || fraction < hit.Distance || (fraction == hit.Distance && collider.Serial < hit.Collider.Serial))
            hit = new RayHit(collider, at, normal, fraction);
        return fraction;
    }

    private bool InShape(Rigid.Fixture fixture)
    {
        var collider = (Collider)fixture.Tag;
        var transform = fixture.Body.GetTransform();
        if (Counts(collider) && !found.Contains(collider) && Collision.TestOverlap(shape, 0, fixture.Shape, 0, ref place, ref transform))
            found.Add(collider);
        return true;
    }
}
