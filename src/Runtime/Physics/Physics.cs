using nkast.Aether.Physics2D.Collision.Shapes;
using nkast.Aether.Physics2D.Common;
using Rigid = nkast.Aether.Physics2D.Dynamics;

namespace Brivo.Runtime;

/// <summary>The rigid bodies of one world, and what can be asked of them.</summary>
public sealed class Physics
{
    /// <summary>The solver steps so often within one physics step.</summary>
    internal const int Parts = 2;

    /// <summary>The furthest that a body can travel within one physics step.</summary>
    internal const float Reach = Parts * nkast.Aether.Physics2D.Settings.MaxTranslation;

    private readonly List<Body> bodies = [];
    private readonly List<Effector> effectors = [];
    private readonly List<Collider> staleColliders = [];
    private readonly List<Joint> loose = [];
    private readonly List<Body> guided = [];
    private readonly HashSet<ColliderPair> ignored = [];
    private readonly ImpactSearch search = new();
    private readonly Queries queries;
    private Rigid.SolverIterations iterations = new()
    {
        VelocityIterations = 8,
        PositionIterations = 3,
        TOIVelocityIterations = 8,
        TOIPositionIterations = 20,
    };
    private (Vector2 Size, PolygonShape? Shape) askedBox;
    private int knownLayers;

    internal Physics(World world)
    {
        World = world;
        queries = new Queries(Solver);
        Solver.ContactManager.ContactFilter = MayTouch;
        Solver.ContactManager.BeginContact = Touches.Begin;
        Solver.ContactManager.EndContact = Touches.End;
        Solver.Add(Ground);
    }

    /// <summary>The gravity with which every scene begins.</summary>
    public static readonly Vector2 UsualGravity = new(0, -9.81f);

    public Vector2 Gravity { get; set; } = UsualGravity;

    /// <summary>Which pairs of layers touch each other; all do at first.</summary>
    public LayerTable Layers { get; init; } = new();

    internal World World { get; }

    internal Rigid.World Solver => search.Solver;

    internal JointMender JointMender { get; } = new();

    internal Touches Touches { get; } = new();

    internal ShapePen Pen { get; } = new();

    /// <summary>What joints without another body hold on to.</summary>
    internal Rigid.Body Ground { get; } = new();

    /// <summary>The first collider on the way from a point, within a distance. A ray that starts inside one reports distance 0.</summary>
    public RayHit? Ray(Vector2 from, Vector2 direction, float distance, int mask = ~0, bool triggers = false)
    {
        Refresh();
        return queries.Ray(from, direction, distance, mask, triggers);
    }

    public RayHit? Line(Vector2 from, Vector2 to, int mask = ~0, bool triggers = false) =>
        Ray(from, to - from, (to - from).Length(), mask, triggers);

    /// <summary>The collider at a point; the oldest of several.</summary>
    public Collider? Point(Vector2 at, int mask = ~0, bool triggers = false)
    {
        Refresh();
        return queries.Point(at, mask, triggers);
    }

    /// <summary>All colliders that a box touches, the oldest first.</summary>
    public List<Collider> InBox(Vector2 at, Vector2 size, float rotation = 0, int mask = ~0, bool triggers = false)
    {
        // Who asks at each step asks for the same size.
        if (askedBox.Shape == null || askedBox.Size != size)
        {
            var half = Vector2.Max(size / 2, new Vector2(0.001f));
            askedBox = (size, new PolygonShape(PolygonTools.CreateRectangle(half.X, half.Y), 0));
        }
        return Overlap(askedBox.Shape, new Transform(at, MathHelper.ToRadians(rotation)), mask, triggers);
    }

    /// <summary>Lets two colliders pass through each other, or meet again.</summary>
    public void Ignore(Collider one, Collider other, bool ignore = true)
    {
        var pair = new ColliderPair(one, other);
        if (ignore ? ignored.Add(pair) : ignored.Remove(pair))
            one.Refilter();
    }

