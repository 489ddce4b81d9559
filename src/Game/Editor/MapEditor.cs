using System.Collections.Immutable;
using Brivo.Arena;
using Brivo.Services;
using Brivo.Sound;

namespace Brivo.Editor;

/// <summary>Runs the map editor: which tool is in use, what it works with, and what its buttons do.</summary>
public sealed partial class MapEditor : Component
{
    /// <summary>The colour of what is selected.</summary>
    public static readonly Color Marked = new(255, 214, 60);

    private SceneObject? surroundings;
    private int sea = -1;
    private Vector2 start;

    public MapEditor()
    {
        (SelectTool, PlaceTool) = (new(this), new(this));
        Tools = [SelectTool, new TurnTool(this), new SizeTool(this), new FrameTool(this), PlaceTool];
        Tool = PlaceTool;
        Surface = new(this);
        Board = new(this) { Order = DrawingBoard.OverTheSea };
        TestPlay = new(this);
        LevelDesk = new(this);
        AdvertPause = new(this);
        Page = new(this);
    }

    /// <summary>That of the open editor.</summary>
    public static MapEditor? Instance => World.Current.Shared<MapEditor>();

    public Draft Draft { get; } = new();

    public EditorView View { get; } = new();

    public DrawingBoard Board { get; }

    public TouchSurface Surface { get; }

    public TestPlay TestPlay { get; }

    public LevelDesk LevelDesk { get; }

    public AdvertPause AdvertPause { get; }

    public EditorPage Page { get; }

    public ImmutableArray<Tool> Tools { get; }

    public Tool Tool { get; private set; }

    /// <summary>The kind of piece that is placed.</summary>
    public int ChosenKind { get; private set; }

    /// <summary>The middle of what is selected.</summary>
    public Vector2 SelectionMiddle =>
        Draft.Selection.Aggregate(Vector2.Zero, (sum, tile) => sum + tile.Position) / Math.Max(1, Draft.SelectedPlaces.Count);

    /// <summary>For whoever changes what is there.</summary>
    public SelectTool SelectTool { get; }

    private PlaceTool PlaceTool { get; }

    public void TakeTool(Tool tool)
    {
        Tool = tool;
        if (tool is FrameTool)
            Draft.Select();
        AdvertPause.Check();
    }

    /// <summary>Takes a kind of piece, to place it.</summary>
    public void ChooseTile(int kind)
    {
        (ChosenKind, Tool) = (kind, PlaceTool);
        Draft.Select();
    }

    /// <summary>A piece that was pulled off its button lands where the finger leaves the board.</summary>
    public void Drop()
    {
        foreach (var touch in World.Input.Touches)
            if (touch.Phase == TouchPhase.Ended && World.Pages.Find(touch.Position / World.Pages.Scale)?.Get<TouchSurface>() != null)
                PlaceTool.Drop(View.At(touch.Position), new(touch.Position, Moved: false, Strayed: false));
    }

    /// <summary>A finger goes down beside all buttons.</summary>
    /// <returns>False where that only puts something away.</returns>
    public bool BeginTouch() => !Page.Surroundings.PutAway();

    /// <summary>The piece in front at a place, as its place in the list; −1 for none.</summary>
    public int TileAt(Vector2 at)
    {
        var (found, tiles) = (-1, Draft.Level.Tiles);
        for (var place = 0; place < tiles.Length; place++)
            if (
                !tiles[place].Kind.IsSetting
                && tiles[place].Footprint.Contains(at)
                && (found < 0 || tiles[place].Kind.GivesMotion || !tiles[found].Kind.GivesMotion)
            )
                found = place;
        return found;
    }

    /// <summary>Selects a piece, or lets it go; beside all pieces, lets all go.</summary>
    public void ToggleSelected(int place)
    {
        if (place >= 0)
            Play(EditorSounds.Select);
        Draft.Select(
            place < 0 ? []
            : Draft.SelectedPlaces.Contains(place) ? Draft.SelectedPlaces.Where(other => other != place)
            : [.. Draft.SelectedPlaces, place]
        );
    }

    /// <summary>Makes what was tried a step, or says why that can't be.</summary>
    public void Keep()
    {
        var many = Draft.Level.Tiles.Length > LevelData.Most;
        if (!Draft.Keep())
            Refuse(many ? EditorTexts.TooMany : EditorTexts.TooFar);
    }

    public void Play(Clip sound, float volume = 0.6f) => SoundEffects.Play(sound, volume);

    /// <summary>Says why something can't be done.</summary>
    public void Refuse(string why)
    {
        Play(CommonSounds.Wrong);
        Page.Notice.Say(why);
    }

    /// <summary>Shows where the fighters start in a level that was just opened.</summary>
    /// <param name="tool">With which a builder goes on; none: he places pieces.</param>
    public void Show(Tool? tool = null)
    {
        TakeTool(tool ?? PlaceTool);
        // It would go on showing the sky of the level before.
        Page.Surroundings.PutAway();
        // All four starts are seen, however narrow the window is.
        View.Show(Draft.Level.Spawn, 15 * Math.Max(1, 0.9f * World.Input.Screen.Y / World.Input.Screen.X));
    }

    protected override void OnCreate() => World.Share(this);

    protected override void OnStart()
    {
        World.Shared<Backdrop>()!.Show(Level.Air, Limits.None);
        GameServices.Instance.KeepsWindowOpen = LevelDesk.Asks;
        LevelDesk.OpenFirst();
        GameServices.Instance.Analytics.EditorOpened();
    }

    protected override void OnDestroy()
    {
        LevelDesk.Close();
        GameServices.Instance.KeepsWindowOpen = null;
    }

    protected override void OnFrame()
    {
        LevelSky.Show(World, Page.Surroundings.Sky);
        // The fighters would soon stand outside the picture.
        if (start != Draft.Level.Spawn)
            View.Show(start = Draft.Level.Spawn, View.Lens.Size);
        if (sea == Draft.Level.Water)
            return;
        sea = Draft.Level.Water;
        surroundings?.Destroy();
        surroundings = World.Spawn(Level.Surroundings(sea));
    }
}
