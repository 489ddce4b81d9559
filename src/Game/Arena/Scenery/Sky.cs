namespace Brivo.Arena;

public enum Moon
{
    None,
    Half,
    Full,
}

/// <summary>The colours over an arena, and its moon.</summary>
public sealed record Sky(Color Top, Color Bottom, Moon Moon = Moon.None)
{
    /// <summary>A blue day.</summary>
    public static readonly Sky Day = new(new(0.3f, 0.48f, 0.87f), new(0.8f, 0.88f, 1));

    /// <summary>Heights between which it runs from bottom to top; none: it fills the view, wherever the camera is.</summary>
    public (float Low, float High)? Span { get; init; }

    /// <summary>Something else fills the background.</summary>
    public bool IsHidden { get; init; }
}
