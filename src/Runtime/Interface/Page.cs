namespace Brivo.Runtime;

/// <summary>The root of an interface tree, drawn over the world. It fills the window and is at least 1280 wide and 720 high in its own units.</summary>
public sealed class Page : Overlay
{
    /// <summary>Keys and pads walk through its controls. Off where they steer the play; escape still presses its back button.</summary>
    public bool Walked { get; set; } = true;

    /// <summary>Screen pixels in one of the page's units.</summary>
    public float Scale => Math.Max(1e-3f, Math.Min(World.Input.Screen.X / 1280, World.Input.Screen.Y / 720));

    public Vector2 Size => World.Input.Screen / Scale;

    public Placement Placement => new(Vector2.Zero, Size);

    protected internal override void Paint(Painter painter) { }

    protected internal override void OnEnable() => World.Pages.Add(this);

    protected internal override void OnDisable() => World.Pages.Remove(this);
}
