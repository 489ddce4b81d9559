namespace Brivo.Runtime;

/// <summary>An upright window onto the flat world.</summary>
public sealed class Camera : Component
{
    private float sizeBefore;
    private float sizeNow;

    /// <summary>Half the height that it sees, in units.</summary>
    public float Size { get; set; } = 10;

    /// <summary>Behind everything.</summary>
    public Color Background { get; set; } = new(0x2b, 0x2f, 0x8f);

    /// <summary>The part of the world that it shows.</summary>
    public Area View => ViewOn(World.Input.Screen);

    public float PixelsPerUnit => World.Input.Screen.Y / (2 * Size);

    /// <summary>Pixels from the lower left corner, from a place in the world.</summary>
    public Vector2 ToScreen(Vector2 world) => (world - Object.Position) * PixelsPerUnit + World.Input.Screen / 2;

    public Vector2 ToWorld(Vector2 screen) => (screen - World.Input.Screen / 2) / PixelsPerUnit + Object.Position;

    internal Area ViewOn(Vector2 pixels) => Area.Around(Object.Position, new Vector2(pixels.X / pixels.Y, 1) * (2 * Size));

    /// <summary>The size lies between two frames just as the places of objects do.</summary>
    internal void Remember() => sizeBefore = Size;

    internal void ShowBetween(float share)
    {
        sizeNow = Size;
        if (sizeBefore > 0)
            Size = MathHelper.Lerp(sizeBefore, Size, share);
    }

    internal void ShowNow() => Size = sizeNow;

    protected internal override void OnEnable() => World.Stage.Add(this);

    protected internal override void OnDisable() => World.Stage.Remove(this);
}
