using System.Runtime.InteropServices;

namespace Brivo.Runtime;

/// <summary>What the players' hands do: fingers, keys and pads, as they stand in this frame.</summary>
/// <remarks>The window feeds it through the calls at the end; a test or a tool can do so as well. A frame shows what was told before it.</remarks>
public sealed class PlayerInput
{
    /// <summary>Real seconds without a press after which the next one is meant for what is seen by then, and not for what was there before.</summary>
    public const float Rest = 0.7f;

    private readonly List<Finger> fingers = [];
    private readonly List<Touch> touches = [];
    private readonly Pad[] pads = [new(), new(), new(), new()];
    private readonly Switches keys = new(256),
        letters = new(256);
    private readonly List<char> typing = [];
    private Vector2 turned;
    private int touchCount;

    /// <summary>The real time since which hands have rested once.</summary>
    private double restedAt;

    /// <summary>The size of the window's inside in pixels.</summary>
    public Vector2 Screen { get; set; } = new(1280, 720);

    /// <summary>The players can see the window, and what they press is meant for it.</summary>
    public bool HasFocus { get; set; } = true;

    /// <summary>Oldest first. A touch that has ended is there for one more frame.</summary>
    public ReadOnlySpan<Touch> Touches => CollectionsMarshal.AsSpan(touches);

    /// <summary>Where the mouse is, pressed or not, from the lower left corner; none where only fingers play.</summary>
    public Vector2? Pointer { get; private set; }

    /// <summary>The mouse's right or middle button is down: it pulls at the view.</summary>
    public bool Pulls { get; private set; }

    /// <summary>Notches of the mouse wheel in this frame, up and to the right.</summary>
    public Vector2 Wheel { get; private set; }

    /// <summary>What was typed in this frame, repeats included; '\b' deletes, '\r' confirms.</summary>
    public string Typed { get; private set; } = "";

    /// <summary>Real seconds for which nobody has pressed anything: no finger or pad's button was down, and no key went down or came up.</summary>
    public float Quiet { get; private set; }

    /// <summary>Somebody has worked a pad since a key was last pressed.</summary>
    public bool PrefersPad { get; private set; }

    /// <summary>Each frame, once the pages have had their fingers, and before the physics steps: whoever steers by it is obeyed at once.</summary>
    public Signal Heard { get; } = new();

    /// <summary>Four places for pads, plugged in or not.</summary>
    public ReadOnlySpan<Pad> Pads => pads;

    /// <summary>Letters go by where they lie on an American keyboard, so those that steer lie side by side on any. This tells what the player reads there.</summary>
    public Func<Key, string> TextOn { get; set; } = static key => key.ToString();

    public bool Held(Key key) => keys.Held((int)key);

    /// <summary>Went down in this frame.</summary>
    public bool Pressed(Key key) => keys.Pressed((int)key);

    /// <summary>The key on which the player reads that letter went down in this frame, wherever it lies. Any other key is itself.</summary>
    public bool PressedLetter(Key letter) => letters.Pressed((int)letter);

    /// <summary>Came up in this frame.</summary>
    public bool Released(Key key) => keys.Released((int)key);

    /// <summary>Hands have rested since that real time, and mean what has come by then. Whoever presses on without a rest still means what was there before.</summary>
    public bool HaveRestedSince(double time) => restedAt >= time;

    /// <summary>Where four keys push, at most 1 long; exactly zero when none is held or they cancel out.</summary>
    public Vector2 Push(Key left, Key right, Key down, Key up)
    {
        var push = new Vector2((Held(right) ? 1 : 0) - (Held(left) ? 1 : 0), (Held(up) ? 1 : 0) - (Held(down) ? 1 : 0));
        return push.X != 0 && push.Y != 0 ? push / MathF.Sqrt(2) : push;
    }

    /// <summary>From the device: a finger touches the screen.</summary>
    /// <param name="finger">The device's own number for it, free again once it is lifted.</param>
    /// <param name="at">In pixels from the lower left corner.</param>
    public void PutDown(long finger, Vector2 at)
    {
        Lift(finger);
        fingers.Add(new Finger(finger, ++touchCount, at));
    }

    /// <summary>From the device: a finger slides.</summary>
    public void Slide(long finger, Vector2 to)
    {
        if (Find(finger) is { } found)
            found.At = to;
    }

    public void Lift(long finger)
    {
        if (Find(finger) is { } found)
            found.End = TouchPhase.Ended;
    }

    /// <summary>From the device: the mouse is here, pressed or not.</summary>
    public void Point(Vector2? at) => Pointer = at;

    public void Pull(bool down) => Pulls = down;

    public void TurnWheel(Vector2 notches) => turned += notches;

    public void Set(Key key, bool down) => Set(key, key, down);

    /// <summary>From the device: a key of which the place and the letter may differ; either may be none.</summary>
    public void Set(Key place, Key letter, bool down)
    {
        keys.Set((int)place, down);
        letters.Set((int)letter, down);
    }

    public void Type(char character) => typing.Add(character);

    /// <summary>Nobody holds anything any more: touches are cancelled, keys, buttons and sticks are at rest.</summary>
    public void LetGo()
    {
        fingers.RemoveAll(static finger => !finger.Begun);
        foreach (var finger in fingers)
            finger.End ??= TouchPhase.Cancelled;
        keys.Clear();
        letters.Clear();
        typing.Clear();
        Pulls = false;
        foreach (var pad in Pads)
            pad.LetGo();
    }

    internal void BeginFrame(double now, float realSeconds)
    {
        touches.Clear();
        var isWorked = fingers.Count > 0;
        for (var i = 0; i < fingers.Count; i++)
        {
            touches.Add(fingers[i].Tell());
            if (touches[^1].Over)
                fingers.RemoveAt(i--);
        }
        if (keys.BeginFrame() | letters.BeginFrame())
            (isWorked, PrefersPad) = (true, false);
        foreach (var pad in Pads)
            if (pad.BeginFrame())
                (isWorked, PrefersPad) = (true, true);
        Quiet = isWorked ? 0 : Quiet + realSeconds;
        if (Quiet >= Rest)
            restedAt = now - Rest;
        Wheel = turned;
        turned = Vector2.Zero;
        Typed = typing.Count == 0 ? "" : new string(CollectionsMarshal.AsSpan(typing));
        typing.Clear();
    }

    private Finger? Find(long device)
    {
        foreach (var finger in fingers)
            if (finger.Device == device && finger.End == null)
                return finger;
        return null;
    }

    /// <summary>A touch that the device told of; each of its phases gets a frame of its own.</summary>
    private sealed class Finger(long device, int number, Vector2 start)
    {
        private Vector2 told = start;

        public readonly long Device = device;

        public bool Begun;

        public Vector2 At = start;

        public TouchPhase? End;

        public Touch Tell()
        {
            if (!Begun)
            {
                Begun = true;
                return new Touch(number, TouchPhase.Began, told, Vector2.Zero);
            }
            var moved = At - told;
            told = At;
            return new Touch(number, End ?? (moved == Vector2.Zero ? TouchPhase.Stationary : TouchPhase.Moved), At, moved);
        }
    }
}
