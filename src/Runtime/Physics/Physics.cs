namespace Brivo.Runtime;

/// <summary>The rigid bodies of one world, and what can be asked of them.</summary>
public sealed class Physics
{
    internal Physics(World world) => World = world;

    internal World World { get; }

    public Vector2 Gravity { get; set; } = new(0, -9.81f);

    /// <summary>Which pairs of layers touch each other; all do at first.</summary>
    public LayerTable Layers { get; } = new();

    /// <summary>The first collider on the way from a point, within a distance. A ray that starts inside one reports distance 0.</summary>
    public RayHit? Ray(Vector2 from, Vector2 direction, float distance, int mask = ~0, bool triggers = false) => throw new NotImplementedException();

    public RayHit? Line(Vector2 from, Vector2 to, int mask = ~0, bool triggers = false) => Ray(from, to - from, (to - from).Length(), mask, triggers);

    public Collider? Point(Vector2 at, int mask = ~0, bool triggers = false) => throw new NotImplementedException();

    /// <summary>All colliders that a circle touches, in a stable order.</summary>
    public List<Collider> InCircle(Vector2 at, float radius, int mask = ~0, bool triggers = false) => throw new NotImplementedException();

    public List<Collider> InBox(Vector2 at, Vector2 size, float rotation = 0, int mask = ~0, bool triggers = false) => throw new NotImplementedException();

    /// <summary>Lets two colliders pass through each other, or meet again.</summary>
    public void Ignore(Collider one, Collider other, bool ignore = true) => throw new NotImplementedException();

    internal void Step(float seconds) { }
}

public readonly record struct RayHit(Collider Collider, Vector2 Point, Vector2 Normal, float Distance);

/// <summary>Which layers touch which: symmetric.</summary>
public sealed class LayerTable
{
    private readonly int[] masks = Enumerable.Repeat(~0, 32).ToArray();

    public bool Touch(int one, int other) => (masks[one] & (1 << other)) != 0;

    public void Set(int one, int other, bool touch)
    {
        masks[one] = touch ? masks[one] | (1 << other) : masks[one] & ~(1 << other);
        masks[other] = touch ? masks[other] | (1 << one) : masks[other] & ~(1 << one);
    }
}

/// <summary>One touch of two colliders, seen from the side of the component that is told.</summary>
/// <param name="Own">The collider on one's own side.</param>
/// <param name="Other">The collider that was met.</param>
/// <param name="Point">The first point of the touch.</param>
/// <param name="Normal">From the other into one's own.</param>
/// <param name="RelativeVelocity">The other's velocity against one's own as they met, before the solver answered.</param>
public readonly record struct Contact(Collider Own, Collider Other, Vector2 Point, Vector2 Normal, Vector2 RelativeVelocity)
{
    public Body? OwnBody => Own.Body;

    public Body? OtherBody => Other.Body;

    /// <summary>The object of the other's body, or of its collider where it has no body.</summary>
    public SceneObject OtherObject => Other.Body?.Object ?? Other.Object;
}
