using Brivo.Arena;

namespace Brivo.Editor;

/// <summary>Pulls a piece larger or smaller by the corner that is nearest to the finger.</summary>
public sealed class SizeTool(MapEditor editor) : Tool(editor)
{
    private TileData? piece;

    /// <summary>The pulled corner, seen from the middle: 1 or −1 along each of the piece's own axes.</summary>
    private Vector2 corner;

    public override string Icon => "icon-size";

    public override string Hint => EditorTexts.Sizing;

    public override void Begin(Vector2 at)
    {
        var touched = Editor.TileAt(at);
        if (touched >= 0 && !Draft.SelectedPlaces.Contains(touched))
            Draft.Select(touched);
        piece = Draft.Selection.Where(tile => tile.Kind.IsScalable).MinBy(tile => Vector2.Distance(tile.Position, at));
        if (piece == null)
            return;
        Draft.Select(Draft.Level.Tiles.IndexOf(piece));
        var own = (at - piece.Position).Turned(-piece.Rotation);
        corner = new(own.X < 0 ? -1 : 1, own.Y < 0 ? -1 : 1);
    }

    public override void Drag(Vector2 at, in BoardPress press)
    {
        if (piece == null || !press.Strayed)
            return;
        // The corner across stays where it is.
        var size = Vector2.Max(piece.Scale, -piece.Scale);
        var across = piece.Position - (corner * size / 2).Turned(piece.Rotation);
        var wanted = Vector2.Max(((at - across).Turned(-piece.Rotation) * corner).Snap(SnapGrid.MovingStep), new(SnapGrid.MovingStep));
        var changed = piece with { Position = across + (corner * wanted / 2).Turned(piece.Rotation), Scale = wanted * piece.Side };
        Draft.Drop();
        Draft.Change(_ => changed);
        Editor.View.Follow(press.Screen, (10, 30), (10, 20));
    }

    public override void End(Vector2 at, in BoardPress press) => Editor.Keep();

    public override void Paint(Painter painter, Vector2? pointer)
    {
        foreach (var tile in Draft.Selection)
            if (tile.Kind.IsScalable)
                for (var i = 0; i < 4; i++)
                {
                    var place = tile.Position + (tile.Scale / 2 * new Vector2(i < 2 ? 1 : -1, i % 2 == 0 ? 1 : -1)).Turned(tile.Rotation);
                    painter.Disc(place, 9 / painter.PixelsPerUnit, Lettering.Ink);
                    painter.Disc(place, 6 / painter.PixelsPerUnit, MapEditor.Marked);
                }
    }
}
