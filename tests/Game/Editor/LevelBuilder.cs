using Brivo.Arena;
using Brivo.Editor;
using Brivo.Tests.Game.Menus;

namespace Brivo.Tests.Game.Editor;

/// <summary>Somebody at the drawing board. Places are those of the level.</summary>
internal sealed class LevelBuilder(string? folder = null) : MenuUser(folder, scene: EditorScene.Number)
{
    public MapEditor Editor => MapEditor.Instance!;

    public Brivo.Arena.LevelData Level => Editor.Draft.Level;

    public IEnumerable<TileData> Pieces => Level.Pieces;

    public IEnumerable<TileData> Selected => Editor.Draft.Selection;

    /// <summary>Pulls from place to place, in some frames.</summary>
    public void Pull(Vector2 from, Vector2 to)
    {
        // The view may move meanwhile.
        var (start, end) = (Screen(from), Screen(to));
        Down(from);
        for (var i = 1; i <= 8; i++)
        {
            World.Input.Slide(1, Vector2.Lerp(start, end, i / 8f));
            World.Frame(0.02f);
        }
        Up();
    }

    public void Tap(Vector2 at)
    {
        Down(at);
        Up();
    }

    public void Down(Vector2 at)
    {
        World.Input.PutDown(1, Screen(at));
        World.Play(0.06f);
    }

    public void Up()
    {
        World.Input.Lift(1);
        World.Play(0.06f);
    }

    public void Type(string text)
    {
        foreach (var letter in text)
            World.Input.Type(letter);
        World.Play(1);
    }

    private Vector2 Screen(Vector2 place) => Editor.View.Lens.ToScreen(place);
}
