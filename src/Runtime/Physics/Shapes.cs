namespace Brivo.Runtime;

public sealed class Box(float width, float height) : Collider
{
    private Vector2 size = new(width, height);

    public Vector2 Size
    {
        get => size;
        set => Set(ref size, value);
    }

    internal override void Draw(ShapePen pen) =>
        pen.Outline(-size / 2, new(size.X / 2, -size.Y / 2), size / 2, new(-size.X / 2, size.Y / 2));
}

public sealed class Circle(float radius) : Collider
{
    private float radius = radius;

    public float Radius
    {
        get => radius;
        set => Set(ref radius, value);
    }

    internal override void Draw(ShapePen pen) => pen.Circle(radius);
}

/// <summary>A box with round ends along its longer side.</summary>
public sealed class Capsule(float width, float height) : Collider
{
    internal override void Draw(ShapePen pen)
    {
        var half = new Vector2(width, height) / 2;
        if (half.X == half.Y)
        {
            pen.Circle(half.X);
            return;
        }
        // Eight corners: the tips are flat over half the width, which feet stand on and rays can't tell from round.
        var (along, across) =
            half.Y > half.X ? (Vector2.UnitY * half.Y, Vector2.UnitX * half.X) : (Vector2.UnitX * half.X, Vector2.UnitY * half.Y);
        var neck = along * (1 - across.Length() / along.Length());
        pen.Outline(
            neck + across,
            along + across / 2,
            along - across / 2,
            neck - across,
            -neck - across,
            -along - across / 2,
            -along + across / 2,
            -neck + across
        );
    }
}

/// <summary>A closed outline, convex or not, without crossings.</summary>
public sealed class Polygon(params Vector2[] points) : Collider
{
    internal override void Draw(ShapePen pen) => pen.Outline(points);
}
