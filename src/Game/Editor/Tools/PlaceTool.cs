using Brivo.Arena;

namespace Brivo.Editor;

/// <summary>Puts a new piece on the board: most are pulled to their size, the others come as they are.</summary>
public sealed class PlaceTool(MapEditor editor) : Tool(editor)
{
    /// <summary>Real seconds within which the same piece at the same place comes from a double click. Later it is meant: two engines pull more than one.</summary>
    private const double Doubled = 0.4;

    private Vector2 from;
    private TileData? tile;
    private bool open;
    private double placedAt;

    public override string Hint => EditorTexts.Of(Kind);

    private TileKind Kind => TileKind.All[Editor.ChosenKind];

    public override void Begin(Vector2 at)
    {
        Editor.Play(EditorSounds.PlaceBegins);
        (from, tile, open) = (at.Snap(SnapGrid.PlacingStep), null, true);
    }

    public override void Drag(Vector2 at, in BoardPress press)
    {
        tile = Made(from, at);
        Editor.View.Follow(press.Screen, (20, 20), (20, 20));
    }

    public override void End(Vector2 at, in BoardPress press)
    {
        Editor.Play(EditorSounds.PlaceEnds);
        open = false;
        var before = placedAt;
        placedAt = Editor.World.Time.Real;
        if (tile == null || Draft.Level.Tiles is [.., var last] && last == tile && placedAt - before < Doubled)
            return;
        Draft.Try(new(Draft.Level.Tiles.Add(tile)), Draft.Level.Tiles.Length);
        Draft.ReplaceOpposites();
        Editor.Keep();
    }

    public override void Cancel() => open = false;

    /// <summary>Puts a piece down as it comes.</summary>
    public void Drop(Vector2 at, in BoardPress press)
    {
        Begin(at);
        Drag(at, press);
        End(at, press);
    }

    public override void Paint(Painter painter, Vector2? pointer)
    {
        if (open)
            Show(painter, tile, 1);
        else if (pointer is { } at)
            Show(painter, Made(at.Snap(SnapGrid.PlacingStep), at), 0.45f);
    }

    private static void Show(Painter painter, TileData? shown, float alpha)
    {
        if (shown == null)
            return;
        painter.Alpha = alpha;
        painter.Piece(shown);
        painter.Alpha = 1;
        painter.Outline(shown.Footprint, Color.White, 2);
        painter.Way(shown);
    }

    /// <summary>What a pull from a place makes.</summary>
    private TileData Made(Vector2 start, Vector2 at) => Kind.IsScalable ? Pulled(start, at) : Single(at);

    private TileData Single(Vector2 at) => new(Editor.ChosenKind, at.Snap(SnapGrid.PlacingStep), 0, Vector2.One);

    /// <summary>At least one cell of the grid: the one in which the finger is.</summary>
    private TileData Pulled(Vector2 start, Vector2 at)
    {
        var (end, way) = (at.Snap(SnapGrid.PlacingStep), at - start);
        end = new(Reach(start.X, end.X, way.X), Reach(start.Y, end.Y, way.Y));
        return new(Editor.ChosenKind, (start + end) / 2, 0, Vector2.Max(end - start, start - end));
    }

    private static float Reach(float start, float end, float way) =>
        start != end ? end : start + (way > 0 ? SnapGrid.PlacingStep : -SnapGrid.PlacingStep);
}
