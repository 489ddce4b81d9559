namespace Brivo.Runtime;

/// <summary>Where an interface object stands in its parent's rectangle: anchors from 0 to 1, then offsets in the page's own pixels.</summary>
/// <remarks>The page is 720 high (or 1280 wide where the window is narrower than that) whatever the window's size. Up is up.</remarks>
public sealed class Place : Component
{
    public Vector2 AnchorMin { get; set; } = new(0.5f);

    public Vector2 AnchorMax { get; set; } = new(0.5f);

    /// <summary>The point of the own rectangle that the position means.</summary>
    public Vector2 Pivot { get; set; } = new(0.5f);

    /// <summary>Offset of the pivot from the anchors.</summary>
    public Vector2 At { get; set; }

    /// <summary>Its size; where the anchors lie apart, what it is larger than the room between them.</summary>
    public Vector2 Size { get; set; }

    /// <summary>A place of fixed size at one anchor: (0, 0) is the parent's lower left corner, (1, 1) its upper right.</summary>
    public static Place Fixed(float anchorX, float anchorY, float x, float y, float width, float height) => new()
    {
        AnchorMin = new(anchorX, anchorY), AnchorMax = new(anchorX, anchorY), Pivot = new(anchorX, anchorY), At = new(x, y), Size = new(width, height),
    };

    /// <summary>The parent's whole rectangle, less a margin.</summary>
    public static Place Fill(float margin = 0) => new() { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One, Size = new(-2 * margin) };
}
