using Brivo.Arena;
using Brivo.Kit;
using Brivo.Match;
using static Brivo.Kit.Widgets;

namespace Brivo.Editor;

/// <summary>The panels about whole levels: the list, a name for a new one, and the questions before something is lost.</summary>
public sealed class LevelPages : Component
{
    private readonly EditorManag editor;
    private readonly PopUp list, mapTextInput, confirm, DeleteMapScreen;
    private readonly SceneObject cards;
    private readonly TextField name;
    private readonly Label doomed;
    private Action save = () => { }, forget = () => { };

    public LevelPages(EditorManag editor)
    {
        this.editor = editor;
        _ = new SceneObject("Level pages")
        {
            this,
            PopUp(Hue.Teal, EditorTexts.Levels, 1190, 610,
                Scroll(1140, 440, Cells(5, 214, 164, 11).As(out cards)).At(Anchor.Top, 10, -60),
                Across(20,
                    SmallButton(Hue.Blue, EditorTexts.SaveAs, () => Then(list!, editor.Levels.copyMap)).Sized(260, 68),
                    SmallButton(Hue.Red, EditorTexts.Delete, AskToDelete).Sized(260, 68)).At(Anchor.Bottom, 0, 22)).As(out list),
            PopUp(Hue.Green, EditorTexts.NameIt, 620, 290,
                Down(18, Field(EditorTexts.Name, TakeName).Sized(480, 66).As(out name), SmallButton(Hue.Green, EditorTexts.Save, () => TakeName(name!.Text)).Sized(240, 68)).At(Anchor.Middle, 0, -14)).As(out mapTextInput),
            PopUp(Hue.Amber, EditorTexts.Unsaved, 680, 250,
                Across(24,
                    SmallButton(Hue.Green, EditorTexts.Save, () => Then(confirm!, save)).Sized(240, 72),
                    SmallButton(Hue.Red, EditorTexts.Forget, () => Then(confirm!, forget)).Sized(240, 72)).At(Anchor.Middle, 0, -14)).As(out confirm),
            PopUp(Hue.Red, EditorTexts.Delete, 680, 270,
                Down(20,
                    Text("", Words(26)).As(out doomed),
                    Across(24,
                        SmallButton(Hue.Green, Texts.No, () => DeleteMapScreen!.Hide()),
                        SmallButton(Hue.Red, Texts.Yes, () => Then(DeleteMapScreen!, editor.Levels.DMap)))).At(Anchor.Middle, 0, -14)).As(out DeleteMapScreen),
        };
    }

    /// <summary>One of them lies over the board.</summary>
    public bool IsOpen => list.Object.Active || mapTextInput.Object.Active || confirm.Object.Active || DeleteMapScreen.Object.Active;

    /// <summary>Shows the levels to choose from, each as it looks.</summary>
    public void LoadMap()
    {
        cards.Refill(editor.Levels.saveManag.saveFiles.Select(level => Card(level, () => editor.Levels.LoadMap(level))).Prepend(Card("", editor.Levels.CreateNewMap)));
        list.Show();
    }

    public void AskForName()
    {
        name.Text = "";
        mapTextInput.Show();
        World.Pages.Select(name);
    }

    public void AskToSave(Action save, Action forget)
    {
        (this.save, this.forget) = (save, forget);
        confirm.Show();
    }

    private void AskToDelete()
    {
        doomed.Text = EditorTexts.ReallyDelete(editor.Draft.MapNameFile == "" ? EditorTexts.Unnamed : editor.Draft.MapNameFile);
        Then(list, DeleteMapScreen.Show);
    }

    private void TakeName(string text)
    {
        if (editor.Levels.endEditFileName(text))
            mapTextInput.Hide();
        else
            World.Pages.Select(name);
    }

    private SceneObject Card(string level, Action open) => ArenaCard.Build(
        Arenas.FindOwn(level), 214, 164, level == "" ? EditorTexts.Unnamed : level, level == editor.Draft.MapNameFile ? Hue.Green : Hue.Purple,
        () => Then(list, () => editor.Levels.Leave(open)), level == "" ? "icon-plus" : "icon-blocks");

    private static void Then(PopUp panel, Action next)
    {
        panel.Hide();
        next();
    }
}
