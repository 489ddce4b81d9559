namespace Brivo.Runtime;

/// <summary>Where something really is on a page: a rectangle, perhaps turned and scaled.</summary>
/// <param name="Origin">Its lower left corner on the page.</param>
/// <param name="Right">One unit of its own width on the page.</param>
/// <param name="Up">One unit of its own height on the page.</param>
/// <param name="Size">Width and height in its own units.</param>
public readonly record struct Placement(Vector2 Origin, Vector2 Right, Vector2 Up, Vector2 Size)
{
    public Placement(Vector2 origin, Vector2 size)
        : this(origin, Vector2.UnitX, Vector2.UnitY, size) { }

    public Vector2 Centre => ToPage(Size / 2);

    /// <summary>It is scaled to nothing.</summary>
    public bool Gone => MathF.Abs(Right.X * Up.Y - Right.Y * Up.X) < 1e-6f;

    /// <summary>The corners of the upright rectangle around it.</summary>
    public (Vector2 Low, Vector2 High) Bounds
    {
        get
        {
            var (across, up) = (Right * Size.X, Up * Size.Y);
            var low = Origin + Vector2.Min(across, Vector2.Zero) + Vector2.Min(up, Vector2.Zero);
            var high = Origin + Vector2.Max(across, Vector2.Zero) + Vector2.Max(up, Vector2.Zero);
            return (low, high);
        }
    }

    /// <summary>From its own units, counted from its lower left corner, to the page.</summary>
    public Vector2 ToPage(Vector2 own) => Origin + Right * own.X + Up * own.Y;

    /// <summary>From the page to its own units, counted from its lower left corner.</summary>
    public Vector2 ToOwn(Vector2 page)
    {
        var area = Right.X * Up.Y - Right.Y * Up.X;
        if (area == 0)
            return new Vector2(float.NaN);
        var offset = page - Origin;
        return new Vector2((offset.X * Up.Y - offset.Y * Up.X) / area, (offset.Y * Right.X - offset.X * Right.Y) / area);
    }

    public bool Contains(Vector2 page) => ToOwn(page) is var own && own.X >= 0 && own.Y >= 0 && own.X <= Size.X && own.Y <= Size.Y;
}
