namespace Brivo.Fighters;

/// <summary>A stick on the screen: pushed by a finger, or by the keys and pads of its player. It may follow the finger within its half of the screen.</summary>
public abstract class Joystick : Component, ITouchable
{
    /// <summary>For a full push, as a share of the ring's size.</summary>
    private const float FingerTravel = 0.125f,
        KnobTravel = 0.25f;

    /// <summary>What is left of its colours while keys or a pad push it: it only shows the way then, and hides nobody.</summary>
    private const float Hint = 0.3f;

    /// <summary>
    /// Fingers on keys never move in one moment: whoever turns around has let go of one before he has the next, and of two he lets go one by one.
    /// A pad's stick goes through its middle. For so long, what he did before still holds.
    /// </summary>
    private const float SecondsBetweenKeys = 0.05f;

    /// <summary>Let go, a pad's stick swings past its middle before it rests; so far it does that by itself.</summary>
    private const float SwingBack = 0.5f;

    private Place place = null!;
    private Color ringColour = Color.White,
        knobColour = Color.White;
    private bool held;

    /// <summary>How far out the finger pulls the stick along, in full pushes: 1, or where it came down, until it has been nearer.</summary>
    private float pullDistance;

    /// <summary>Where the finger has pulled it, though it is only seen within its room: so the finger turns around as soon there as elsewhere.</summary>
    private Vector2 pulledTo;

    /// <summary>When keys or a pad have last had it, in real time.</summary>
    private double lastPush = double.NegativeInfinity;

    /// <summary>Where they have pushed it then.</summary>
    private Vector2 lastWay;

    public required Image Ring { get; init; }

    public required Image Knob { get; init; }

    /// <summary>At most 1 long.</summary>
    public Vector2 Direction { get; private set; }

    /// <summary>How much of its colours is seen.</summary>
    public float Alpha { get; private set; } = 1;

    /// <summary>A finger or a key is on the stick.</summary>
    public bool IsTouched { get; private set; }

    /// <summary>The screen's corner that it stands in.</summary>
    protected abstract Vector2 Corner { get; }

    /// <summary>Which way the screen lies from the corner.</summary>
    private Vector2 Side => new(Corner.X == 0 ? 1 : -1, 1);

    public void SetColours(Color background, Color knob)
    {
        (ringColour, knobColour) = (background, knob);
        Fade(1);
    }

    public void Release()
    {
        held = false;
        Show(Vector2.Zero, false);
    }

    /// <summary>What keys or a pad do; a finger on the stick goes first.</summary>
    /// <param name="touched">Somebody has it, even if he pushes it nowhere.</param>
    public void Push(Vector2 direction, bool touched)
    {
        if (held)
            return;
        if (direction != Vector2.Zero)
            Fade(Hint);
        // Nobody turns around in a pause: who lets go there does so at once.
        if (World.Time.Scale == 0)
            lastPush = double.NegativeInfinity;
        var isFresh = World.Time.Real < lastPush + SecondsBetweenKeys;
        if (isFresh && Vector2.Dot(direction, lastWay) < 0 && direction.Length() < SwingBack)
            direction = Vector2.Zero;
        else if (isFresh && IsHalf(direction))
            direction = Direction;
        else if (touched || direction != Vector2.Zero)
            (lastPush, lastWay, isFresh) = (World.Time.Real, direction, true);
        Show(direction.AtMost(1), isFresh);
    }

    public void PointerDown(in Pointer pointer)
    {
        (pullDistance, pulledTo) = (float.PositiveInfinity, place.At);
        Drag(pointer);
    }

    public void PointerDrag(in Pointer pointer) => Drag(pointer);

    public void PointerUp(in Pointer pointer) => Release();

    protected override void OnCreate() => place = Object.Need<Place>();

    /// <summary>From its corner outwards, so that it stays there in every window.</summary>
    protected override void OnStart() => place.Pin(Corner, Corner);

    protected override void OnDisable() => Release();

    /// <summary>It pointed between two keys, and one of them is still down.</summary>
    private bool IsHalf(Vector2 direction) =>
        Direction.X * Direction.Y != 0 && direction.X * direction.Y == 0 && Vector2.Dot(direction, Direction) > 0;

    private void Drag(in Pointer pointer)
    {
        held = true;
        Fade(1);
        var ring = Place.On(Object);
        var fullPush = FingerTravel * place.Size * Object.LocalScale;
        var raw = (ring.ToOwn(pointer.Position) / ring.Size - new Vector2(0.5f)) / FingerTravel - (pulledTo - place.At) / fullPush;
        Show(raw.AtMost(1), true);
        // Only by as much as the finger goes too far: moved along with it, the ring would never let it around or back.
        pullDistance = Math.Clamp(raw.Length(), 1, pullDistance);
        pulledTo += (raw - raw.AtMost(pullDistance)) * fullPush;
        var room = place.Page!.Size * new Vector2(0.5f, 1) - place.Size * Object.LocalScale;
        place.At = Vector2.Clamp(pulledTo * Side, Vector2.Zero, Vector2.Max(Vector2.Zero, room)) * Side;
    }

    private void Fade(float alpha) => (Alpha, Ring.Tint, Knob.Tint) = (alpha, ringColour.Fade(alpha), knobColour.Fade(alpha));

    private void Show(Vector2 input, bool touched)
    {
        (Direction, IsTouched) = (input, touched);
        Knob.Object.LocalPosition = input * KnobTravel * place.Size;
    }
}

/// <summary>The stick in the lower left corner.</summary>
public sealed class LeftJoystick : Joystick
{
    protected override Vector2 Corner => Anchor.BottomLeft;
}

/// <summary>The stick in the lower right corner.</summary>
public sealed class RightJoystick : Joystick
{
    protected override Vector2 Corner => Anchor.BottomRight;
}
