using Brivo.Arena;

namespace Brivo.Editor;

/// <summary>The level on the drawing board: what is selected of it, the way back, and whether its file knows of it all.</summary>
public sealed class Draft
{
    private const int MostStepsBack = 500;

    private readonly List<State> past = [],
        future = [];
    private State now = new(LevelData.Empty, []),
        tried = new(LevelData.Empty, []);
    private LevelData kept = LevelData.Empty;

    /// <summary>A step was undone, or done again.</summary>
    public Signal Stepped { get; } = new();

    /// <summary>As it is seen, also while a finger still changes it.</summary>
    public LevelData Level => tried.Level;

    /// <summary>Places in its list of pieces.</summary>
    public IReadOnlyList<int> SelectedPlaces => tried.Selected;

    /// <summary>That of its file; empty for a level without one.</summary>
    public string LevelName { get; private set; } = "";

    public bool IsSaved => now.Level.Equals(kept);

    public bool CanUndo => past.Count > 0;

    public bool CanRedo => future.Count > 0;

    public IEnumerable<TileData> Selection => SelectedPlaces.Select(place => Level.Tiles[place]);

    /// <summary>Another level lies on the board.</summary>
    /// <param name="isSaved">Its file holds it.</param>
    public void Open(LevelData level, string name, bool isSaved = true)
    {
        past.Clear();
        future.Clear();
        now = tried = new(level, []);
        (kept, LevelName) = (isSaved ? level : LevelData.Empty, name);
    }

    /// <summary>Its file holds it as it is now.</summary>
    public void Saved(string name) => (kept, LevelName) = (now.Level, name);

    /// <summary>Nobody wants what isn't saved.</summary>
    public void Forget() => kept = now.Level;

    public void Select(params IEnumerable<int> places) => now = tried = tried with { Selected = [.. places] };

    /// <summary>Shows a change that may still be taken back.</summary>
    public void Try(LevelData level, params IEnumerable<int> selected) => tried = new(level, [.. selected]);

    /// <summary>Changes every selected piece.</summary>
    public void Change(Func<TileData, TileData> change) => tried = Changed(now, change);

    /// <summary>Forgets what was tried.</summary>
    public void Drop() => tried = now;

    /// <summary>What is selected takes the place of rotors under it that turn the other way: both together hold the piece under them still, and one may hide the other.</summary>
    public void ReplaceOpposites()
    {
        var kept = Enumerable
            .Range(0, Level.Tiles.Length)
            .Where(place => SelectedPlaces.Contains(place) || !Selection.Any(fresh => AreOpposites(fresh, Level.Tiles[place])))
            .ToList();
        Try(new([.. kept.Select(place => Level.Tiles[place])]), SelectedPlaces.Select(place => kept.IndexOf(place)));

        static bool AreOpposites(TileData one, TileData other) => one.Spin * other.Spin < 0 && one.Footprint.Touches(other.Footprint);
    }

    /// <summary>Makes what was tried a step that can be undone. What no file could hold is forgotten.</summary>
    /// <returns>False where it was too much.</returns>
    public bool Keep()
    {
        if (tried.Level.Tiles.Length > LevelData.Most || tried.Level.Tiles.Any(tile => !tile.IsSound))
        {
            Drop();
            return false;
        }
        if (!tried.Level.Equals(now.Level))
        {
            past.Add(now);
            future.Clear();
            if (past.Count > MostStepsBack)
                past.RemoveAt(0);
        }
        now = tried;
        return true;
    }

    public void Undo() => Step(past, future);

    public void Redo() => Step(future, past);

    private static State Changed(State state, Func<TileData, TileData> change)
    {
        var tiles = state.Level.Tiles.ToBuilder();
        foreach (var place in state.Selected)
            tiles[place] = change(tiles[place]);
        return state with { Level = new(tiles.ToImmutable()) };
    }

    private void Step(List<State> from, List<State> to)
    {
        if (from.Count == 0)
            return;
        to.Add(now);
        now = tried = from[^1];
        from.RemoveAt(from.Count - 1);
        Stepped.Tell();
    }

    private sealed record State(LevelData Level, IReadOnlyList<int> Selected);
}
