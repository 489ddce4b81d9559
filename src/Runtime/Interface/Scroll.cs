namespace Brivo.Runtime;

/// <summary>A window onto its first child, which may be larger and can be pulled about. What lies outside is neither seen nor touched.</summary>
public sealed class ScrollView : Component
{
    public bool Sideways { get; set; }

    public bool Upright { get; set; } = true;

    /// <summary>How far it is scrolled: (0, 0) shows the left and upper end, (1, 1) the other one.</summary>
    public Vector2 Position { get; set; }

    public Signal<Vector2> Changed { get; } = new();
}
