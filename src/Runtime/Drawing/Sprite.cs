namespace Brivo.Runtime;

/// <summary>A drawing in the world; 100 of its units are one of the world's.</summary>
/// <param name="drawing">
/// The name of an .svg file without ending; or the text of a drawing itself (it begins with '&lt;'), for shapes that code writes
/// in any size; or nothing.
/// </param>
public sealed class Sprite(string drawing = "") : Visual
{
    private Art? art;

    public string Drawing
    {
        get;
        set
        {
            if (field != value)
                (field, art) = (value, null);
        }
    } = drawing;

    public bool FlipX { get; set; }

    /// <summary>Its centre against the object, in the object's own units.</summary>
    public Vector2 At { get; set; }

    /// <summary>Its own turn on the object, in degrees.</summary>
    public float Angle { get; set; }

    /// <summary>Width and height in units; none: the drawing's own.</summary>
    public Vector2? Size { get; set; }

    /// <summary>Repeats the drawing over <see cref="Size"/> and does not stretch it.</summary>
    public bool Tiled { get; set; }

    /// <summary>Shifts a tiled drawing within its size, in shares of one copy: grow it, and the strip scrolls to the left.</summary>
    public Vector2 Scroll { get; set; }

    /// <summary>How many units the highest row of a tiled drawing goes on above it, and the lowest below.</summary>
    public (float Above, float Below) Beyond { get; set; }

    public override Area Bounds
    {
        get
        {
            var scale = Object.Scale;
            var reach = ((NaturalSize + new Vector2(0, 2 * Math.Max(Beyond.Above, Beyond.Below))) * scale).Length();
            return Area.Around(At == Vector2.Zero ? Object.Position : Object.ToWorld(At), new Vector2(reach));
        }
    }

    private Vector2 NaturalSize => Size ?? (Drawing == "" ? Vector2.One : (art ??= Drawings.Need(Drawing)).Size);

    protected internal override void OnCreate()
    {
        if (Drawing != "")
            Drawings.MustHave(Drawing);
    }

    protected internal override void Paint(Painter painter)
    {
        if (Drawing == "")
            return;
        var (centre, right, up) = Span(NaturalSize);
        if (Tiled)
            painter.Tiled(art ??= Drawings.Need(Drawing), centre, right, up, NaturalSize, Scroll, Beyond, Tint);
        else
            painter.Picture(art ??= Drawings.Need(Drawing), centre, right, up, Tint);
    }

    internal void PaintRim(Painter painter, Color colour)
    {
        if (Drawing == "")
            return;
        var (size, own) = (NaturalSize, (art ??= Drawings.Need(Drawing)).Size);
        var (centre, right, up) = Span(size + size / own * (art.Rim.Size - own));
        painter.Picture(art.Rim, centre, right, up, colour.Fade(Alpha));
    }

    /// <summary>Its centre and half axes in the world.</summary>
    private (Vector2 Centre, Vector2 Right, Vector2 Up) Span(Vector2 natural)
    {
        var scale = Object.Scale;
        var size = natural * scale;
        var turn = Object.Rotation + (scale.X * scale.Y < 0 ? -Angle : Angle);
        return (
            At == Vector2.Zero ? Object.Position : Object.ToWorld(At),
            SceneObject.Turn(new Vector2(FlipX ? -size.X / 2 : size.X / 2, 0), turn),
            SceneObject.Turn(new Vector2(0, size.Y / 2), turn)
        );
    }
}
