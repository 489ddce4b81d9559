namespace Brivo.Runtime;

/// <summary>The root of an interface tree, drawn over the world. It fills the window and is at least 1280 wide and 720 high in its own units.</summary>
public sealed class Page : Overlay
{
    /// <summary>Keys and pads walk through its controls. Off where they steer the play; escape still presses its back button, and what is modal is walked through all the same.</summary>
    public bool Walked { get; set; } = true;

    public Vector2 Size => World.Pages.Size;

    public Placement Placement => new(Vector2.Zero, Size);

    /// <summary>It is as high as some 20 units of the world.</summary>
    protected internal override void OnCreate() => Object.WorldUnit = Pages.Height / 20;

    protected internal override void Paint(Painter painter)
    {
        Layout.Arrange(Object);
        Paint(painter, Object, Placement, 1);
        (painter.Within, painter.Alpha) = (null, 1);
    }

    private static void Paint(Painter painter, SceneObject thing, in Placement placement, float alpha)
    {
        if (!thing.ActiveInTree || placement.Gone)
            return;
        alpha *= thing.Get<Group>()?.Alpha ?? 1;
        if (alpha <= 0)
            return;
        for (var i = 0; i < thing.Components.Count; i++)
            if (thing.Components[i] is Graphic { Running: true } graphic)
            {
                (painter.Within, painter.Alpha) = (placement, alpha);
                graphic.Paint(painter, new Area(0, 0, placement.Size.X, placement.Size.Y));
            }
        if (thing.Get<ScrollView>() is not { } view)
        {
            PaintChildren(painter, thing, placement, alpha);
            return;
        }
        var (low, high) = placement.Bounds;
        painter.Within = null;
        using (painter.Clip(new Area(low.X, low.Y, high.X - low.X, high.Y - low.Y).Grow(view.Overhang * placement.Up.Length())))
            PaintChildren(painter, thing, placement, alpha);
    }

    private static void PaintChildren(Painter painter, SceneObject thing, in Placement placement, float alpha)
    {
        for (var i = 0; i < thing.Children.Count; i++)
            Paint(painter, thing.Children[i], Place.In(placement, thing.Children[i]), alpha);
    }
}
