namespace Brivo.Runtime;

/// <summary>One touch of two colliders, seen from the side of the component that is told.</summary>
/// <param name="Own">The collider on one's own side.</param>
/// <param name="Other">The collider that was met.</param>
/// <param name="Point">The first point of the touch.</param>
/// <param name="Normal">From the other into one's own.</param>
/// <param name="RelativeVelocity">The other's velocity against one's own, at that point, as they met and before the solver answered.</param>
public readonly record struct Contact(Collider Own, Collider Other, Vector2 Point, Vector2 Normal, Vector2 RelativeVelocity)
{
    public Body? OtherBody => Other.Body;

    /// <summary>The object of the other's body, or of its collider where it has no body.</summary>
    public SceneObject OtherObject => Other.Body?.Object ?? Other.Object;

    internal Contact Turned => new(Other, Own, Point, -Normal, -RelativeVelocity);
}
