namespace Brivo.Runtime;

/// <summary>Sets the places of its object's children, in their order, and leaves out those that are switched off.</summary>
public abstract class Layout : Component
{
    public float Gap { get; set; }

    /// <summary>Room between the object's edges and its children.</summary>
    public Vector2 Padding { get; set; }

    /// <summary>The object takes the size that its children need, where its own anchors don't stretch it.</summary>
    public bool Fits { get; set; } = true;
}

/// <summary>Children side by side, from the left.</summary>
public sealed class Row : Layout;

/// <summary>Children one below the other, from the top.</summary>
public sealed class Column : Layout;

/// <summary>Children of one size in rows, from the upper left.</summary>
public sealed class Grid(int columns, float width, float height) : Layout
{
    public int Columns { get; set; } = columns;

    public Vector2 Cell { get; set; } = new(width, height);
}