    internal void Add(Body body)
    {
        bodies.Add(body);
        Solver.Add(body.Solid);
    }

    internal void Remove(Body body)
    {
        bodies.Remove(body);
        Solver.Remove(body.Solid);
    }

    internal void Add(Effector effector) => effectors.Add(effector);

    internal void Remove(Effector effector) => effectors.Remove(effector);

    /// <summary>A body came or went: the colliders on its object and below may belong to another one now.</summary>
    internal static void ColliderOwnersChanged(SceneObject top)
    {
        foreach (var part in top.Tree())
        foreach (var component in part.Components)
            if (component is Collider { Created: true, Destroyed: false } collider)
                collider.FindBody();
    }

    internal void Await(Collider collider) => staleColliders.Add(collider);

    internal void Await(Joint joint) => loose.Add(joint);

    internal void Forget(Collider collider)
    {
        if (ignored.Count > 0)
            ignored.RemoveWhere(pair => pair.Has(collider));
    }

    /// <summary>Lets the solver ask anew what a fixture may touch.</summary>
    internal void Filter(Rigid.Fixture fixture, int layer)
    {
        fixture.CollisionCategories = (Rigid.Category)(1 << layer);
        fixture.CollidesWith = (Rigid.Category)Layers.Mask(layer);
        // Only a change makes the solver ask, so there is one.
        fixture.CollisionGroup = 1;
        fixture.CollisionGroup = 0;
    }

    /// <summary>Brings the solver up to date with what changed since the last step.</summary>
    internal void Refresh()
    {
        for (var i = 0; i < staleColliders.Count; i++)
            staleColliders[i].Rebuild();
        staleColliders.Clear();
        if (loose.Count > 0)
            loose.RemoveAll(static joint => joint.Join());
    }

    internal void Step(float seconds)
    {
        Refresh();
        if (knownLayers != Layers.Version)
            RefilterAll();
        for (var i = 0; i < effectors.Count; i++)
            effectors[i].Act(seconds);
        for (var i = 0; i < bodies.Count; i++)
            if (bodies[i].InSimulation && bodies[i].BeginStep(Gravity, seconds))
                guided.Add(bodies[i]);
        JointMender.Mend();
        for (var part = 0; part < Parts; part++)
        {
            foreach (var body in guided)
                body.Aim(seconds * (Parts - part) / Parts);
            search.Begin(seconds / Parts);
            Solver.Step(seconds / Parts, ref iterations);
            foreach (var body in guided)
                body.KeepOnAxis();
        }
        guided.Clear();
        Solver.ClearForces();
        for (var i = 0; i < bodies.Count; i++)
            if (bodies[i].InSimulation)
                bodies[i].EndStep();
        Touches.Tell();
    }

    internal void Overlap(Shape shape, Transform at, List<Collider> found, int mask, bool triggers) =>
        queries.Overlap(shape, at, found, mask, triggers);

    private List<Collider> Overlap(Shape shape, Transform at, int mask, bool triggers)
    {
        Refresh();
        var found = new List<Collider>();
        queries.Overlap(shape, at, found, mask, triggers);
        return found;
    }

    private void RefilterAll()
    {
        knownLayers = Layers.Version;
        foreach (var body in Solver.BodyList)
        foreach (var fixture in body.FixtureList)
            Filter(fixture, ((Collider)fixture.Tag).Object.Layer);
    }

    private bool MayTouch(Rigid.Fixture one, Rigid.Fixture other)
    {
        var (a, b) = ((Collider)one.Tag, (Collider)other.Tag);
        if (ignored.Count > 0 && ignored.Contains(new ColliderPair(a, b)))
            return false;
        return a.IsTrigger || b.IsTrigger || Reports(a.Body) || Reports(b.Body);
    }

    private static bool Reports(Body? body) => body != null && (body.Kind == BodyKind.Dynamic || body.ReportsAll);
}

public readonly record struct RayHit(Collider Collider, Vector2 Point, Vector2 Normal, float Distance);
