namespace Brivo.Runtime;

/// <summary>The pages of one world from back to front, and what the players' hands do on them. They work while the play stands still.</summary>
public sealed class Pages
{
    /// <summary>Page units that a finger may stray before more than a press is meant.</summary>
    public const float Slack = 12;

    /// <summary>Of the narrowest page.</summary>
    internal const float Width = 1280;

    /// <summary>Of the lowest page.</summary>
    public const float Height = 720;

    /// <summary>Real seconds from one press to the next, within which both are a double click.</summary>
    internal const double Doubled = 0.4;

    private readonly World world;
    private readonly List<Hold> holds = [];
    private readonly KeyNavigation navigation;
    private Vector2? pointerBefore;
    private Vector2 sizeBefore;

    /// <summary>What was pressed last, where and when; nothing once it can't be a double click any more.</summary>
    private (ITouchable? Target, Vector2 At, double Time) pressed;

    internal Pages(World world)
    {
        this.world = world;
        navigation = new KeyNavigation(world);
    }

    /// <summary>The control under the mouse.</summary>
    public Control? Hovered { get; private set; }

    /// <summary>The control that keys and pads work with; none until one of them is used.</summary>
    public Control? Selected => navigation.Selected;

    /// <summary>Screen pixels in one unit of a page.</summary>
    public float Scale => ScaleIn(world.Input.Screen);

    /// <summary>The size of every page: at least 1280 wide and 720 high, or 2100 where it is tall, and the window's shape.</summary>
    public Vector2 Size => world.Input.Screen / Scale;

    /// <summary>They have another size than in the frame before.</summary>
    public bool AreResized { get; private set; }

    /// <summary>The window is clearly higher than wide, as a phone held upright is.</summary>
    public bool Tall => IsTall(world.Input.Screen);

    /// <summary>A page has this finger, so it means nothing to the world behind.</summary>
    public bool Has(int finger)
    {
        foreach (var hold in holds)
            if (hold.Finger == finger)
                return true;
        return false;
    }

    /// <summary>Puts the keys and pads on a control; none takes them off.</summary>
    public void Select(Control? control) => navigation.Select(control);

    /// <summary>Puts the keys and pads on a control if they are in use: fingers and the mouse need nothing selected.</summary>
    public void Lead(Control? control)
    {
        if (Selected != null)
            Select(control);
    }

    /// <summary>Keys and pads begin there, and go there now if they are in use. Whoever has used none yet presses it with enter at once; with none to begin at, that only shows where he is.</summary>
    /// <param name="ended">The real time at which a play ended that keys have steered; none: it goes on. Where none is given to begin at, enter shows the way only to hands that have rested since, and the next press counts after another rest.</param>
    public void BeginAt(Control? control, double? ended = null)
    {
        navigation.BeginAt(control, ended);
        if (control != null)
            Lead(control);
    }

    /// <summary>The frontmost thing at a place that stops a finger.</summary>
    public SceneObject? Find(Vector2 at)
    {
        for (var i = world.Stage.Overlays.Length - 1; i >= 0; i--)
            if (world.Stage.Overlays[i] is Page page && Find(page.Object, page.Placement, at) is { } found)
                return found;
        return null;
    }

    /// <summary>It can be pressed, and nothing modal lies over it.</summary>
    internal bool Reaches(Control control) => navigation.Reaches(control);

    /// <summary>Keeps nothing of a scene that has ended.</summary>
    internal void ForgetEnded() => navigation.ForgetEnded();

    /// <returns>Pixels in one unit of a page in a window of this size.</returns>
    internal static float ScaleIn(Vector2 window) =>
        Math.Max(1e-3f, Math.Min(window.X / Width, window.Y / (IsTall(window) ? 2100 : Height)));

    internal void BeginFrame()
    {
        if (world.Time.Real - pressed.Time >= Doubled)
            pressed = default;
        (AreResized, sizeBefore) = (Size != sizeBefore, Size);
        for (var i = 0; i < world.Stage.Overlays.Length; i++)
            if (world.Stage.Overlays[i] is Page page)
                Layout.Arrange(page.Object);
        foreach (var touch in world.Input.Touches)
            Tell(touch);
        Hovered = world.Input.Pointer is { } mouse ? Find(mouse / Scale)?.GetAbove<Control>() : null;
        if (Hovered != null && pointerBefore != null && pointerBefore != world.Input.Pointer)
            navigation.PassedOver(Hovered);
        pointerBefore = world.Input.Pointer;
        if (world.Input.Wheel.Y != 0 && world.Input.Pointer is { } above)
            Find(above / Scale)?.GetAbove<ScrollView>()?.Turn(world.Input.Wheel.Y);
        navigation.Advance();
    }

