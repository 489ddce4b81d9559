using System.Runtime.CompilerServices;

namespace Brivo.Runtime;

/// <summary>Fills one frame: whatever it is told to paint lies over what came before. Measures are those of the view; up is up.</summary>
public sealed partial class Painter
{
    private readonly Atlas atlas;
    private readonly DrawList list;
    private Rectangle clip;

    /// <summary>From the view's measures to pixels.</summary>
    private Placement lens;

    private Vector2 origin,
        axisX,
        axisY;

    internal Painter(Atlas atlas, DrawList list) => (this.atlas, this.list) = (atlas, list);

    /// <summary>What can be seen. For a page: from (0, 0), 720 high or 1280 wide, whichever leaves the other larger.</summary>
    public Area View { get; private set; }

    /// <summary>Pixels in one unit of whatever measures hold now.</summary>
    public float PixelsPerUnit { get; private set; } = 1;

    /// <summary>Multiplies the alpha of whatever is painted from now on.</summary>
    public float Alpha { get; set; } = 1;

    /// <summary>Something moved, turned and scaled, whose own measures hold for whatever is painted from now on; none: the view's.</summary>
    public Placement? Within
    {
        get;
        set
        {
            field = value;
            var place = value ?? new Placement(Vector2.Zero, Vector2.Zero);
            origin = lens.ToPage(place.Origin);
            (axisX, axisY) = (lens.Right * place.Right.X + lens.Up * place.Right.Y, lens.Right * place.Up.X + lens.Up * place.Up.Y);
            PixelsPerUnit = Math.Max(axisX.Length(), axisY.Length());
        }
    }

    /// <summary>Nothing is painted outside an area until the result is disposed of. Clips lie within one another.</summary>
    public Clipping Clip(Area area)
    {
        var before = clip;
        var (one, other) = (ToPixels(new Vector2(area.Left, area.Top)), ToPixels(new Vector2(area.Right, area.Bottom)));
        var (from, to) = (Vector2.Min(one, other), Vector2.Max(one, other));
        var (left, top) = ((int)MathF.Round(from.X), (int)MathF.Round(from.Y));
        clip = Rectangle.Intersect(clip, new Rectangle(left, top, (int)MathF.Round(to.X) - left, (int)MathF.Round(to.Y) - top));
        return new Clipping(this, before);
    }

    /// <summary>Some of an area lies where anything is painted now.</summary>
    public bool Sees(Area area)
    {
        using (Clip(area))
            return clip is { Width: > 0, Height: > 0 };
    }

    /// <summary>A clip that ends when this is disposed of.</summary>
    public readonly struct Clipping : IDisposable
    {
        private readonly Painter painter;
        private readonly Rectangle before;

        internal Clipping(Painter painter, Rectangle before) => (this.painter, this.before) = (painter, before);

        public void Dispose() => painter.clip = before;
    }

    /// <summary>A whole drawing with its rim on two half axes.</summary>
    private void Whole(in Drawn drawing, Vector2 centre, Vector2 right, Vector2 up, Color colour)
    {
        // What has no height or width would leave a hairline where its corners are rounded.
        if (right == Vector2.Zero || up == Vector2.Zero)
            return;
        var rim = drawing.Rim;
        var (across, down) = ((axisX * right.X + axisY * right.Y) * (1 + 2 * rim.X), (axisX * up.X + axisY * up.Y) * -(1 + 2 * rim.Y));
        Patch(drawing, -rim, Vector2.One + rim, ToPixels(centre) - across - down, 2 * across, 2 * down, colour);
    }

    private void Piece(in SheetPicture tile, Area area, Vector2 start, Vector2 end, Color upper, Color lower)
    {
        var corners = list.Add(tile.Surface, clip);
        corners[0] = new Corner(ToPixels(new Vector2(area.Left, area.Top)), start, upper);
        corners[1] = new Corner(ToPixels(new Vector2(area.Right, area.Top)), new Vector2(end.X, start.Y), upper);
        corners[2] = new Corner(ToPixels(new Vector2(area.Right, area.Bottom)), end, lower);
        corners[3] = new Corner(ToPixels(new Vector2(area.Left, area.Bottom)), new Vector2(start.X, end.Y), lower);
    }

    /// <summary>A whole tile with its rim on two half axes.</summary>
    private void Quad(in SheetPicture tile, Vector2 centre, Vector2 right, Vector2 up, Color colour) =>
        QuadOfPixels(tile, ToPixels(centre), axisX * right.X + axisY * right.Y, axisX * up.X + axisY * up.Y, colour);

    private void QuadOfPixels(in SheetPicture tile, Vector2 centre, Vector2 right, Vector2 up, Color colour)
    {
        var corners = list.Add(tile.Surface, clip);
        right *= 1 + 2 * tile.Rim.X;
        up *= 1 + 2 * tile.Rim.Y;
        var (start, end) = (tile.At(-tile.Rim.X, -tile.Rim.Y), tile.At(1 + tile.Rim.X, 1 + tile.Rim.Y));
        corners[0] = new Corner(centre - right + up, start, colour);
        corners[1] = new Corner(centre + right + up, new Vector2(end.X, start.Y), colour);
        corners[2] = new Corner(centre + right - up, end, colour);
        corners[3] = new Corner(centre - right - up, new Vector2(start.X, end.Y), colour);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private Vector2 ToPixels(Vector2 place) => origin + axisX * place.X + axisY * place.Y;

    /// <summary>With the painter's alpha, and multiplied by its own, as canvases want it.</summary>
    private Color Ready(Color colour)
    {
        var alpha = colour.A * Alpha / 255;
        return new Color(
            (byte)(colour.R * alpha + 0.5f),
            (byte)(colour.G * alpha + 0.5f),
            (byte)(colour.B * alpha + 0.5f),
            (byte)(alpha * 255 + 0.5f)
        );
    }
}
