using System.Runtime.CompilerServices;

namespace Brivo.Runtime;

/// <summary>Fills one frame: whatever it is told to paint lies over what came before. Measures are those of the view; up is up.</summary>
public sealed partial class Painter
{
    private readonly Atlas atlas;
    private readonly DrawList list;
    private Rectangle clip;
    private Vector2 origin, axisX, axisY;
    private float scale;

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
            (axisX, axisY) = (new Vector2(place.Right.X, -place.Right.Y) * scale, new Vector2(place.Up.X, -place.Up.Y) * scale);
            origin = new Vector2(place.Origin.X - View.Left, View.Top - place.Origin.Y) * scale;
            PixelsPerUnit = Math.Max(axisX.Length(), axisY.Length());
        }
    }

    /// <summary>A drawing by its name, stretched over an area.</summary>
    /// <param name="angle">Degrees around the area's centre.</param>
    public void Drawing(string name, Area area, Color tint, float angle = 0)
    {
        var half = area.Size / 2;
        Quad(Tile(name, area.Size), area.Centre, SceneObject.Turn(new Vector2(half.X, 0), angle), SceneObject.Turn(new Vector2(0, half.Y), angle), Ready(tint));
    }

    /// <summary>Only a part of a drawing, itself given in shares from 0 to 1: a bar that is half full.</summary>
    public void Part(string name, Area area, Area part, Color tint)
    {
        var tile = Tile(name, area.Size);
        Piece(tile, area, part, Ready(tint));
    }

    /// <summary>The first share of a drawing, clockwise from the top: a cooldown.</summary>
    public void Pie(string name, Area area, float share, Color tint)
    {
        var tile = Tile(name, area.Size);
        var colour = Ready(tint);
        const int slices = 8;
        for (var i = 0; i < slices && i < share * slices; i++)
        {
            // Each slice is an eighth of the turn or what is left of it, out to the area's edge.
            var (from, to) = (Rim(i / (float)slices), Rim(Math.Min((i + 1f) / slices, share)));
            var middle = new Vector2(0.5f);
            Quad(tile, area, [middle, from, to, to], colour);
        }

        static Vector2 Rim(float turn)
        {
            var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
            return new Vector2(0.5f) + new Vector2(sin, -cos) * (0.5f / Math.Max(Math.Abs(sin), Math.Abs(cos)));
        }
    }

    /// <summary>A drawing whose border keeps its width while the middle stretches.</summary>
    /// <param name="border">In units of the drawing, which are the page's pixels.</param>
    public void Framed(string name, Area area, float border, Color tint)
    {
        var art = Drawings.Need(name);
        var tile = atlas.Drawing(art, PixelsPerUnit);
        var colour = Ready(tint);
        var edge = Math.Min(border, Math.Min(area.Width, area.Height) / 2);
        Span<float> across = [0, edge / area.Width, 1 - edge / area.Width, 1], up = [0, edge / area.Height, 1 - edge / area.Height, 1];
        Span<float> u = [0, border / art.Width, 1 - border / art.Width, 1], v = [0, border / art.Height, 1 - border / art.Height, 1];
        for (var y = 0; y < 3; y++)
            for (var x = 0; x < 3; x++)
                Piece(tile, new Area(area.Left + across[x] * area.Width, area.Top - up[y + 1] * area.Height, (across[x + 1] - across[x]) * area.Width, (up[y + 1] - up[y]) * area.Height),
                    tile.At(u[x], v[y]), tile.At(u[x + 1], v[y + 1]), colour, colour);
    }

    /// <summary>A plain area with round corners.</summary>
    public void Box(Area area, Color colour, float radius = 0) => Box(area, colour, colour, radius);

    /// <summary>An area whose colour runs from top to bottom.</summary>
    public void Box(Area area, Color top, Color bottom, float radius = 0)
    {
        if (area.Width <= 0 || area.Height <= 0)
            return;
        radius = Math.Min(radius, Math.Min(area.Width, area.Height) / 2);
        var round = radius * PixelsPerUnit >= 0.5f;
        var tile = round ? atlas.Disc(radius * PixelsPerUnit) : atlas.Square();
        var pixel = 1 / PixelsPerUnit;
        // The corners with their soft rims, then what lies between them, stretched from the tile's middle.
        var edge = round ? radius : Math.Min(pixel, Math.Min(area.Width, area.Height) / 2);
        var rim = round ? tile.Rim * 2 * radius : new Vector2(pixel);
        var inner = round ? 0.5f : tile.Rim.X;
        Span<float> x = [area.Left - rim.X, area.Left + edge, area.Right - edge, area.Right + rim.X];
        Span<float> y = [area.Top + rim.Y, area.Top - edge, area.Bottom + edge, area.Bottom - rim.Y];
        Span<float> share = [-tile.Rim.X, inner, 1 - inner, 1 + tile.Rim.X];
        for (var row = 0; row < 3; row++)
        {
            var (upper, lower) = (Ready(Blend(y[row])), Ready(Blend(y[row + 1])));
            for (var column = 0; column < 3; column++)
                if (x[column + 1] > x[column] && y[row] > y[row + 1])
                    Piece(tile, new Area(x[column], y[row + 1], x[column + 1] - x[column], y[row] - y[row + 1]),
                        tile.At(share[column], share[row]), tile.At(share[column + 1], share[row + 1]), upper, lower);
        }

        Color Blend(float height) => top == bottom ? top : Colours.Blend(top, bottom, Math.Clamp((area.Top - height) / area.Height, 0, 1));
    }

    public void Disc(Vector2 centre, float radius, Color colour)
    {
        var tile = atlas.Disc(radius * PixelsPerUnit);
        Quad(tile, centre, new Vector2(radius, 0), new Vector2(0, radius), Ready(colour));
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

    /// <summary>A clip that ends when this is disposed of.</summary>
    public readonly struct Clipping : IDisposable
    {
        private readonly Painter painter;
        private readonly Rectangle before;

        internal Clipping(Painter painter, Rectangle before) => (this.painter, this.before) = (painter, before);

        public void Dispose() => painter.clip = before;
    }

    /// <summary>A whole drawing on two half axes; a negative one mirrors it.</summary>
    internal void Picture(Art art, Vector2 centre, Vector2 right, Vector2 up, Color tint)
    {
        var density = 2 * PixelsPerUnit * Math.Max(right.Length() / art.Width, up.Length() / art.Height);
        Quad(atlas.Drawing(art, density), centre, right, up, Ready(tint));
    }

    internal void Mirrored(string name, Vector2 centre, Vector2 right, Vector2 up, Color tint) => Quad(Tile(name, Vector2.One), centre, right, up, Ready(tint));

    /// <summary>Copies of a drawing side by side on two half axes; the first begins in the upper left corner.</summary>
    /// <param name="size">Of the whole in the drawing's own measures.</param>
    /// <param name="scroll">In copies.</param>
    internal void Tiled(Art art, Vector2 centre, Vector2 right, Vector2 up, Vector2 size, Vector2 scroll, Color tint)
    {
        var tile = atlas.Drawing(art, 2 * PixelsPerUnit * right.Length() / (size.X * Art.PerUnit), wrap: true);
        var colour = Ready(tint);
        var copies = size / art.Size;
        var start = new Vector2(scroll.X - MathF.Floor(scroll.X), scroll.Y - MathF.Floor(scroll.Y));
        for (var y = -start.Y; y < copies.Y; y++)
            for (var x = -start.X; x < copies.X; x++)
            {
                var (from, to) = (new Vector2(Math.Max(x, 0), Math.Max(y, 0)), new Vector2(Math.Min(x + 1, copies.X), Math.Min(y + 1, copies.Y)));
                if (to.X <= from.X || to.Y <= from.Y)
                    continue;
                // At the edges of the whole no copy follows, so the rim must not shine through.
                var (first, last) = (new Vector2(from.X - x, from.Y - y), new Vector2(to.X - x, to.Y - y));
                first += tile.Rim / 2 * new Vector2(from.X == 0 ? 1 : 0, from.Y == 0 ? 1 : 0);
                last -= tile.Rim / 2 * new Vector2(to.X == copies.X ? 1 : 0, to.Y == copies.Y ? 1 : 0);
                (first, last) = (tile.At(first.X, first.Y), tile.At(last.X, last.Y));
                (from, to) = (from / copies * 2 - Vector2.One, to / copies * 2 - Vector2.One);
                var corners = list.Add(tile.Surface, clip);
                corners[0] = new Corner(ToPixels(centre + right * from.X - up * from.Y), first, colour);
                corners[1] = new Corner(ToPixels(centre + right * to.X - up * from.Y), new Vector2(last.X, first.Y), colour);
                corners[2] = new Corner(ToPixels(centre + right * to.X - up * to.Y), last, colour);
                corners[3] = new Corner(ToPixels(centre + right * from.X - up * to.Y), new Vector2(first.X, last.Y), colour);
            }
    }

    /// <summary>A drawing, or what a camera sees, as sharp as that size needs.</summary>
    private Tile Tile(string name, Vector2 size)
    {
        if (name.StartsWith('@'))
            return new Tile(stage!.Mirror(name), Vector2.Zero, Vector2.One, Vector2.Zero);
        var art = Drawings.Need(name);
        return atlas.Drawing(art, PixelsPerUnit * Math.Max(size.X / art.Width, size.Y / art.Height));
    }

    /// <summary>A part of a tile at that part's place in an area.</summary>
    private void Piece(in Tile tile, Area area, Area part, Color colour) => Piece(
        tile, new Area(area.Left + part.Left * area.Width, area.Bottom + part.Bottom * area.Height, part.Width * area.Width, part.Height * area.Height),
        tile.At(part.Left, 1 - part.Top), tile.At(part.Right, 1 - part.Bottom), colour, colour);

    private void Piece(in Tile tile, Area area, Vector2 start, Vector2 end, Color upper, Color lower)
    {
        var corners = list.Add(tile.Surface, clip);
        corners[0] = new Corner(ToPixels(new Vector2(area.Left, area.Top)), start, upper);
        corners[1] = new Corner(ToPixels(new Vector2(area.Right, area.Top)), new Vector2(end.X, start.Y), upper);
        corners[2] = new Corner(ToPixels(new Vector2(area.Right, area.Bottom)), end, lower);
        corners[3] = new Corner(ToPixels(new Vector2(area.Left, area.Bottom)), new Vector2(start.X, end.Y), lower);
    }

    /// <summary>Any four points of a tile, in shares from its upper left corner, at their places in an area.</summary>
    private void Quad(in Tile tile, Area area, ReadOnlySpan<Vector2> points, Color colour)
    {
        var corners = list.Add(tile.Surface, clip);
        for (var i = 0; i < 4; i++)
            corners[i] = new Corner(ToPixels(new Vector2(area.Left + points[i].X * area.Width, area.Top - points[i].Y * area.Height)), tile.At(points[i].X, points[i].Y), colour);
    }

    /// <summary>A whole tile with its rim on two half axes.</summary>
    private void Quad(in Tile tile, Vector2 centre, Vector2 right, Vector2 up, Color colour) =>
        QuadOfPixels(tile, ToPixels(centre), axisX * right.X + axisY * right.Y, axisX * up.X + axisY * up.Y, colour);

    private void QuadOfPixels(in Tile tile, Vector2 centre, Vector2 right, Vector2 up, Color colour)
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
        return new Color((byte)(colour.R * alpha + 0.5f), (byte)(colour.G * alpha + 0.5f), (byte)(colour.B * alpha + 0.5f), (byte)(alpha * 255 + 0.5f));
    }
}
