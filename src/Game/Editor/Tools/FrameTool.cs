using Brivo.Arena;

namespace Brivo.Editor;

/// <summary>Pulls a frame: what it touches is selected, or let go if it already was. One that touches nothing lets all go.</summary>
public sealed class FrameTool(MapEditor editor) : Tool(editor)
{
    private Vector2 from;

    /// <summary>Where the finger is, in pixels: the view may move on below it.</summary>
    private Vector2 finger;
    private bool open;

    public override string Icon => "icon-frame";

    public override string Hint => EditorTexts.Framing;

    private Footprint Frame
    {
        get
        {
            var to = Editor.View.At(finger);
            return new((from + to) / 2, 0, Vector2.Max(to - from, from - to));
        }
    }

    public override void Begin(Vector2 at) => (from, finger, open) = (at, Editor.View.Lens.ToScreen(at), true);

    public override void Drag(Vector2 at, in BoardPress press)
    {
        finger = press.Screen;
        Editor.View.Follow(press.Screen, press.Moved ? (30, 30) : (20, 20), (20, 20));
    }

    public override void End(Vector2 at, in BoardPress press)
    {
        open = false;
        var caught = Caught().ToList();
        Editor.Play(caught.Count > 0 ? EditorSounds.Select : EditorSounds.Nothing);
        Draft.Select(caught.Count > 0 ? [.. Draft.SelectedPlaces.Except(caught), .. caught.Except(Draft.SelectedPlaces)] : []);
    }

    public override void Cancel() => open = false;

    public override void Paint(Painter painter, Vector2? pointer)
    {
        if (!open)
            return;
        painter.Fill(Frame, MapEditor.Marked.Fade(0.15f));
        painter.Outline(Frame, MapEditor.Marked, 2);
        foreach (var place in Caught())
            painter.Outline(Draft.Level.Tiles[place].Footprint, Color.White, 2);
    }

    private IEnumerable<int> Caught() =>
        Enumerable
            .Range(0, Draft.Level.Tiles.Length)
            .Where(place => Draft.Level.Tiles[place] is { Kind.IsSetting: false } tile && tile.Footprint.Touches(Frame));
}
