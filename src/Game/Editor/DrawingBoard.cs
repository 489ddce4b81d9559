using System.Collections.Immutable;
using Brivo.Arena;
using Brivo.Fighters;

namespace Brivo.Editor;

/// <summary>The drawing board: the grid, the level as it stands before anything in it moves, and what a press would do.</summary>
public sealed class DrawingBoard(MapEditor editor) : Visual
{
    /// <summary>What lies in it should be seen while one builds.</summary>
    public const int OverTheSea = 60;

    private static readonly Color Lines = Color.White.Fade(0.13f),
        Axis = Color.White.Fade(0.35f);

    private readonly List<(Vector2 From, Vector2 To)> ties = [];

    /// <summary>The pieces for which the ties hold.</summary>
    private ImmutableArray<TileData> tied = [];

    public override Area Bounds => World.Stage.Camera!.View;

    private Draft Draft => editor.Draft;

    protected override void Paint(Painter painter)
    {
        PaintGrid(painter);
        foreach (var tile in Draft.Level.Tiles)
            if (!tile.Kind.IsSetting && painter.View.Touches(tile.Footprint.Bounds.Grow(0.5f)))
                painter.Piece(tile);
        foreach (var tile in Draft.Level.Tiles)
            painter.Way(tile);
        PaintTies(painter);
        PaintStarts(painter);
        foreach (var tile in Draft.Selection)
        {
            painter.Fill(tile.Footprint, MapEditor.Marked.Fade(0.25f));
            painter.Outline(tile.Footprint, MapEditor.Marked, 3);
        }
        PaintMiddle(painter);
        editor.Tool.Paint(painter, editor.Surface.Pointer);
    }

    private static void PaintGrid(Painter painter)
    {
        var (view, width) = (painter.View, 1 / painter.PixelsPerUnit);
        // Lines that lie too close together would only be a veil.
        var step = SnapGrid.PlacingStep * painter.PixelsPerUnit < 14 ? 4 * SnapGrid.PlacingStep : SnapGrid.PlacingStep;
        for (var x = step * MathF.Ceiling(view.Left / step); x < view.Right; x += step)
            painter.Box(new(x - width / 2, view.Bottom, width, view.Height), x == 0 ? Axis : Lines);
        for (var y = step * MathF.Ceiling(view.Bottom / step); y < view.Top; y += step)
            painter.Box(new(view.Left, y - width / 2, view.Width, width), y == 0 ? Axis : Lines);
    }

    /// <summary>The place around which the selection turns, and over which it is mirrored.</summary>
    private void PaintMiddle(Painter painter)
    {
        if (Draft.SelectedPlaces.Count == 0)
            return;
        var pixel = 1 / painter.PixelsPerUnit;
        painter.Ring(editor.SelectionMiddle, 10 * pixel, 8 * pixel, Lettering.Ink);
        painter.Ring(editor.SelectionMiddle, 10 * pixel, 4 * pixel, MapEditor.Marked);
    }

    /// <summary>Where the four fighters begin.</summary>
    private void PaintStarts(Painter painter)
    {
        var starts = Draft.Level.Starts;
        for (var slot = starts.Count - 1; slot >= 0; slot--)
            painter.Drawing("start-figure", Area.Around(starts[slot] + new Vector2(0, 2.55f), new(2.95f, 5.1f)), TeamColour.Bright[slot]);
    }

    /// <summary>What drives what, what turns on what, and where bodywork is welded.</summary>
    private void PaintTies(Painter painter)
    {
        var tiles = Draft.Level.Tiles;
        if (tied != tiles)
        {
            tied = tiles;
            ties.Clear();
            foreach (var tile in tiles)
                if (LevelAssembler.TiedTo(tiles, tile) is >= 0 and var other)
                    ties.Add((tile.Position, tiles[other].Position));
            ties.AddRange(LevelAssembler.Seams(tiles).Select(static seam => (seam, seam)));
        }
        var width = 3 / painter.PixelsPerUnit;
        foreach (var (from, to) in ties)
        {
            painter.Line(from, to, width, Color.White.Fade(0.7f));
            painter.Disc(to, 2 * width, Color.White);
        }
    }
}
