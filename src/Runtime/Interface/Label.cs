namespace Brivo.Runtime;

/// <summary>Words on a page. They stand in the object's rectangle by their own alignment, in the middle of its height.</summary>
public sealed class Label(string text, Lettering lettering) : Graphic
{
    private (string Text, Lettering Lettering, float Width) known;
    private string lines = "";
    private Vector2 size;

    public string Text { get; set; } = text;

    public Lettering Lettering { get; set; } = lettering;

    /// <summary>Breaks the text into lines at the rectangle's width. Without it, a text that is too wide gets smaller letters.</summary>
    public bool Wraps { get; set; }

    /// <summary>The object takes the text's size, where its own anchors don't stretch it.</summary>
    public bool Fits { get; set; }

    protected internal override void Paint(Painter painter, Area area)
    {
        Measure(area.Width);
        if (lines.Length == 0)
            return;
        var at = new Vector2(
            Lettering.Align switch
            {
                Align.Left => area.Left,
                Align.Right => area.Right,
                _ => area.Centre.X,
            },
            area.Centre.Y
        );
        var shrink = area.Width > 0 && size.X > area.Width ? area.Width / size.X : 1;
        painter.Text(lines, at, Lettering with { Size = Lettering.Size * shrink });
    }

    internal void Arrange()
    {
        if (!Fits || Object.Get<Place>() is not { } place)
            return;
        Measure(Wraps ? Place.On(Object).Size.X : 0);
        place.Size = new Vector2(
            place.AnchorMin.X == place.AnchorMax.X && !Wraps ? size.X : place.Size.X,
            place.AnchorMin.Y == place.AnchorMax.Y ? size.Y : place.Size.Y
        );
    }

    private void Measure(float width)
    {
        var now = (Text, Lettering, Wraps ? width : 0);
        if (now == known)
            return;
        known = now;
        lines = Wraps && width > 0 ? Lettering.Wrap(Text, width) : Text;
        size = Lettering.Measure(lines);
    }
}
