namespace Brivo.Runtime;

public enum TouchPhase
{
    Began,
    Moved,
    Stationary,
    Ended,
    Cancelled,
}

/// <summary>One finger, or the mouse while its button is down.</summary>
/// <param name="Finger">The same from the touch's begin to its end, and never used again.</param>
/// <param name="Position">In screen pixels, from the lower left corner.</param>
/// <param name="Moved">Since the frame before.</param>
public readonly record struct Touch(int Finger, TouchPhase Phase, Vector2 Position, Vector2 Moved)
{
    /// <summary>The finger has left the screen; the touch is told for the last time.</summary>
    public bool Over => Phase is TouchPhase.Ended or TouchPhase.Cancelled;
}
