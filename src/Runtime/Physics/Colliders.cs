namespace Brivo.Runtime;

/// <summary>A shape that touches. Without a body on its own object it belongs to the nearest body above; without any it stands still.</summary>
public abstract class Collider : Component
{
    /// <summary>Its centre on the object, in the object's own units.</summary>
    public Vector2 At { get; set; }

    /// <summary>Its own turn on the object, in degrees.</summary>
    public float Angle { get; set; }

    /// <summary>Lets everything through and only tells.</summary>
    public bool IsTrigger { get; set; }

    public float Friction { get; set; } = 0.4f;

    public float Bounce { get; set; }

    public Body? Body => throw new NotImplementedException();

    /// <summary>The smallest upright box around it in the world: its low and its high corner.</summary>
    public (Vector2 Low, Vector2 High) Bounds => throw new NotImplementedException();
}

public sealed class Box(float width, float height) : Collider
{
    public Vector2 Size { get; set; } = new(width, height);
}

public sealed class Circle(float radius) : Collider
{
    public float Radius { get; set; } = radius;
}

/// <summary>A box with round ends along its longer side.</summary>
public sealed class Capsule(float width, float height) : Collider
{
    public Vector2 Size { get; set; } = new(width, height);
}

/// <summary>A closed outline, convex or not, without crossings.</summary>
public sealed class Polygon(params Vector2[] points) : Collider
{
    public Vector2[] Points { get; set; } = points;
}
