namespace Brivo.Editor;

/// <summary>Taps select pieces and let them go, a pull moves them. Where there is nothing to move, it moves the view.</summary>
public sealed class SelectTool(EditorManag editor) : Tool(editor)
{
    private Vector2 start;
    private int touched;

    public override string Icon => "icon-select";

    public override string Hint => EditorTexts.Selecting;

    public override void Begin(Vector2 at) => (start, touched) = (at, Editor.PickTouchedTile(at));

    public override void Drag(Vector2 at, in Press press)
    {
        if (!press.Strayed)
            return;
        if (Draft.selectTiles.Count == 0 && touched >= 0)
            Draft.Select(touched);
        if (Draft.selectTiles.Count == 0)
        {
            Editor.View.Hold(start, press.Screen);
            return;
        }
        // The first piece goes from crossing to crossing, and the others keep their places around it.
        Draft.Drop();
        var first = Draft.Selection.First().Position;
        var way = (first + at - start).Snap(Grid.Fine) - first;
        Draft.Change(tile => tile.Moved(way));
        if (press.Moved)
            Editor.View.Follow(press.Screen, (10, 30), (10, 20));
    }

    public override void End(Vector2 at, in Press press)
    {
        if (press.Strayed)
            Editor.Keep();
        else
            Editor.ToggleTouchedTile(touched);
    }

    public override void Paint(Painter painter, Vector2? pointer)
    {
        if (pointer is { } at && Editor.PickTouchedTile(at) is >= 0 and var place)
            painter.Outline(Draft.Level.Tiles[place].Footprint, Color.White, 2);
    }
}
