using Brivo.Arena;
using Brivo.Kit;
using Brivo.Match;
using static Brivo.Kit.Widgets;

namespace Brivo.Editor;

/// <summary>The panels about whole levels: the list, a name for a new one, and the questions before something is lost.</summary>
public sealed class LevelPages : Component
{
    private readonly MapEditor editor;
    private readonly PopUp list,
        namePanel,
        confirm,
        deletePanel;
    private readonly SceneObject cards;
    private readonly TextField name;
    private readonly Label doomed;
    private Action save = () => { },
        forget = () => { };

    public LevelPages(MapEditor editor)
    {
        this.editor = editor;
        _ = new SceneObject("Level pages")
        {
            this,
            PopUp(
                    Hue.Teal,
                    EditorTexts.Levels,
                    1190,
                    610,
                    Scroll(Cells(11).As(out cards)).Within(35, 110, 15, 60),
                    Across(
                            20,
                            SmallButton(Hue.Blue, EditorTexts.SaveAs, () => Then(list!, editor.LevelDesk.SaveCopy)).Sized(260, 68),
                            SmallButton(Hue.Red, EditorTexts.Delete, AskToDelete).Sized(260, 68)
                        )
                        .At(Anchor.Bottom, 0, 22)
                )
                .InTall(744, 1200)
                .As(out list),
            PopUp(
                    Hue.Green,
                    EditorTexts.NameIt,
                    620,
                    290,
                    Down(
                            18,
                            Field(EditorTexts.Name, TakeName).Sized(480, 66).As(out name),
                            SmallButton(Hue.Green, EditorTexts.Save, () => TakeName(name!.Text)).Sized(240, 68)
                        )
                        .At(Anchor.Middle, 0, -14)
                )
                .As(out namePanel),
            PopUp(
                    Hue.Amber,
                    EditorTexts.Unsaved,
                    680,
                    250,
                    Across(
                            24,
                            SmallButton(Hue.Green, EditorTexts.Save, () => Then(confirm!, save)).Sized(240, 72),
                            SmallButton(Hue.Red, EditorTexts.Forget, () => Then(confirm!, forget)).Sized(240, 72)
                        )
                        .At(Anchor.Middle, 0, -14)
                )
                .As(out confirm),
            PopUp(
                    Hue.Red,
                    EditorTexts.Delete,
                    680,
                    270,
                    Down(
                            20,
                            Text("", Words(26), 620).As(out doomed),
                            Across(
                                24,
                                SmallButton(Hue.Green, Texts.No, () => deletePanel!.Hide()),
                                SmallButton(Hue.Red, Texts.Yes, () => Then(deletePanel!, editor.LevelDesk.Delete))
                            )
                        )
                        .At(Anchor.Middle, 0, -14)
                )
                .As(out deletePanel),
        };
        name.Limit = LevelFolder.LongestName;
    }

    /// <summary>One of them lies over the board.</summary>
    public bool IsOpen => list.Object.Active || namePanel.Object.Active || IsAsking;

    /// <summary>A question waits for its answer.</summary>
    public bool IsAsking => confirm.Object.Active || deletePanel.Object.Active;

    /// <summary>Shows the levels to choose from, each as it looks.</summary>
    public void ShowLevels()
    {
        cards.Refill(
            editor
                .LevelDesk.Files.Names.Select(level => Card(level, () => editor.LevelDesk.Load(level)))
                .Prepend(Card("", editor.LevelDesk.CreateNew))
        );
        list.Show();
    }

    public void AskForName()
    {
        name.Text = "";
        namePanel.Show();
        World.Pages.Select(name);
    }

    public void AskToSave(Action save, Action forget)
    {
        (this.save, this.forget) = (save, forget);
        confirm.Show();
    }

    protected override void OnFrame()
    {
        var grid = cards.Need<Grid>();
        grid.Columns = World.Pages.Tall ? 2 : 4;
        grid.Cell = World.Pages.Tall ? new(326, 240) : new(271, 200);
    }

    private void AskToDelete()
    {
        doomed.Text = EditorTexts.ReallyDelete(editor.Draft.LevelName == "" ? EditorTexts.Unnamed : editor.Draft.LevelName);
        Then(list, deletePanel.Show);
    }

    private void TakeName(string text)
    {
        if (editor.LevelDesk.SaveAs(text))
            namePanel.Hide();
        else
            World.Pages.Select(name);
    }

    private SceneObject Card(string level, Action open)
    {
        var why = World.Shared<OwnArenas>()!.Damaged.GetValueOrDefault(level);
        var card = ArenaCard.Build(
            Arenas.FindOwn(level),
            level == "" ? EditorTexts.Unnamed : level,
            why != null ? Hue.Red
                : level == editor.Draft.LevelName ? Hue.Green
                : Hue.Purple,
            () => Then(list, () => editor.LevelDesk.Leave(open)),
            level == "" ? "icon-plus" : "icon-blocks"
        );
        if (why != null)
            card.Add(Text(why, Words(17)).At(Anchor.Top, 0, -12));
        return card;
    }

    private static void Then(PopUp panel, Action next)
    {
        panel.Hide();
        next();
    }
}
