namespace Brivo.Editor;

/// <summary>The camera over the drawing board: it zooms, is pulled about, and goes along where a finger works at the window's edge.</summary>
public sealed class EditorView : Component
{
    /// <summary>Half the height that is seen.</summary>
    private const float Nearest = 10,
        Farthest = 110;

    /// <summary>Below, there is only sea: the view springs back.</summary>
    private const float Lowest = -17;

    private Vector2? grabbed;

    /// <summary>The size to which it zooms, and the place that stays where it is meanwhile.</summary>
    private (float Size, Vector2 Around)? zooming;

    public Camera Lens { get; } = new() { Size = 15 };

    /// <summary>Set by whoever knows that the mouse is over the board and not over a button.</summary>
    public bool IsFree { get; set; }

    public bool CanZoomIn => Lens.Size > Nearest + 0.01f;

    public bool CanZoomOut => Lens.Size < Farthest - 0.01f;

    private Vector2? Pointer => World.Input.Pointer;

    /// <summary>A place on the board, from pixels of the window.</summary>
    public Vector2 At(Vector2 screen) => Lens.ToWorld(screen);

    /// <param name="step">Half the height that is seen more.</param>
    public void Zoom(float step, Vector2? around = null)
    {
        var from = zooming?.Size ?? Lens.Size;
        zooming = (Math.Clamp(from + step, Nearest, Farthest), around ?? Object.Position);
    }

    /// <summary>Keeps a place of the board under a finger.</summary>
    public void Hold(Vector2 place, Vector2 under) => Object.Position += place - At(under);

    /// <summary>Two fingers keep the places under them.</summary>
    public void Pinch(in Touch one, in Touch other)
    {
        var (before, now) = ((one.Position - one.Moved, other.Position - other.Moved), (one.Position, other.Position));
        var place = At((before.Item1 + before.Item2) / 2);
        Lens.Size = Math.Clamp(
            Lens.Size * Vector2.Distance(before.Item1, before.Item2) / Math.Max(1, Vector2.Distance(now.Item1, now.Item2)),
            Nearest,
            Farthest
        );
        Hold(place, (now.Item1 + now.Item2) / 2);
    }

    /// <summary>Goes along near the window's edges.</summary>
    /// <param name="screen">Where the finger is.</param>
    /// <param name="side">Percent of the width from which on it goes, and those that count as no speed.</param>
    /// <param name="height">The same from top and bottom.</param>
    public void Follow(Vector2 screen, (float Edge, float Still) side, (float Edge, float Still) height)
    {
        var place = 100 * screen / World.Input.Screen;
        Object.Position += new Vector2(Speed(place.X, side), Speed(place.Y, height)) * World.Time.Delta;
    }

    public void Show(Vector2 middle, float size)
    {
        zooming = null;
        (Object.Position, Lens.Size) = (middle, size);
    }

    protected override void OnFrame()
    {
        if (IsFree && World.Input.Wheel.Y != 0 && Pointer is { } at)
            Zoom(-World.Input.Wheel.Y * 0.15f * Lens.Size, At(at));
        Pull();
        if (zooming is var (size, around))
        {
            var under = Lens.ToScreen(around);
            Lens.Size += (size - Lens.Size) * Math.Min(1, 14 * World.Time.RealDelta);
            Hold(around, under);
            if (Math.Abs(size - Lens.Size) < 0.005f * size)
                (Lens.Size, zooming) = (size, null);
        }
        if (Object.Position.Y < Lowest)
            Object.Position += new Vector2(0, (Lowest - Object.Position.Y) * 0.06f);
    }

    private static float Speed(float place, (float Edge, float Still) band) =>
        place < band.Edge ? place - band.Still
        : place > 100 - band.Edge ? place - 100 + band.Still
        : 0;

    private void Pull()
    {
        if (!World.Input.Pulls || Pointer is not { } at)
            grabbed = null;
        else if (grabbed is { } place)
            Hold(place, at);
        else if (IsFree)
            grabbed = At(at);
    }
}
