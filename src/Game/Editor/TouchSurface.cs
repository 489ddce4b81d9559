namespace Brivo.Editor;

/// <summary>Lies behind all buttons and gives the finger that misses them to the tool in use. Two fingers move the view.</summary>
public sealed class TouchSurface(MapEditor editor) : Component, ITouchable
{
    private int? finger;

    /// <summary>Joined the first: what that had begun is forgotten.</summary>
    private int? second;

    private Vector2 start,
        now;
    private bool moved,
        strayed;

    /// <summary>Where on the board the mouse is; none where a button is in between, or a finger at work.</summary>
    public Vector2? Pointer { get; private set; }

    /// <summary>A finger is at work.</summary>
    public bool IsBusy => finger != null;

    private BoardPress Press => new(now, moved, strayed);

    public void PointerDown(in Pointer pointer)
    {
        if (!editor.BeginTouch())
            return;
        (finger, start, now, moved, strayed) = (
            pointer.Finger,
            pointer.Position * World.Pages.Scale,
            pointer.Position * World.Pages.Scale,
            false,
            false
        );
        editor.Tool.Begin(editor.View.At(now));
    }

    public void PointerDrag(in Pointer pointer)
    {
        if (finger == null)
            return;
        (now, moved) = (pointer.Position * World.Pages.Scale, true);
        strayed |= Vector2.Distance(now, start) > Pages.Slack * World.Pages.Scale;
    }

    public void PointerUp(in Pointer pointer)
    {
        if (finger == null)
            return;
        finger = null;
        if (second != null)
            second = null;
        else if (pointer.Cancelled)
            editor.Tool.Cancel();
        else
            editor.Tool.End(editor.View.At(now), Press);
    }

    /// <summary>What a finger has begun was not meant.</summary>
    /// <returns>Whether one was at work.</returns>
    public bool Forget()
    {
        var wasBusy = IsBusy;
        if (wasBusy)
            editor.Tool.Cancel();
        (finger, second) = (null, null);
        return wasBusy;
    }

    protected override void OnFrame()
    {
        Join();
        if (finger != null && second == null)
            editor.Tool.Drag(editor.View.At(now), Press);
        moved = false;
        editor.View.IsFree = World.Input.Pointer is { } mouse && World.Pages.Find(mouse / World.Pages.Scale) == Object;
        Pointer = editor.View.IsFree && finger == null ? editor.View.At(World.Input.Pointer!.Value) : null;
    }

    /// <summary>A finger that is down when the board is put away has meant nothing.</summary>
    protected override void OnDisable()
    {
        Forget();
        (Pointer, editor.View.IsFree) = (null, false);
    }

    private void Join()
    {
        if (finger == null)
            return;
        Touch one = default,
            other = default;
        foreach (var touch in World.Input.Touches)
            if (touch.Finger == finger)
                one = touch;
            else if (touch.Finger == second)
                other = touch;
            else if (touch.Phase == TouchPhase.Began && World.Pages.Find(touch.Position / World.Pages.Scale) != Object)
            {
                // A button may take the tool out of the finger's hand, and the piece from under it.
                Forget();
                return;
            }
            else if (touch.Phase == TouchPhase.Began && second == null)
            {
                editor.Tool.Cancel();
                second = touch.Finger;
            }
        if (one.Finger != 0 && other.Finger != 0)
            editor.View.Pinch(one, other);
    }
}
