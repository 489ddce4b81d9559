using Brivo.Arena;
using Brivo.Kit;
using static Brivo.Kit.Widgets;

namespace Brivo.Editor;

/// <summary>All kinds of pieces on buttons, and a line on what the one in question does.</summary>
public sealed class Palette : Component
{
    /// <summary>Of all buttons side by side. The more there are, the smaller they are.</summary>
    private const float Width = 788;

    private const float Gap = 4;

    /// <summary>By what they are for: ground, things, what moves, vehicles, and then what nobody has put among them.</summary>
    private static readonly int[] Kinds =
    [
        .. ((int[])[0, 7, 2, 14, 11, 6, 1, 24, 3, 5, 4, 23, 8, 9, 10, 15, 16, 17, 12, 13, 18, 19, 20, 21]).Union(
            Enumerable.Range(0, TileKind.All.Count).Where(static kind => !TileKind.All[kind].IsSetting)
        ),
    ];

    /// <summary>In two rows.</summary>
    private static readonly int Columns = (Kinds.Length + 1) / 2;

    private static readonly float Cell = (Width + Gap) / Columns - Gap;

    private readonly MapEditor editor;
    private readonly Dictionary<int, TileFace> faces = [];
    private readonly Label hint = new("", Plain(20)) { Fits = true };

    public Palette(MapEditor editor)
    {
        this.editor = editor;
        _ = new SceneObject("Palette")
        {
            this,
            new Place(Width + Gap + 20, 2 * (Cell + Gap) + 20),
            new Slab(Hue.Night, 22, 0) { Solid = true },
            Cells(Columns, Cell, Cell, Gap, Kinds.Select(Button)).At(Anchor.Middle),
            new SceneObject("Hint")
            {
                new Place(),
                new Row { Padding = new(18, 6) },
                new Group { Solid = false },
                new Plate(Hue.Ink.Fade(0.65f), 18),
                new SceneObject("Words") { new Place(), hint },
            }.At(Anchor.Top, 0, 42),
        };
    }

    protected override void OnFrame()
    {
        foreach (var (kind, face) in faces)
            face.Chosen = editor.Tool is PlaceTool && kind == editor.ChosenKind;
        hint.Text = Hint();
    }

    /// <summary>On the button under the mouse; otherwise on what a press on the board does.</summary>
    private string Hint()
    {
        if (
            World.Pages.Hovered?.Object is { } button
            && (
                button.Get<TileFace>()?.Hint
                ?? editor.Tools.FirstOrDefault(tool => tool.Icon == button.Name)?.Hint
                ?? EditorTexts.Of(button.Name)
            )
                is { } use
        )
            return use;
        return editor.Draft.Level.Tiles.IsEmpty ? EditorTexts.First : editor.Tool.Hint;
    }

    private SceneObject Button(int kind)
    {
        var (face, button) = (faces[kind] = new(kind), Click(null));
        button.WentDown.Add(() => editor.ChooseTile(kind));
        button.WentUp.Add(editor.Drop);
        return new(TileKind.All[kind].Name) { new Place(), button, face };
    }
}
