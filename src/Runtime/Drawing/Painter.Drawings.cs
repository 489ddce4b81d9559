namespace Brivo.Runtime;

public sealed partial class Painter
{
    /// <summary>So little of a drawing, as a share of its height, is a single row.</summary>
    private const float Row = 1e-4f;

    /// <summary>A drawing by its name, stretched over an area.</summary>
    /// <param name="angle">Degrees around the area's centre.</param>
    public void Drawing(string name, Area area, Color tint, float angle = 0)
    {
        var half = area.Size / 2;
        var art = Drawings.Need(name);
        var density = PixelsPerUnit * Sharpness(area.Width / art.Width, area.Height / art.Height);
        Whole(
            atlas.Mosaics.Find(art, density),
            area.Centre,
            SceneObject.Turn(new Vector2(half.X, 0), angle),
            SceneObject.Turn(new Vector2(0, half.Y), angle),
            Ready(tint)
        );
    }

    /// <summary>A whole drawing on two half axes; a negative one mirrors it.</summary>
    internal void Picture(Art art, Vector2 centre, Vector2 right, Vector2 up, Color tint)
    {
        var density = 2 * PixelsPerUnit * Sharpness(right.Length() / art.Width, up.Length() / art.Height);
        Whole(atlas.Mosaics.Find(art, density, zooms: true), centre, right, up, Ready(tint));
    }

    /// <summary>Copies of a drawing side by side on two half axes; the first begins in the upper left corner.</summary>
    /// <param name="size">Of the whole in the drawing's own measures.</param>
    /// <param name="scroll">In copies.</param>
    /// <param name="beyond">How far its highest and lowest row go on, in the drawing's own measures.</param>
    internal void Tiled(
        Art art,
        Vector2 centre,
        Vector2 right,
        Vector2 up,
        Vector2 size,
        Vector2 scroll,
        (float Above, float Below) beyond,
        Color tint
    )
    {
        var drawing = atlas.Mosaics.Find(art, 2 * PixelsPerUnit * right.Length() / (size.X * Art.PerUnit), wrap: true, zooms: true);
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
            across *= to.X - from.X;
            Patch(drawing, first, last, corner, across, down * (to.Y - from.Y), colour);
            if (from.Y == 0 && beyond.Above > 0)
            {
                var above = down * (beyond.Above / art.Size.Y);
                Patch(drawing, first, new(last.X, first.Y + Row), corner - above, across, above, colour);
            }
            if (to.Y == copies.Y && beyond.Below > 0)
                Patch(
                    drawing,
                    new(first.X, last.Y - Row),
                    last,
                    corner + down * (to.Y - from.Y),
                    across,
                    down * (beyond.Below / art.Size.Y),
                    colour
                );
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

    /// <summary>What is stretched far in one direction only is the same all along it, and is as sharp as the other needs.</summary>
    private static float Sharpness(float across, float up) => Math.Min(Math.Max(across, up), 4 * Math.Min(across, up));
}
