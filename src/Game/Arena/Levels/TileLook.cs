using Brivo.Kit;

namespace Brivo.Arena;

/// <summary>How a piece looks, in play, on the drawing board and on its button: a block in three colours, or a drawing of its own.</summary>
public sealed record TileLook(uint Upper, uint Lower, uint Light)
{
    private const float Outline = 0.12f,
        Round = 0.29f,
        Tooth = 0.42f;

    /// <summary>Pixels below which nobody could make a detail out.</summary>
    private const float Legible = 7;

    private readonly string drawing = "";

    public TileLook(string drawing)
        : this(0, 0, 0) => this.drawing = drawing;

    /// <summary>A drawing in its middle, which stays upright.</summary>
    public string? Emblem { get; init; }

    /// <summary>The emblem shows a direction, and turns with the piece.</summary>
    public bool EmblemTurns { get; init; }

    /// <summary>The colour of what grows on it.</summary>
    public uint? Cover { get; init; }

    public bool HasSpikes { get; init; }

    /// <param name="ground">Where a unit of the level, and its origin, are for the painter.</param>
    public void Paint(Painter painter, in Placement ground, in Footprint at, Vector2 scale)
    {
        if (drawing != "")
        {
            painter.Within = ground.Around(at.Centre, at.Rotation, at.Size, scale);
            painter.Drawing(drawing, new(0, 0, at.Size.X, at.Size.Y), Color.White);
        }
        else
        {
            // Whichever side is up has the light, and the grass.
            var quarter = (int)MathF.Round(at.Rotation / 90);
            var size = quarter % 2 == 0 ? at.Size : new(at.Size.Y, at.Size.X);
            painter.Within = ground.Around(at.Centre, at.Rotation - 90 * quarter, size, Vector2.One);
            PaintBlock(painter, new(0, 0, size.X, size.Y));
            if (Emblem != null && Math.Min(1.6f, 0.7f * Math.Min(size.X, size.Y)) is var emblem && emblem * painter.PixelsPerUnit > Legible)
            {
                var room = new Vector2(emblem);
                painter.Within = ground.Around(at.Centre, EmblemTurns ? at.Rotation : at.Rotation - 90 * quarter, room, Vector2.One);
                painter.Drawing(Emblem, new(0, 0, room.X, room.Y), Color.White);
            }
        }
        painter.Within = null;
    }

    private void PaintBlock(Painter painter, Area area)
    {
        if (HasSpikes)
            area = PaintTeeth(painter, area);
        var inside = area.Grow(-Outline / 2);
        painter.Box(area.Grow(Outline / 2), Hue.Ink, Round + Outline / 2);
        painter.Box(inside, Colours.Hex(Light), Round - Outline / 2);
        painter.Box(
            inside with
            {
                Height = inside.Height - Math.Min(0.1f, inside.Height / 4),
            },
            Colours.Hex(Upper),
            Colours.Hex(Lower),
            Round - Outline / 2
        );
        if (Cover is { } cover)
            PaintCover(painter, inside, Colours.Hex(cover));
    }

    private void PaintCover(Painter painter, Area inside, Color colour)
    {
        var depth = Math.Min(0.24f, inside.Height / 3);
        painter.Box(new(inside.Left, inside.Top - 0.1f - depth, inside.Width, depth), colour, Math.Min(0.1f, depth / 2));
        if (depth * painter.PixelsPerUnit < Legible / 4)
            return;
        var tufts = Math.Max(1, (int)MathF.Round(inside.Width / 2.5f));
        for (var i = 0; i < tufts; i++)
            painter.Drawing(
                "tile-tufts",
                new(inside.Left + inside.Width * i / tufts, inside.Top - 0.1f - 2 * depth, inside.Width / tufts, 1.1f * depth),
                colour
            );
    }

    /// <summary>Points on all four sides.</summary>
    /// <returns>What is left for the block between them.</returns>
    private Area PaintTeeth(Painter painter, Area area)
    {
        var length = Math.Min(Tooth, Math.Min(area.Width, area.Height) / 4);
        var body = area.Grow(-length);
        Row(new(body.Left, body.Top), Vector2.UnitX, body.Width, 0);
        Row(new(body.Right, body.Top), -Vector2.UnitY, body.Height, -90);
        Row(new(body.Right, body.Bottom), -Vector2.UnitX, body.Width, 180);
        Row(new(body.Left, body.Bottom), Vector2.UnitY, body.Height, 90);
        return body;

        void Row(Vector2 from, Vector2 along, float way, float angle)
        {
            var teeth = Math.Max(1, (int)MathF.Round(way / 0.62f));
            var outwards = new Vector2(-along.Y, along.X) * (length / 2);
            for (var i = 0; i < teeth; i++)
                painter.Drawing(
                    "tile-tooth",
                    Area.Around(from + along * (way * (i + 0.5f) / teeth) + outwards, new(way / teeth, length * 1.25f)),
                    Color.White,
                    angle
                );
        }
    }
}
