namespace Brivo.Runtime;

/// <summary>An upright window onto the flat world.</summary>
public sealed class Camera : Component
{
    /// <summary>Half the height that it sees, in units.</summary>
    public float Size { get; set; } = 10;

    public Color Background { get; set; } = new(0x2b, 0x2f, 0x8f);

    /// <summary>Cameras draw from low to high, each over the one before.</summary>
    public int Order { get; set; }

    /// <summary>A name under which sprites can show what this camera sees; none draws to the screen.</summary>
    public string? Target { get; set; }

    /// <summary>Pixels from the lower left corner, from a place in the world.</summary>
    public Vector2 ToScreen(Vector2 world) => (world - Object.Position) * PixelsPerUnit + World.Input.Screen / 2;

    public Vector2 ToWorld(Vector2 screen) => (screen - World.Input.Screen / 2) / PixelsPerUnit + Object.Position;

    public float PixelsPerUnit => World.Input.Screen.Y / (2 * Size);
}
