namespace Brivo.Runtime;

/// <summary>Sets the places of its object's children, in their order, and leaves out those that are switched off. The object takes the size that they need, where its own anchors don't stretch it.</summary>
public abstract class Layout : Component
{
    private readonly List<Place> places = [];

    public float Gap { get; set; }

    /// <summary>Room between the object's edges and its children.</summary>
    public Vector2 Padding { get; set; }

    /// <summary>Lays out a whole tree, from the leaves up, so that what holds others knows their sizes.</summary>
    internal static void Arrange(SceneObject thing)
    {
        if (!thing.ActiveInTree)
            return;
        for (var i = 0; i < thing.Children.Count; i++)
            Arrange(thing.Children[i]);
        for (var i = 0; i < thing.Components.Count; i++)
            switch (thing.Components[i])
            {
                case Layout layout:
                    layout.Arrange();
                    break;
                case Label label:
                    label.Arrange();
                    break;
                case ScrollView view:
                    view.Arrange();
                    break;
            }
    }

    /// <summary>Puts the children into the room and says how much of it they need.</summary>
    private protected abstract Vector2 Arrange(List<Place> children);

    /// <param name="corner">Distance of the child's upper left corner from the object's, to the right and down.</param>
    private protected void Put(Place child, Vector2 corner)
    {
        corner += Padding;
        (child.AnchorMin, child.AnchorMax) = (Anchor.TopLeft, Anchor.TopLeft);
        child.At = new Vector2(corner.X + child.Pivot.X * child.Size.X, -corner.Y - (1 - child.Pivot.Y) * child.Size.Y);
    }

    /// <summary>One behind the other from the upper left, each in the middle of the line's breadth.</summary>
    /// <param name="along">To the right, or down.</param>
    private protected Vector2 PutInLine(List<Place> children, Vector2 along)
    {
        var (breadth, end, gap) = (Vector2.Zero, Vector2.Zero, Gap * along);
        foreach (var child in children)
            breadth = Vector2.Max(breadth, child.Size * (Vector2.One - along));
        foreach (var child in children)
        {
            Put(child, end + (breadth - child.Size * (Vector2.One - along)) / 2);
            end += child.Size * along + gap;
        }
        return breadth + Vector2.Max(Vector2.Zero, end - gap);
    }

    private void Arrange()
    {
        places.Clear();
        for (var i = 0; i < Object.Children.Count; i++)
            if (Object.Children[i] is { Active: true } child && child.Get<Place>() is { } place)
                places.Add(place);
        var need = Arrange(places) + 2 * Padding;
        if (Object.Get<Place>() is { } own)
            own.Size = new Vector2(
                own.AnchorMin.X == own.AnchorMax.X ? need.X : own.Size.X,
                own.AnchorMin.Y == own.AnchorMax.Y ? need.Y : own.Size.Y
            );
    }
}

/// <summary>Children side by side, from the left, each in the middle of the row's height.</summary>
public sealed class Row : Layout
{
    private protected override Vector2 Arrange(List<Place> children) => PutInLine(children, Vector2.UnitX);
}

/// <summary>Children one below the other, from the top, each in the middle of the column's width.</summary>
public sealed class Column : Layout
{
    private protected override Vector2 Arrange(List<Place> children) => PutInLine(children, Vector2.UnitY);
}

/// <summary>A row that becomes a column in a window that is clearly higher than wide.</summary>
public sealed class Fold : Layout
{
    private protected override Vector2 Arrange(List<Place> children) =>
        PutInLine(children, World.Pages.Tall ? Vector2.UnitY : Vector2.UnitX);
}

/// <summary>Children of one size in rows, from the upper left.</summary>
public sealed class Grid(int columns, float width, float height) : Layout
{
    public int Columns
    {
        get;
        set => field = Math.Max(1, value);
    } = Math.Max(1, columns);

    public Vector2 Cell { get; set; } = new(width, height);

    private protected override Vector2 Arrange(List<Place> children)
    {
        var step = Cell + new Vector2(Gap);
        for (var i = 0; i < children.Count; i++)
        {
            children[i].Size = Cell;
            Put(children[i], new Vector2(i % Columns, i / Columns) * step);
        }
        var rows = (children.Count + Columns - 1) / Columns;
        return rows == 0 ? Vector2.Zero : new Vector2(Math.Min(children.Count, Columns), rows) * step - new Vector2(Gap);
    }
}
