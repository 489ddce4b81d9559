using Brivo.Arena;
using Brivo.Menus;
using Brivo.Services;

namespace Brivo.Editor;

/// <summary>Keeps levels in their files and fetches them from there. Work that no file has yet is never lost without a question.</summary>
public sealed class LevelDesk(MapEditor editor)
{
    private const float SecondsBetweenGuards = 5;

    /// <summary>Waits until the level has a name.</summary>
    private Action? next;

    private LevelData? guarded;

    /// <summary>The player knows that the disk takes nothing now.</summary>
    private bool hasTold;

    public LevelFolder Files => OwnArenas.Files;

    private static OwnArenas OwnArenas => World.Current.Shared<OwnArenas>()!;

    private Draft Draft => editor.Draft;

    private LevelPages Pages => editor.Page.LevelPages;

    /// <summary>Puts on the board what was left unfinished, or else the level that was there last.</summary>
    public void OpenFirst()
    {
        editor.Repeat(Guard, SecondsBetweenGuards, SecondsBetweenGuards);
        if (Unfinished() is var (name, level))
        {
            guarded = level;
            Draft.Open(level, name, isSaved: false);
        }
        else
            LoadAny();
        editor.Show();
    }

    /// <summary>Writes work that isn't saved beside the levels: whatever ends the program, it is there next time.</summary>
    public void Guard()
    {
        var unsaved = Draft.IsSaved ? null : Draft.Level;
        if (unsaved != guarded && Tried(() => Files.KeepUnfinished(Draft.LevelName, unsaved), again: true))
            guarded = unsaved;
    }

    /// <summary>The editor is left.</summary>
    public void Close()
    {
        Guard();
        Files.LetGo();
    }

    /// <summary>The window is being closed.</summary>
    /// <returns>Whether there is a question first.</returns>
    public bool Asks()
    {
        editor.Page.Surroundings.TakeSeen();
        if (Draft.IsSaved)
            return false;
        if (!Pages.IsAsking)
            Leave(GameServices.Instance.Quit);
        return true;
    }

    /// <summary>Does something that takes the level off the board, once its work is saved or given up.</summary>
    public void Leave(Action todo)
    {
        editor.Page.Surroundings.TakeSeen();
        if (Draft.IsSaved)
            todo();
        else
            Pages.AskToSave(
                save: () => Save(todo),
                forget: () =>
                {
                    Draft.Forget();
                    todo();
                }
            );
    }

    /// <summary>Writes the level; one without a name asks for it first.</summary>
    public void Save(Action? then = null)
    {
        if (Draft.Level.Tiles.IsEmpty)
            editor.Refuse(EditorTexts.Empty);
        else if (Draft.LevelName == "")
        {
            next = then;
            Pages.AskForName();
        }
        else if (Write(Draft.LevelName))
            then?.Invoke();
    }

    /// <summary>Asks for another name and writes a second level. Whoever gives none goes on with the first.</summary>
    public void SaveCopy()
    {
        next = null;
        if (Draft.Level.Tiles.IsEmpty)
            editor.Refuse(EditorTexts.Empty);
        else
            Pages.AskForName();
    }

    /// <returns>False where the name won't do.</returns>
    public bool SaveAs(string name)
    {
        name = name.Trim();
        if (!LevelFolder.IsName(name))
            editor.Refuse(EditorTexts.NoName);
        else if (Files.IsTaken(name))
            editor.Refuse(EditorTexts.Taken);
        else if (Write(name))
        {
            next?.Invoke();
            next = null;
            return true;
        }
        return false;
    }

    /// <summary>Puts a level on the board in place of the present one, as far as it can be read.</summary>
    public void Load(string name)
    {
        var level = OwnArenas.Read(name, out var why);
        if (level != null)
        {
            Draft.Open(level, name);
            Remember(name);
            editor.Show(editor.SelectTool);
        }
        if (why != "")
            editor.Refuse(EditorTexts.Damaged(name, why));
    }

    /// <summary>The one that was on the board last, or else the first of those that can be read, if there are any.</summary>
    private void LoadAny()
    {
        var last = editor.World.Preferences.GetText(StoreKey.LastLevel);
        if ((OwnArenas.Plans.FirstOrDefault(plan => plan.Name == last) ?? OwnArenas.Plans.FirstOrDefault()) is { } level)
            Load(level.Name);
    }

    public void CreateNew()
    {
        Draft.Open(LevelData.Empty, "");
        editor.Show();
    }

    /// <summary>Deletes the level's file and puts the first of the others on the board. What has no file is only cleared away.</summary>
    public void Delete()
    {
        var name = Draft.LevelName;
        var deleted = name != "" && Tried(() => Files.Delete(name));
        CreateNew();
        if (!deleted)
            return;
        OwnArenas.Refresh();
        LoadAny();
        editor.Page.Notice.Say(EditorTexts.Deleted(name));
    }

    public void Quit() => Leave(() => editor.World.Scenes.Load(MenuScene.Number));

    private bool Write(string name)
    {
        editor.Page.Surroundings.TakeSeen();
        if (!Tried(() => Files.Save(name, Draft.Level)))
            return false;
        OwnArenas.Refresh();
        Draft.Saved(name);
        Remember(name);
        GameServices.Instance.Analytics.LevelSaved();
        editor.Play(EditorSounds.Saved);
        editor.Page.Notice.Say(EditorTexts.Saved(name));
        return true;
    }

    private void Remember(string level) => editor.World.Preferences.Set(StoreKey.LastLevel, level);

    private (string Name, LevelData Level)? Unfinished()
    {
        (string, LevelData)? found = null;
        string? damaged = null;
        Tried(() => found = Files.Unfinished(out damaged));
        if (damaged != null)
        {
            editor.World.Log.Error($"The unfinished level can't be read whole. It lies in {damaged} now.");
            editor.Refuse(
                found is (var name, { Missing: > 0 and var missing })
                    ? EditorTexts.Damaged(name == "" ? EditorTexts.Unnamed : name, OwnArenas.Missing(missing))
                    : EditorTexts.UnfinishedDamaged
            );
        }
        return found;
    }

    /// <param name="again">It is tried every few seconds, and told only the first time.</param>
    private bool Tried(Action work, bool again = false)
    {
        try
        {
            work();
            hasTold = false;
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            if (again && hasTold)
                return false;
            hasTold = true;
            editor.World.Log.Error($"The levels can't be changed: {error.Message}");
            editor.Refuse(EditorTexts.CantWrite);
            return false;
        }
    }
}
