namespace Brivo.Runtime;

/// <summary>A window onto its first child, which may be higher and can be pulled up and down. What lies outside is neither seen nor touched. Left alone, it comes to rest where the rows of a grid are whole.</summary>
public sealed class ScrollView : Component, ITouchable
{
    /// <summary>Page units that one notch of the mouse wheel scrolls, where a row isn't higher.</summary>
    private const float Notch = 90;

    /// <summary>How fast its speed dies away, per second.</summary>
    private const float Friction = 4;

    /// <summary>Beyond its ends it follows the finger only so far.</summary>
    private const float Stretch = 0.35f;

    /// <summary>How fast it comes to rest at a whole row or at its ends, per second.</summary>
    private const float SettlingPace = 12;

    /// <summary>Slower than this, and left alone for a moment, it goes on to a whole row.</summary>
    private const float SettlingSpeed = 200;

    private const double SecondsLeftAlone = 0.12;

    private float position;

    /// <summary>Page units by which the content is higher than the view.</summary>
    private float room;

    /// <summary>How far it has been pulled past its ends.</summary>
    private float beyond;

    /// <summary>Where it stood as a frame began.</summary>
    private (long Frame, float Position, float Beyond) before;

    private float speed;
    private double movedAt;
    private bool held;

    /// <summary>A hand has moved it since it last stood at a whole row.</summary>
    private bool isLoose;

    /// <summary>Where it comes to rest, in page units from the upper end; none: nowhere yet.</summary>
    private float? goal;

    /// <summary>How far its content is painted beyond its edges, in its own units: room for what surrounds a control there.</summary>
    public float Overhang { get; init; }

    /// <summary>Shows where the view stands, and moves it.</summary>
    public Slider? Bar { get; init; }

    /// <summary>How far it is scrolled: 0 shows the upper end, 1 the lower one. Setting it stops the view.</summary>
    public float Position
    {
        get => position;
        set
        {
            (speed, beyond, isLoose, goal) = (0, 0, false, null);
            Put(value);
        }
    }

    /// <summary>From one row of a grid to the next; 0 where it holds something else.</summary>
    private float Row => Object.Children is [var content, ..] && content.Get<Grid>() is { } grid ? grid.Cell.Y + grid.Gap : 0;

    public void PointerDown(in Pointer pointer) => (held, speed, goal) = (true, 0, null);

    public void PointerDrag(in Pointer pointer)
    {
        Scroll(pointer.Moved.Y);
        if (World.Time.RealDelta > 0)
            speed = MathHelper.Lerp(speed, pointer.Moved.Y / World.Time.RealDelta, 0.5f);
        movedAt = World.Time.Real;
    }

    public void PointerUp(in Pointer pointer)
    {
        (held, isLoose) = (false, true);
        if (pointer.Cancelled || World.Time.Real - movedAt > 0.05)
            speed = 0;
    }

    /// <summary>Scrolls just so far that something in it can be seen whole.</summary>
    public void Reveal(SceneObject thing)
    {
        // What was put in just now has no place yet.
        Layout.Arrange(Object);
        var size = Place.On(Object).Size;
        var (low, high) = Inside(thing).Bounds;
        var offset = low.Y < 0 ? -low.Y : Math.Min(0, size.Y - high.Y);
        if (offset == 0)
            return;
        Position += Share(offset);
        Arrange();

        // Also while the page grows out of nothing.
        Placement Inside(SceneObject one) => one == Object ? new(Vector2.Zero, size) : Place.In(Inside(one.Parent!), one);
    }

    /// <summary>A finger has moved far enough up or down, and there is something to scroll.</summary>
    internal bool Wants(Vector2 moved, float slack) => MathF.Abs(moved.Y) is var up && up >= MathF.Abs(moved.X) && up > slack && room > 0;

    internal void Turn(float notches)
    {
        speed -= notches * Math.Max(Notch, Row) * Friction;
        (movedAt, isLoose, goal) = (World.Time.Real, true, null);
    }

    internal void Arrange()
    {
        if (Object.Children.Count == 0 || Object.Children[0].Get<Place>() is not { } content)
            return;
        content.Pivot = Anchor.TopLeft;
        content.AnchorMin = Anchor.TopLeft;
        content.AnchorMax = Anchor.TopRight;
        var (view, size) = (Place.On(Object).Size.Y, Place.On(content.Object).Size.Y);
        room = Math.Max(0, size - view);
        if (before.Frame != World.Time.Frame)
            before = (World.Time.Frame, position, beyond);
        var share = World.Interpolation.Share;
        var shown = MathHelper.Lerp(before.Position, position, share);
        content.At = new Vector2(0, shown * room + MathHelper.Lerp(before.Beyond, beyond, share) * Stretch);
        if (Bar == null)
            return;
        Bar.Span = size > 0 ? Math.Min(1, view / size) : 1;
        Bar.Show(1 - shown);
    }

    protected internal override void OnCreate() =>
        Bar?.Changed.Add(along =>
        {
            Position = 1 - along;
            isLoose = true;
        });

    protected internal override void OnFrame()
    {
        if (held)
            return;
        // Other rows may be seen in the window's new shape.
        if (World.Pages.AreResized)
            (movedAt, isLoose) = (World.Time.Real, true);
        var time = World.Time.RealDelta;
        if (MathF.Abs(speed) > 1)
        {
            Scroll(speed * time);
            speed *= MathF.Exp(-Friction * time);
        }
        Settle(time);
        if (beyond == 0)
            return;
        speed = 0;
        beyond = MathF.Abs(beyond) < 1 ? 0 : beyond * MathF.Exp(-SettlingPace * time);
    }

    protected internal override void OnDisable() => (held, speed, beyond, goal) = (false, 0, 0, null);

    private void Settle(float time)
    {
        if (
            isLoose
            && Row is > 0 and var row
            && MathF.Abs(speed) < SettlingSpeed
            && World.Time.Real - movedAt > SecondsLeftAlone
            && Bar?.Pressed != true
        )
        {
            var wanted = position * room + speed / Friction;
            var whole = row * MathF.Round(wanted / row);
            // The last row may end lower than a whole number of them.
            (isLoose, speed, goal) = (false, 0, room - wanted < MathF.Abs(wanted - whole) ? room : Math.Min(whole, room));
        }
        if (goal is not { } end)
            return;
        var way = end - position * room;
        Put(Share(end - way * MathF.Exp(-SettlingPace * time)));
        if (MathF.Abs(way) < 0.5f)
            goal = null;
    }

    /// <param name="by">Page units towards the lower end.</param>
    private void Scroll(float by)
    {
        var wanted = position * room + beyond + by;
        var inside = Math.Clamp(wanted, 0, room);
        beyond = wanted - inside;
        Put(Share(inside));
    }

    private void Put(float wanted)
    {
        if (!float.IsNaN(wanted))
            position = Math.Clamp(wanted, 0, 1);
    }

    /// <summary>From page units to a share of what can be scrolled.</summary>
    private float Share(float offset) => room > 0 ? offset / room : 0;
}
