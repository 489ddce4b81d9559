using nkast.Aether.Physics2D.Collision;
using nkast.Aether.Physics2D.Collision.Shapes;
using Rigid = nkast.Aether.Physics2D.Dynamics;

namespace Brivo.Runtime;

/// <summary>Spares the solver most of its search for the moments when bodies meet on their way.</summary>
/// <remarks>
/// After each impact the solver searches anew among all pairs of shapes of the two bodies, and a body of many pieces has hundreds.
/// It leaves out contacts that are off, and switches them on again itself. Whenever bodies have moved, and just before it searches,
/// it asks here for new pairs of neighbours: that is the moment to switch off what can't have met.
/// </remarks>
internal sealed class ImpactSearch : DynamicTreeBroadPhase, IBroadPhase
{
    /// <summary>Whatever comes as near as this is always searched.</summary>
    private const float Near = 0.05f;

    /// <summary>With as many impacts within one step of the solver, something is jammed.</summary>
    private const int Jam = 4;

    /// <summary>How far the body of each shape has just travelled, by the number that the shape has here.</summary>
    private Vector2[] travels = new Vector2[256];

    private float step;
    private int impacts;

    public ImpactSearch()
    {
        Solver = new Rigid.World(this) { Gravity = Vector2.Zero };
        Solver.ContactManager.PostSolve = Spare;
    }

    public Rigid.World Solver { get; }

    /// <summary>The solver is about to step. It asks for new pairs once before any impact.</summary>
    public void Begin(float seconds) => (step, impacts) = (seconds, -1);

    int IBroadPhase<Rigid.FixtureProxy>.AddProxy(ref AABB box)
    {
        var shape = AddProxy(ref box);
        if (shape >= travels.Length)
            Array.Resize(ref travels, 2 * shape);
        travels[shape] = Vector2.Zero;
        return shape;
    }

    void IBroadPhase<Rigid.FixtureProxy>.MoveProxy(int shape, ref AABB box, Vector2 travel)
    {
        travels[shape] = travel;
        MoveProxy(shape, ref box, travel);
    }

    void IBroadPhase<Rigid.FixtureProxy>.UpdatePairs(BroadphaseDelegate found)
    {
        UpdatePairs(found);
        if (!Solver.IsLocked)
            return;
        impacts++;
        var contacts = Solver.ContactManager.ContactList;
        for (var contact = contacts.Next; contact != contacts; contact = contact.Next)
            if (contact is { IsTouching: false, FixtureA: var one, FixtureB: var other } && (IsSwept(one) || IsSwept(other)))
                contact.Enabled = !Passes(one, other) && !Passes(other, one);
    }

    /// <summary>
    /// Bodies that rest on each other can't pass through each other within a step. What is jammed would meet the same things
    /// again and again, so that isn't searched to the end; but ground that stands still is, or it would be pressed through.
    /// </summary>
    private void Spare(Rigid.Contacts.Contact contact, Rigid.Contacts.ContactVelocityConstraint answer)
    {
        var (one, other) = (contact.FixtureA.Body, contact.FixtureB.Body);
        var isJammed = impacts >= Jam && one.BodyType != Rigid.BodyType.Static && other.BodyType != Rigid.BodyType.Static;
        var isFast =
            (one.LinearVelocity - other.LinearVelocity).LengthSquared() > 100
            || Math.Max(Math.Abs(one.AngularVelocity), Math.Abs(other.AngularVelocity)) > 20;
        contact.Enabled = isFast && !isJammed;
    }

    private static bool IsSwept(Rigid.Fixture shape) =>
        !shape.IsSensor && (shape.Body.IsBullet || shape.Body.BodyType == Rigid.BodyType.Static);

    /// <summary>Whether the side of a shape that looks at the other one has been between them all the way.</summary>
    private bool Passes(Rigid.Fixture one, Rigid.Fixture other)
    {
        if (one.Shape is not PolygonShape polygon)
            return false;
        var (own, far) = (one.Body, other.Body);
        var middle = own.GetLocalPoint(far.GetWorldPoint(other.Shape.MassData.Centroid));
        var (side, furthest) = (0, float.MinValue);
        for (var i = 0; i < polygon.Normals.Count; i++)
            if (Vector2.Dot(middle - polygon.Vertices[i], polygon.Normals[i]) is var distance && distance > furthest)
                (side, furthest) = (i, distance);
        if (furthest < Near)
            return false;
        var normal = own.GetWorldVector(polygon.Normals[side]);
        var (offset, travel) = (far.Position - own.Position, TravelOf(other) - TravelOf(one));
        var (nearest, size) = Extent(other.Shape, far.GetLocalVector(normal));
        var swing = Math.Abs(far.AngularVelocity) * size + Math.Abs(own.AngularVelocity) * (offset.Length() + size);
        var gap = Vector2.Dot(offset, normal) + nearest - Vector2.Dot(polygon.Vertices[side], polygon.Normals[side]);
        return gap > Near + polygon.Radius + other.Shape.Radius + swing * step + Math.Max(0, Vector2.Dot(travel, normal));
    }

    private Vector2 TravelOf(Rigid.Fixture shape) =>
        shape.Body.BodyType == Rigid.BodyType.Static ? Vector2.Zero : travels[shape.Proxies[0].ProxyId];

    /// <summary>How far a shape begins in some direction, and how far its furthest corner is from its body's place.</summary>
    private static (float Nearest, float Size) Extent(Shape shape, Vector2 direction)
    {
        if (shape is CircleShape circle)
            return (Vector2.Dot(circle.Position, direction), circle.Position.Length());
        var (nearest, size) = (float.MaxValue, 0f);
        foreach (var corner in ((PolygonShape)shape).Vertices)
            (nearest, size) = (Math.Min(nearest, Vector2.Dot(corner, direction)), Math.Max(size, corner.LengthSquared()));
        return (nearest, MathF.Sqrt(size));
    }
}
