namespace Brivo.Runtime;

/// <summary>An upright rectangle; up is up.</summary>
public readonly record struct Area(float Left, float Bottom, float Width, float Height)
{
    public float Right => Left + Width;

    public float Top => Bottom + Height;

    public Vector2 Centre => new(Left + Width / 2, Bottom + Height / 2);

    public Vector2 Size => new(Width, Height);

    public static Area Around(Vector2 centre, Vector2 size) => new(centre.X - size.X / 2, centre.Y - size.Y / 2, size.X, size.Y);

    /// <summary>The smallest that holds all points; of no size where there are none.</summary>
    public static Area Around(ReadOnlySpan<Vector2> points)
    {
        if (points.IsEmpty)
            return default;
        var (low, high) = (points[0], points[0]);
        foreach (var point in points)
            (low, high) = (Vector2.Min(low, point), Vector2.Max(high, point));
        return new Area(low.X, low.Y, high.X - low.X, high.Y - low.Y);
    }

    public bool Touches(Area other) => Left <= other.Right && other.Left <= Right && Bottom <= other.Top && other.Bottom <= Top;

    public bool Contains(Vector2 point) => point.X >= Left && point.X < Right && point.Y >= Bottom && point.Y < Top;

    /// <summary>Larger on every side; a negative margin makes it smaller.</summary>
    public Area Grow(float margin) => new(Left - margin, Bottom - margin, Width + 2 * margin, Height + 2 * margin);

    public Area Move(float x, float y) => new(Left + x, Bottom + y, Width, Height);

    /// <summary>What both cover; of no size where they don't meet.</summary>
    public Area Common(Area other)
    {
        var (left, bottom) = (Math.Max(Left, other.Left), Math.Max(Bottom, other.Bottom));
        return new Area(left, bottom, Math.Max(0, Math.Min(Right, other.Right) - left), Math.Max(0, Math.Min(Top, other.Top) - bottom));
    }
}
