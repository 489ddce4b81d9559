namespace Brivo.Editor;

/// <summary>Turns what is selected around its middle, as far as the finger goes around it.</summary>
public sealed class TurnTool(MapEditor editor) : Tool(editor)
{
    /// <summary>Degrees; pieces that were turned alike fit each other.</summary>
    private const float Step = 5;

    /// <summary>Of half the height that is seen: so near to the middle, the smallest way would be up to half a turn.</summary>
    private const float Near = 1 / 30f;

    private Vector2 middle,
        last;
    private float swept;

    public override string Icon => "icon-turn";

    public override string Hint => EditorTexts.Turning;

    public override void Begin(Vector2 at)
    {
        if (Draft.SelectedPlaces.Count == 0 && Editor.TileAt(at) is >= 0 and var touched)
            Draft.Select(touched);
        (middle, last, swept) = (Editor.SelectionMiddle, at, 0);
    }

    public override void Drag(Vector2 at, in BoardPress press)
    {
        if (!press.Strayed)
            return;
        if (Vector2.Distance(last, middle) > Near * Editor.View.Lens.Size)
            swept += MathF.IEEERemainder((at - middle).Angle() - (last - middle).Angle(), 360);
        last = at;
        Draft.Drop();
        Draft.Change(tile => tile.Turned(middle, Step * MathF.Round(swept / Step)));
    }

    public override void End(Vector2 at, in BoardPress press) => Editor.Keep();

    public override void Paint(Painter painter, Vector2? pointer)
    {
        if (Draft.SelectedPlaces.Count > 0 && pointer is { } at)
            painter.Line(Editor.SelectionMiddle, at, 2 / painter.PixelsPerUnit, MapEditor.Marked);
    }
}
