using Brivo.Arena;
using Brivo.Kit;
using static Brivo.Kit.Widgets;

namespace Brivo.Editor;

/// <summary>All kinds of pieces on buttons, and a line on what the one in question does.</summary>
public sealed class Palette : Component
{
    private const int Columns = 12;
    private const float Cell = 62, Gap = 4;

    /// <summary>By what they are for: ground, things, what moves, vehicles.</summary>
    private static readonly int[] Kinds = [0, 7, 2, 14, 11, 6, 1, 24, 3, 5, 4, 23, 8, 9, 10, 15, 16, 17, 12, 13, 18, 19, 20, 21];

    private readonly EditorManag editor;
    private readonly Dictionary<int, tileButtonNum> tilesBtn = [];
    private readonly Label hint = new("", Words(21));

    public Palette(EditorManag editor)
    {
        this.editor = editor;
        _ = new SceneObject("Palette")
        {
            this, new Place { Size = new(Columns * (Cell + Gap) + 20, 2 * (Cell + Gap) + 20) }, new Slab(Hue.Night, 22, 0) { Solid = true },
            Cells(Columns, Cell, Cell, Gap, Kinds.Select(Button)).At(Anchor.Middle),
            new SceneObject("Hint") { Place.Fixed(Anchor.Top, 0, 32, 780, 28), hint },
        };
    }

    protected override void OnFrame()
    {
        var placing = editor.OPTION == 4;
        foreach (var (kind, face) in tilesBtn)
            face.Chosen = placing && kind == editor.Type;
        var asked = tilesBtn.Keys.FirstOrDefault(kind => tilesBtn[kind].Object.Need<Button>() is { Hovered: true }, placing ? editor.Type : -1);
        hint.Text = asked >= 0 ? $"{TileKind.All[asked].Name}: {TileKind.All[asked].Use}" : editor.OPTION switch
        {
            0 => EditorTexts.Selecting,
            1 => EditorTexts.Turning,
            2 => EditorTexts.Sizing,
            _ => EditorTexts.Framing,
        };
    }

    private SceneObject Button(int kind)
    {
        var face = tilesBtn[kind] = new(kind);
        return new(TileKind.All[kind].Name) { new Place(), Click(() => editor.ChooseTile(kind)), face };
    }
}
