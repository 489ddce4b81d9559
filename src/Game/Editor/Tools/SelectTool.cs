namespace Brivo.Editor;

/// <summary>Taps select pieces and let them go, a pull moves them. Where there is nothing to move, it moves the view.</summary>
public sealed class SelectTool(MapEditor editor) : Tool(editor)
{
    private Vector2 start;
    private int touched;

    public override string Icon => "icon-select";

    public override string Hint => EditorTexts.Selecting;

    public override void Begin(Vector2 at) => (start, touched) = (at, Editor.TileAt(at));

    public override void Drag(Vector2 at, in BoardPress press)
    {
        if (!press.Strayed)
            return;
        if (Draft.SelectedPlaces.Count == 0 && touched >= 0)
            Draft.Select(touched);
        if (Draft.SelectedPlaces.Count == 0)
        {
            Editor.View.Hold(start, press.Screen);
            return;
        }
        // The first piece goes from crossing to crossing, and the others keep their places around it.
        Draft.Drop();
        var first = Draft.Selection.First().Position;
        var way = (first + at - start).Snap(SnapGrid.MovingStep) - first;
        Draft.Change(tile => tile.Moved(way));
        if (press.Moved)
            Editor.View.Follow(press.Screen, (10, 30), (10, 20));
    }

    public override void End(Vector2 at, in BoardPress press)
    {
        if (press.Strayed)
        {
            Draft.ReplaceOpposites();
            Editor.Keep();
        }
        else
            Editor.ToggleSelected(touched);
    }

    public override void Paint(Painter painter, Vector2? pointer)
    {
        if (pointer is { } at && Editor.TileAt(at) is >= 0 and var place)
            painter.Outline(Draft.Level.Tiles[place].Footprint, Color.White, 2);
    }
}
