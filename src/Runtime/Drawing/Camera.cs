namespace Brivo.Runtime;

/// <summary>An upright window onto the flat world.</summary>
public sealed class Camera : Component
{
    private Mirror? mirror;
    private float sizeBefore;
    private float sizeNow;

    /// <summary>Half the height that it sees, in units.</summary>
    public float Size { get; set; } = 10;

    /// <summary>Behind everything; let it be transparent for a camera that adds to the picture of another.</summary>
    public Color Background { get; set; } = new(0x2b, 0x2f, 0x8f);

    /// <summary>Cameras draw from low to high, each over the one before.</summary>
    public int Order { get; init; }

    /// <summary>It sees objects on these layers only.</summary>
    public int Layers { get; set; } = ~0;

    /// <summary>A name that begins with '@', under which sprites and images show what this camera sees; none: the screen does.</summary>
    public string? Target { get; set; }

    /// <summary>Width and height of its target in pixels.</summary>
    public Point TargetSize { get; set; } = new(512, 512);

    /// <summary>The part of the world that it shows.</summary>
    public Area View => ViewOn(Pixels);

    public float PixelsPerUnit => Pixels.Y / (2 * Size);

    internal Mirror Mirror =>
        mirror is { } made && made.Width == TargetSize.X && made.Height == TargetSize.Y
            ? made
            : mirror = new Mirror(TargetSize.X, TargetSize.Y);

    private Vector2 Pixels => Target == null ? World.Input.Screen : TargetSize.ToVector2();

    /// <summary>Pixels from the lower left corner, from a place in the world.</summary>
    public Vector2 ToScreen(Vector2 world) => (world - Object.Position) * PixelsPerUnit + Pixels / 2;

    public Vector2 ToWorld(Vector2 screen) => (screen - Pixels / 2) / PixelsPerUnit + Object.Position;

    internal Area ViewOn(Vector2 pixels) => Area.Around(Object.Position, new Vector2(pixels.X / pixels.Y, 1) * (2 * Size));

    internal bool Sees(SceneObject thing) => (Layers & 1 << thing.Layer) != 0;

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
