namespace Brivo.Runtime;

/// <summary>A window onto its first child, which may be larger and can be pulled about. What lies outside is neither seen nor touched.</summary>
public sealed class ScrollView : Component, ITouchable
{
    /// <summary>Page units that one notch of the mouse wheel scrolls.</summary>
    private const float Notch = 90;

    /// <summary>How fast its speed dies away, per second.</summary>
    private const float Friction = 4;

    /// <summary>Beyond its ends it follows the finger only so far.</summary>
    private const float Stretch = 0.35f;

    private Vector2 position;

    /// <summary>Page units by which the content is larger than the view.</summary>
    private Vector2 room;

    /// <summary>How far it has been pulled past its ends.</summary>
    private Vector2 beyond;

    private Vector2 speed;
    private double movedAt;
    private bool held;

    public bool Sideways { get; init; }

    public bool Upright { get; init; } = true;

    /// <summary>Page units by which its content is painted beyond its edges: room for what surrounds a control there.</summary>
    public float Overhang { get; init; }

    /// <summary>Shows where the view stands, and moves it.</summary>
    public Slider? Bar { get; init; }

    /// <summary>How far it is scrolled: (0, 0) shows the left and upper end, (1, 1) the other one. Setting it stops the view.</summary>
    public Vector2 Position
    {
        get => position;
        set
        {
            (speed, beyond) = (Vector2.Zero, Vector2.Zero);
            Put(value);
        }
    }

    /// <summary>Told whenever the position changes, whoever moved it.</summary>
    public Signal<Vector2> Changed { get; } = new();

    public void PointerDown(in Pointer pointer)
    {
        held = true;
        speed = Vector2.Zero;
    }

    public void PointerDrag(in Pointer pointer)
    {
        var moved = Free(new Vector2(-pointer.Moved.X, pointer.Moved.Y));
        Scroll(moved);
        if (World.Time.RealDelta > 0)
            speed = Vector2.Lerp(speed, moved / World.Time.RealDelta, 0.5f);
        movedAt = World.Time.Real;
    }

    public void PointerUp(in Pointer pointer)
    {
        held = false;
        if (pointer.Cancelled || World.Time.Real - movedAt > 0.05)
            speed = Vector2.Zero;
    }

    /// <summary>Scrolls just so far that something in it can be seen whole.</summary>
    public void Reveal(SceneObject thing)
    {
        Arrange();
        var (view, wanted) = (Place.On(Object), Place.On(thing));
        var low = view.ToOwn(wanted.Bounds.Low);
        var high = view.ToOwn(wanted.Bounds.High);
        var offset = new Vector2(
            high.X > view.Size.X ? high.X - view.Size.X : Math.Min(0, low.X),
            low.Y < 0 ? -low.Y : Math.Min(0, view.Size.Y - high.Y)
        );
        if (offset != Vector2.Zero)
            Position += Share(offset);
    }

    /// <summary>A finger has moved far enough, in a direction in which there is something to scroll.</summary>
    internal bool Wants(Vector2 moved, float slack)
    {
        var (aside, up) = (MathF.Abs(moved.X), MathF.Abs(moved.Y));
        return aside > up ? aside > slack && room.X > 0 : up > slack && room.Y > 0;
    }

    internal void Turn(Vector2 notches)
    {
        if (!Upright && notches.X == 0)
            notches.X = -notches.Y;
        speed += Free(new Vector2(notches.X, -notches.Y)) * (Notch * Friction);
    }

    internal void Arrange()
    {
        if (Object.Children.Count == 0 || Object.Children[0].Get<Place>() is not { } content)
            return;
        content.Pivot = Anchor.TopLeft;
        content.AnchorMin = Anchor.TopLeft;
        content.AnchorMax = Sideways ? Anchor.TopLeft : Anchor.TopRight;
        var (view, size) = (Place.On(Object).Size, Place.On(content.Object).Size);
        room = Free(Vector2.Max(Vector2.Zero, size - view));
        var offset = position * room + beyond * Stretch;
        content.At = new Vector2(-offset.X, offset.Y);
        if (Bar == null)
            return;
        var (along, whole, seen) = Bar.Upright ? (1 - position.Y, size.Y, view.Y) : (position.X, size.X, view.X);
        Bar.Span = whole > 0 ? Math.Min(1, seen / whole) : 1;
        Bar.Show(along);
    }

    protected internal override void OnCreate() =>
        Bar?.Changed.Add(along => Position = Bar.Upright ? new(position.X, 1 - along) : new(along, position.Y));

    protected internal override void OnFrame()
    {
        if (held)
            return;
        var time = World.Time.RealDelta;
        if (speed.LengthSquared() > 1)
        {
            Scroll(speed * time);
            speed *= MathF.Exp(-Friction * time);
        }
        if (beyond == Vector2.Zero)
            return;
        speed = Vector2.Zero;
        beyond = beyond.LengthSquared() < 1 ? Vector2.Zero : beyond * MathF.Exp(-12 * time);
    }

    protected internal override void OnDisable() => (held, speed, beyond) = (false, Vector2.Zero, Vector2.Zero);

    /// <param name="by">Page units towards the right and lower end.</param>
    private void Scroll(Vector2 by)
    {
        var wanted = position * room + beyond + by;
        var inside = Vector2.Clamp(wanted, Vector2.Zero, room);
        beyond = wanted - inside;
        Put(Share(inside));
    }

    private void Put(Vector2 wanted)
    {
        var now = Vector2.Clamp(wanted, Vector2.Zero, Vector2.One);
        if (now == position || float.IsNaN(now.X + now.Y))
            return;
        position = now;
        Changed.Tell(now);
    }

    /// <summary>From page units to a share of what can be scrolled.</summary>
    private Vector2 Share(Vector2 offset) => new(room.X > 0 ? offset.X / room.X : 0, room.Y > 0 ? offset.Y / room.Y : 0);

    private Vector2 Free(Vector2 vector) => new(Sideways ? vector.X : 0, Upright ? vector.Y : 0);
}
