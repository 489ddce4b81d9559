namespace Brivo.Editor;

/// <summary>What a finger does on the drawing board.</summary>
public abstract class Tool(MapEditor editor)
{
    /// <summary>The picture on its button; none for a tool that has no button of its own.</summary>
    public virtual string Icon => "";

    /// <summary>What a press on the board does with it.</summary>
    public abstract string Hint { get; }

    protected MapEditor Editor { get; } = editor;

    protected Draft Draft => Editor.Draft;

    /// <param name="at">On the board, like the others.</param>
    public abstract void Begin(Vector2 at);

    /// <summary>In every frame while the finger is down, whether it moves or not.</summary>
    public abstract void Drag(Vector2 at, in BoardPress press);

    public abstract void End(Vector2 at, in BoardPress press);

    /// <summary>The finger was taken away: nothing was meant by it.</summary>
    public virtual void Cancel() => Draft.Drop();

    /// <summary>Shows what a press does.</summary>
    /// <param name="pointer">Where the mouse is, if it is over the board.</param>
    public virtual void Paint(Painter painter, Vector2? pointer) { }
}

/// <summary>A finger on the board.</summary>
/// <param name="Screen">Where it is now, in pixels.</param>
/// <param name="Moved">It moved in this frame.</param>
/// <param name="Strayed">It has moved so far that more than a tap is meant.</param>
public readonly record struct BoardPress(Vector2 Screen, bool Moved, bool Strayed);
