namespace Brivo.Runtime;

public enum TouchPhase { Began, Moved, Stationary, Ended, Cancelled }

/// <summary>One finger, or the mouse while its button is down.</summary>
/// <param name="Finger">Stays the same from the touch's begin to its end.</param>
/// <param name="Position">In screen pixels, from the lower left corner.</param>
public readonly record struct Touch(int Finger, TouchPhase Phase, Vector2 Position, Vector2 Moved);

/// <summary>What the players' hands do: fingers, keys and pads, as they stand in this frame.</summary>
public sealed class Hands
{
    /// <summary>The size of the window's inside in pixels.</summary>
    public Vector2 Screen { get; set; } = new(1280, 720);

    public IReadOnlyList<Touch> Touches => throw new NotImplementedException();

    internal void BeginFrame(World world) { }
}
