using Brivo.Arena;

namespace Brivo.Editor;

/// <summary>How the drawing board is painted. Lines are as wide in pixels however near it is.</summary>
internal static class Brush
{
    private static readonly Placement Ground = new(Vector2.Zero, Vector2.Zero);

    public static void Piece(this Painter painter, TileData tile) => tile.Kind.Look.Paint(painter, Ground, tile.Footprint, tile.Scale);

    /// <summary>Where a piece goes that moves by itself.</summary>
    public static void Way(this Painter painter, TileData tile)
    {
        var way = Arena.PlainTiles.WayOf(tile);
        if (way == Vector2.Zero)
            return;
        painter.Line(tile.Position, tile.Position + way, 3 / painter.PixelsPerUnit, Color.White.Fade(0.5f));
        painter.Outline(tile.Footprint with { Centre = tile.Position + way }, Color.White.Fade(0.5f), 2);
    }

    public static void Fill(this Painter painter, in Footprint shape, Color colour)
    {
        painter.Within = shape.Frame;
        painter.Box(new(0, 0, shape.Size.X, shape.Size.Y), colour, shape.IsRound ? shape.Size.X / 2 : 0);
        painter.Within = null;
    }

    public static void Outline(this Painter painter, in Footprint shape, Color colour, float pixels)
    {
        var width = pixels / painter.PixelsPerUnit;
        if (shape.IsRound)
        {
            painter.Ring(shape.Centre, shape.Size.X / 2, width, colour);
            return;
        }
        var frame = shape.Frame;
        var (across, up) = (frame.Right * shape.Size.X, frame.Up * shape.Size.Y);
        painter.Line(
            [frame.Origin, frame.Origin + across, frame.Origin + across + up, frame.Origin + up, frame.Origin],
            width,
            width,
            colour,
            colour
        );
    }
}
