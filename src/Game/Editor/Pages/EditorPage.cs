using Brivo.Kit;
using Brivo.Menus;
using static Brivo.Kit.Widgets;

namespace Brivo.Editor;

/// <summary>Everything around the drawing board, and what little of it stays while the level is tried.</summary>
public sealed class EditorPage : Component
{
    private const float ZoomStep = 5;

    /// <summary>How much larger the buttons are in a window that is nearly square.</summary>
    private const float Roomy = 1.15f;

    private readonly MapEditor editor;
    private readonly SceneObject building,
        playing,
        selectionButtons,
        palette,
        veil;
    private readonly (Tool Tool, Disc Face)[] tools;
    private readonly Label nameLabel;
    private readonly Button undo,
        redo,
        closer,
        farther;
    private (string Name, bool IsSaved)? title;

    public EditorPage(MapEditor editor)
    {
        this.editor = editor;
        Surroundings = new(editor);
        LevelPages = new(editor);
        tools =
        [
            .. editor
                .Tools.Where(static tool => tool.Icon != "")
                .Select(tool => (tool, RoundButton(tool.Icon, () => editor.TakeTool(tool)).Need<Disc>())),
        ];
        _ = new SceneObject("Editor")
        {
            editor,
            editor.TestPlay,
            editor.AdvertPause,
            this,
            new Page { Walked = false },
            new KeyCursor(editor),
            new Shortcuts(editor),
            new SceneObject("Building")
            {
                new SceneObject("Surface") { Place.Fill(), editor.Surface },
                Across(
                        12,
                        RoundButton("icon-home", Leave).Back(),
                        SmallButton(Hue.Slate, "", LevelPages.ShowLevels).Sized(330, 64).As(out nameLabel),
                        RoundButton("icon-save", () => editor.LevelDesk.Save(), Hue.Green),
                        RoundButton("icon-undo", editor.Draft.Undo).As(out undo),
                        RoundButton("icon-redo", editor.Draft.Redo).As(out redo)
                    )
                    .At(Anchor.TopLeft, 24, -16)
                    .InTall(Anchor.TopLeft, 24, -20, 1.25f, Roomy),
                Across(
                        12,
                        RoundButton("icon-sky", Surroundings.OpenOrClose, Hue.Teal),
                        Button(Hue.Green, EditorTexts.Try, "icon-play", () => editor.TestPlay.SetRunning(true)).Sized(250, 84)
                    )
                    .At(Anchor.TopRight, -24, -8)
                    .InTall(Anchor.TopRight, -24, -10, 1.25f, Roomy),
                Down(8, tools.Select(static one => one.Face.Object))
                    .At(Anchor.Left, 24, 30)
                    .InTall(Anchor.BottomLeft, 30, 300, 1.7f, Roomy),
                Down(
                        6,
                        RoundButton("icon-copy", editor.CopySelection, Hue.Blue),
                        RoundButton("icon-flip-x", editor.FlipX, Hue.Blue),
                        RoundButton("icon-flip-y", editor.FlipY, Hue.Blue),
                        RoundButton("icon-turn-left", editor.TurnLeft, Hue.Blue),
                        RoundButton("icon-turn-right", editor.TurnRight, Hue.Blue),
                        RoundButton("icon-erase", editor.Erase, Hue.Red)
                    )
                    .At(Anchor.Right, -24, 10)
                    .InTall(Anchor.BottomRight, -30, 560, 1.7f, Roomy)
                    .As(out selectionButtons),
                new Palette(editor)
                    .Object.At(Anchor.Bottom, 0, 8)
                    .InTall(Anchor.Bottom, 0, 12, 1.5f, growth: 1.3f, spread: 1.2f)
                    .As(out palette),
                Down(
                        6,
                        RoundButton("icon-zoom-in", () => Zoom(-ZoomStep)).As(out closer),
                        RoundButton("icon-zoom-out", () => Zoom(ZoomStep)).As(out farther)
                    )
                    .At(Anchor.BottomRight, -24, 8)
                    .InTall(Anchor.BottomRight, -30, 290, 1.7f, Roomy),
                Surroundings.Object.At(Anchor.Bottom, 0, 8).InTall(Anchor.Bottom, 0, 12, 1.6f),
            }.As(out building),
            SmallButton(Hue.Red, EditorTexts.Back, () => editor.TestPlay.SetRunning(false))
                .Sized(330, 68)
                .At(Anchor.Top, 0, -16)
                .InTall(Anchor.Top, 0, -20, 1.6f)
                .Back()
                .Hidden()
                .As(out playing),
            new SceneObject("Veil") { Place.Fill(), new Veil() }
                .Hidden()
                .As(out veil),
            LevelPages.Object,
            new SceneObject("Notices") { new Place(), Notice.Object }
                .At(Anchor.Top, 0, -140)
                .InTall(Anchor.Top, 0, -180),
            Curtain.Object,
        };
        nameLabel.Object.Within(14, 0, 44, 0).Parent!.Add(Picture("icon-down", 24, 24).At(Anchor.Right, -14, 0));
    }

    public SurroundingsPanel Surroundings { get; }

    public LevelPages LevelPages { get; }

    public Notice Notice { get; } = new();

    public Curtain Curtain { get; } = new();

    /// <summary>Swaps what is for building with what is for playing.</summary>
    public void Show(bool test)
    {
        building.Active = editor.Board.Enabled = !test;
        playing.Active = test;
        veil.Active = !test;
    }

    protected override void OnStart() => Curtain.Clear(0.3f);

    protected override void OnFrame()
    {
        foreach (var (tool, face) in tools)
            face.Hue = tool == editor.Tool ? Hue.Green : Hue.Purple;
        var draft = editor.Draft;
        if (title != (draft.LevelName, draft.IsSaved))
        {
            title = (draft.LevelName, draft.IsSaved);
            nameLabel.Text = (draft.LevelName == "" ? EditorTexts.Unnamed : draft.LevelName) + (draft.IsSaved ? "" : " *");
        }
        selectionButtons.Active = draft.SelectedPlaces.Count > 0;
        palette.Active = !Surroundings.Object.Active;
        (undo.Open, redo.Open) = (draft.CanUndo, draft.CanRedo);
        (closer.Open, farther.Open) = (editor.View.CanZoomIn, editor.View.CanZoomOut);
    }

    /// <summary>Escape first takes back what a finger is just pulling, on the board or off its button.</summary>
    private void Leave()
    {
        if (editor.Surface.Forget())
            return;
        if (palette.GetAllBelow<Button>().FirstOrDefault(static button => button.Pressed) is { } pulled)
            pulled.Forget();
        else
            editor.LevelDesk.Quit();
    }

    private void Zoom(float step)
    {
        editor.Play(EditorSounds.Zoom);
        editor.View.Zoom(step);
    }
}
