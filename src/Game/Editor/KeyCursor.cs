using Brivo.Kit;

namespace Brivo.Editor;

/// <summary>Arrow keys and pads lead a cursor over board and buttons; enter, space and the pad's button press there like a finger.</summary>
public sealed class KeyCursor(MapEditor editor) : Overlay
{
    /// <summary>The device that it plays.</summary>
    private const long Finger = -2;

    /// <summary>Page units a second.</summary>
    private const float FirstSpeed = 160;

    private const float TopSpeed = 900;

    private Vector2 at;

    /// <summary>Its way in the last frame.</summary>
    private Vector2 way;
    private float speed;
    private bool shown,
        down;

    protected override void OnFrame()
    {
        way = default;
        // Panels have their own way with keys, and in a test they steer the fighter.
        if (editor.TestPlay.IsRunning || editor.Page.LevelPages.IsOpen)
        {
            Press(false);
            shown = false;
            return;
        }
        var push = Push();
        if (push != Vector2.Zero)
            Move(push);
        else
            speed = FirstSpeed;
        if (shown && World.Input.Pointer is { } mouse && mouse != at)
            shown = false;
        Press(shown && IsPressed());
    }

    protected override void OnDisable()
    {
        Press(false);
        base.OnDisable();
    }

    protected override void Paint(Painter painter)
    {
        if (!shown)
            return;
        var place = (at - way * (painter.Behind / World.Time.Step)) / World.Pages.Scale;
        painter.Ring(place, down ? 12 : 17, 9, Hue.Ink);
        painter.Ring(place, down ? 12 : 17, 4, Color.White);
        painter.Disc(place, 3, Color.White);
    }

    private Vector2 Push()
    {
        foreach (var pad in World.Input.Pads)
            if (pad.Left != Vector2.Zero)
                return pad.Left;
        return World.Input.Push(Key.Left, Key.Right, Key.Down, Key.Up);
    }

    private bool IsPressed()
    {
        foreach (var pad in World.Input.Pads)
            if (pad.Held(PadButton.A))
                return true;
        return World.Input.Held(Key.Enter) || World.Input.Held(Key.Space);
    }

    private void Move(Vector2 push)
    {
        if (!shown)
            at = World.Input.Pointer ?? World.Input.Screen / 2;
        shown = true;
        speed = Math.Min(TopSpeed, speed + 2 * TopSpeed * World.Time.RealDelta);
        var before = at;
        at = Vector2.Clamp(at + push * (speed * World.Pages.Scale * World.Time.RealDelta), Vector2.Zero, World.Input.Screen);
        way = at - before;
        World.Input.Point(at);
        World.Input.Slide(Finger, at);
    }

    private void Press(bool now)
    {
        if (now == down)
            return;
        down = now;
        if (now)
            World.Input.PutDown(Finger, at);
        else
            World.Input.Lift(Finger);
    }
}
