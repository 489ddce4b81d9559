namespace Brivo.Runtime;

/// <summary>What one finger, or the mouse, does on a page. Places are in the page's units from its lower left corner.</summary>
/// <param name="Moved">The way since the last call.</param>
/// <param name="Inside">It is over the thing that it went down on.</param>
/// <param name="Cancelled">The finger was taken away and not lifted: nothing was meant by it.</param>
public readonly record struct Pointer(int Finger, Vector2 Position, Vector2 Moved, bool Inside, bool Cancelled);

/// <summary>A component that fingers can touch. It keeps a finger that went down on it until that is lifted, and has one at a time.</summary>
public interface ITouchable
{
    /// <summary>True keeps the finger even where it pulls at a scroll view around.</summary>
    bool KeepsDrag => true;

    void PointerDown(in Pointer pointer);

    void PointerDrag(in Pointer pointer) { }

    void PointerUp(in Pointer pointer) { }
}
