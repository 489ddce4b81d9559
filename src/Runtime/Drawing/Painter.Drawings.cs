namespace Brivo.Runtime;

public sealed partial class Painter
{
    /// <summary>A drawing by its name, stretched over an area.</summary>
    /// <param name="angle">Degrees around the area's centre.</param>
    public void Drawing(string name, Area area, Color tint, float angle = 0)
    {
        var half = area.Size / 2;
        if (Find(name, area.Size) is { } drawing)
            Whole(
                drawing,
                area.Centre,
                SceneObject.Turn(new Vector2(half.X, 0), angle),
                SceneObject.Turn(new Vector2(0, half.Y), angle),
                Ready(tint)
            );
    }

    /// <summary>Only a part of a drawing, itself given in shares from 0 to 1: a bar that is half full.</summary>
    public void Part(string name, Area area, Area part, Color tint)
    {
        if (Find(name, area.Size) is { } drawing)
            Piece(
                drawing,
                new Area(
                    area.Left + part.Left * area.Width,
                    area.Bottom + part.Bottom * area.Height,
                    part.Width * area.Width,
                    part.Height * area.Height
                ),
                new Vector2(part.Left, 1 - part.Top),
                new Vector2(part.Right, 1 - part.Bottom),
                Ready(tint)
            );
    }

    /// <summary>The first share of a drawing, clockwise from the top: a cooldown.</summary>
    public void Pie(string name, Area area, float share, Color tint)
    {
        var art = Drawings.Need(name);
        var tile = atlas.Icon(art, DensityOf(art, area.Size));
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
        var drawing = atlas.Drawing(art, PixelsPerUnit);
        var colour = Ready(tint);
        var edge = Math.Min(border, Math.Min(area.Width, area.Height) / 2);
        Span<float> across = [0, edge / area.Width, 1 - edge / area.Width, 1],
            up = [0, edge / area.Height, 1 - edge / area.Height, 1];
        Span<float> u = [0, border / art.Width, 1 - border / art.Width, 1],
            v = [0, border / art.Height, 1 - border / art.Height, 1];
        for (var y = 0; y < 3; y++)
        for (var x = 0; x < 3; x++)
            Piece(
                drawing,
                new Area(
                    area.Left + across[x] * area.Width,
                    area.Top - up[y + 1] * area.Height,
                    (across[x + 1] - across[x]) * area.Width,
                    (up[y + 1] - up[y]) * area.Height
                ),
                new Vector2(u[x], v[y]),
                new Vector2(u[x + 1], v[y + 1]),
                colour
            );
    }

    /// <summary>A whole drawing on two half axes; a negative one mirrors it.</summary>
    internal void Picture(Art art, Vector2 centre, Vector2 right, Vector2 up, Color tint)
    {
        var density = 2 * PixelsPerUnit * Sharpness(right.Length() / art.Width, up.Length() / art.Height);
        Whole(atlas.Drawing(art, density, zooms: true), centre, right, up, Ready(tint));
    }

    /// <summary>What a camera sees, on two half axes.</summary>
    internal void Mirrored(string name, Vector2 centre, Vector2 right, Vector2 up, Color tint)
    {
        if (Find(name, Vector2.One) is { } drawing)
            Whole(drawing, centre, right, up, Ready(tint));
    }

    /// <summary>Copies of a drawing side by side on two half axes; the first begins in the upper left corner.</summary>
    /// <param name="size">Of the whole in the drawing's own measures.</param>
    /// <param name="scroll">In copies.</param>
    internal void Tiled(Art art, Vector2 centre, Vector2 right, Vector2 up, Vector2 size, Vector2 scroll, Color tint)
    {
        var drawing = atlas.Drawing(art, 2 * PixelsPerUnit * right.Length() / (size.X * Art.PerUnit), wrap: true, zooms: true);
        var colour = Ready(tint);
        var copies = Whole(size / art.Size);
        var start = new Vector2(scroll.X - MathF.Floor(scroll.X), scroll.Y - MathF.Floor(scroll.Y));
        for (var y = -start.Y; y < copies.Y; y++)
        for (var x = -start.X; x < copies.X; x++)
        {
            var (from, to) = (
                new Vector2(Math.Max(x, 0), Math.Max(y, 0)),
                new Vector2(Math.Min(x + 1, copies.X), Math.Min(y + 1, copies.Y))
            );
            if (to.X <= from.X || to.Y <= from.Y)
                continue;
            // At the edges of the whole no copy follows, so the rim must not shine through.
            var (first, last) = (new Vector2(from.X - x, from.Y - y), new Vector2(to.X - x, to.Y - y));
            first += drawing.Rim / 2 * new Vector2(from.X == 0 ? 1 : 0, from.Y == 0 ? 1 : 0);
            last -= drawing.Rim / 2 * new Vector2(to.X == copies.X ? 1 : 0, to.Y == copies.Y ? 1 : 0);
            var (across, down) = (2 * (axisX * right.X + axisY * right.Y) / copies.X, -2 * (axisX * up.X + axisY * up.Y) / copies.Y);
            var corner = ToPixels(centre - right + up) + across * from.X + down * from.Y;
            Patch(drawing, first, last, corner, across * (to.X - from.X), down * (to.Y - from.Y), colour);
        }
    }

    /// <summary>What lacks a hair of a whole copy is meant to be one.</summary>
    private static Vector2 Whole(Vector2 copies)
    {
        var whole = Vector2.Round(copies);
        return new Vector2(
            Math.Abs(copies.X - whole.X) < 1e-3f ? whole.X : copies.X,
            Math.Abs(copies.Y - whole.Y) < 1e-3f ? whole.Y : copies.Y
        );
    }

    /// <summary>A drawing as sharp as that size needs, or what a camera sees; none while that camera is off.</summary>
    private Drawn? Find(string name, Vector2 size)
    {
        if (name.StartsWith('@'))
            return stage?.Mirror(name) is { } mirror ? new Drawn(mirror.Mosaic) : null;
        var art = Drawings.Need(name);
        return atlas.Drawing(art, DensityOf(art, size));
    }

    private float DensityOf(Art art, Vector2 size) => PixelsPerUnit * Sharpness(size.X / art.Width, size.Y / art.Height);

    /// <summary>What is stretched far in one direction only is the same all along it, and is as sharp as the other needs.</summary>
    private static float Sharpness(float across, float up) => Math.Min(Math.Max(across, up), 4 * Math.Min(across, up));
}