    private static bool IsTall(Vector2 window) => window.Y > 1.125f * window.X;

    private static SceneObject? Find(SceneObject thing, in Placement placement, Vector2 at)
    {
        if (!thing.ActiveInTree || thing.Get<Group>() is { Solid: false })
            return null;
        var inside = placement.Contains(at);
        if (inside || thing.Get<ScrollView>() == null)
            for (var i = thing.Children.Count - 1; i >= 0; i--)
                if (Find(thing.Children[i], Place.In(placement, thing.Children[i]), at) is { } found)
                    return found;
        return inside && Stops(thing) || thing.Get<Group>() is { Modal: true } ? thing : null;
    }

    private static bool Stops(SceneObject thing)
    {
        for (var i = 0; i < thing.Components.Count; i++)
            if (thing.Components[i] is { Running: true } and (ITouchable or Graphic { Solid: true }))
                return true;
        return false;
    }

    private void Tell(in Touch touch)
    {
        var at = touch.Position / Scale;
        if (touch.Phase == TouchPhase.Began)
        {
            if (Find(at) is { } found)
                Take(touch.Finger, found, at);
            return;
        }
        for (var i = 0; i < holds.Count; i++)
            if (holds[i].Finger == touch.Finger)
            {
                var hold = holds[i];
                if (touch.Over)
                {
                    holds.RemoveAt(i);
                    hold.Up(at, touch.Phase == TouchPhase.Cancelled);
                }
                else if (touch.Phase == TouchPhase.Moved)
                    hold.Drag(at);
                return;
            }
    }

    private void Take(int finger, SceneObject found, Vector2 at)
    {
        var wanted = TouchableAbove(found);
        // The first press of a double click may have put something else there.
        if (pressed.Target != null && wanted != pressed.Target && Vector2.Distance(at, pressed.At) < Slack)
            (wanted, pressed.Time) = (null, world.Time.Real);
        else
            pressed = (wanted, at, world.Time.Real);
        navigation.Touched(wanted as Control);
        // A second finger on the same thing is kept from the world, and from the thing.
        if (wanted != null && holds.Exists(hold => hold.Target == wanted))
            wanted = null;
        var hold = new Hold(finger, wanted, at);
        holds.Add(hold);
        hold.Down();
    }

    private static ITouchable? TouchableAbove(SceneObject? thing)
    {
        for (; thing != null; thing = thing.Parent)
        for (var i = 0; i < thing.Components.Count; i++)
            if (thing.Components[i] is { Running: true } and ITouchable touchable)
                return touchable;
        return null;
    }

    /// <summary>A finger on a page, and the thing that has it.</summary>
    private sealed class Hold(int finger, ITouchable? target, Vector2 at)
    {
        private readonly Vector2 start = at;
        private Vector2 last = at;

        public int Finger => finger;

        public ITouchable? Target { get; private set; } = target;

        private bool Alive => Target is Component { Running: true };

        public void Down()
        {
            if (Alive)
                Target!.PointerDown(Tell(last, false));
        }

        public void Drag(Vector2 to)
        {
            if (!Alive)
                return;
            if (
                !Target!.KeepsDrag
                && ((Component)Target).Object.Parent?.GetAbove<ScrollView>() is { } around
                && around.Wants(to - start, Slack)
            )
            {
                Target.PointerUp(Tell(last, true));
                Target = around;
                Down();
            }
            Target.PointerDrag(Tell(to, false));
            last = to;
        }

        public void Up(Vector2 from, bool cancelled)
        {
            if (Alive)
                Target!.PointerUp(Tell(from, cancelled));
        }

        private Pointer Tell(Vector2 now, bool cancelled) =>
            new(finger, now, now - last, Place.On(((Component)Target!).Object).Contains(now), cancelled);
    }
}
