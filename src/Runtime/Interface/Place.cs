namespace Brivo.Runtime;

/// <summary>Where an interface object stands in its parent's rectangle: anchors from 0 to 1, then offsets in the page's units.</summary>
/// <remarks>
/// Up is up. The object's own position, turn and scale come on top, around the pivot, so that things slide, pop and shake
/// without touching their layout. An object without a place fills its parent.
/// </remarks>
public sealed class Place(float width = 0, float height = 0) : Component
{
    public Vector2 AnchorMin { get; set; } = new(0.5f);

    public Vector2 AnchorMax { get; set; } = new(0.5f);

    /// <summary>The point of the own rectangle that <see cref="At"/> means, from 0 to 1.</summary>
    public Vector2 Pivot { get; set; } = new(0.5f);

    /// <summary>Offset of the pivot from the anchors.</summary>
    public Vector2 At { get; set; }

    /// <summary>Its size; where the anchors lie apart, what it is larger than the room between them.</summary>
    public Vector2 Size { get; set; } = new(width, height);

    /// <summary>The page that it belongs to; none while it hangs under no page.</summary>
    public Page? Page => Object.GetAbove<Page>();

    /// <summary>A place of fixed size at one anchor: (0, 0) is the parent's lower left corner, (1, 1) its upper right.</summary>
    public static Place Fixed(Vector2 anchor, float x, float y, float width, float height) =>
        new(width, height)
        {
            AnchorMin = anchor,
            AnchorMax = anchor,
            Pivot = anchor,
            At = new(x, y),
        };

    /// <summary>The parent's whole rectangle, less a margin.</summary>
    public static Place Fill(float margin = 0) => new(-2 * margin, -2 * margin) { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One };

    /// <summary>From side to side, less a margin, at the parent's upper or lower edge.</summary>
    public static Place Wide(Vector2 edge, float y, float height, float margin) =>
        new(-2 * margin, height)
        {
            AnchorMin = new(0, edge.Y),
            AnchorMax = new(1, edge.Y),
            Pivot = edge,
            At = new(0, y),
        };

    /// <summary>Gives it another anchor and pivot without moving it.</summary>
    public void Pin(Vector2 anchor, Vector2 pivot)
    {
        var parent = Object.Parent is { } above ? On(above) : default;
        var size = SizeIn(parent.Size);
        var corner = PivotIn(parent.Size) - Pivot * size;
        (AnchorMin, AnchorMax, Pivot, Size) = (anchor, anchor, pivot, size);
        At = corner + pivot * size - anchor * parent.Size;
    }

    /// <summary>Where any object under a page is on it.</summary>
    public static Placement On(SceneObject thing)
    {
        if (thing.Get<Page>() is { } page)
            return page.Placement;
        return thing.Parent is { } parent ? In(On(parent), thing) : default;
    }

    internal static Placement In(in Placement parent, SceneObject thing)
    {
        var place = thing.Get<Place>();
        var size = place?.SizeIn(parent.Size) ?? parent.Size;
        var pivot = place?.Pivot ?? new Vector2(0.5f);
        var at = (place?.PivotIn(parent.Size) ?? parent.Size / 2) + thing.LocalPosition;
        var (sin, cos) = MathF.SinCos(MathHelper.ToRadians(thing.LocalRotation));
        var right = (parent.Right * cos + parent.Up * sin) * thing.LocalScale.X;
        var up = (parent.Up * cos - parent.Right * sin) * thing.LocalScale.Y;
        return new Placement(parent.ToPage(at) - right * (pivot.X * size.X) - up * (pivot.Y * size.Y), right, up, size);
    }

    private Vector2 SizeIn(Vector2 parent) => (AnchorMax - AnchorMin) * parent + Size;

    private Vector2 PivotIn(Vector2 parent) => (AnchorMin + (AnchorMax - AnchorMin) * Pivot) * parent + At;
}

/// <summary>The nine anchors that layouts use most.</summary>
public static class Anchor
{
    public static readonly Vector2 TopLeft = new(0, 1);
    public static readonly Vector2 Top = new(0.5f, 1);
    public static readonly Vector2 TopRight = new(1, 1);
    public static readonly Vector2 Left = new(0, 0.5f);
    public static readonly Vector2 Middle = new(0.5f, 0.5f);
    public static readonly Vector2 Right = new(1, 0.5f);
    public static readonly Vector2 BottomLeft = new(0, 0);
    public static readonly Vector2 Bottom = new(0.5f, 0);
    public static readonly Vector2 BottomRight = new(1, 0);
}
