namespace Brivo.Runtime;

public enum ControlState
{
    Idle,
    Hovered,
    Selected,
    Pressed,
    Closed,
}

/// <summary>Something on a page that a player works with: by finger, mouse, keys or pad.</summary>
public abstract class Control : Component, ITouchable
{
    private bool away;

    /// <summary>Off, it can be seen but not used.</summary>
    public bool Open { get; set; } = true;

    /// <summary>Keys and pads pass it by.</summary>
    public bool Skipped { get; init; }

    /// <summary>What its look should show.</summary>
    public ControlState State =>
        !Open ? ControlState.Closed
        : Pressed && !away ? ControlState.Pressed
        : Selected ? ControlState.Selected
        : Hovered ? ControlState.Hovered
        : ControlState.Idle;

    /// <summary>A finger or key is down on it.</summary>
    public bool Pressed { get; private set; }

    /// <summary>The mouse is over it.</summary>
    public bool Hovered => Running && World.Pages.Hovered == this;

    /// <summary>The keys and pads are on it.</summary>
    public bool Selected => Running && World.Pages.Selected == this;

    /// <summary>It can be pressed: it is open, every group above listens, and it has started, as has whoever hears of it.</summary>
    public bool Usable => Running && Started && Open && MayListen();

    /// <summary>A player has pressed it and let go on it.</summary>
    public Signal Used { get; } = new();

    public virtual bool KeepsDrag => false;

    /// <summary>While it is selected, it gets what is typed.</summary>
    internal virtual bool WantsText => false;

    public void PointerDown(in Pointer pointer)
    {
        if (!Usable)
            return;
        (Pressed, away) = (true, false);
        Press(pointer.Position);
    }

    public void PointerDrag(in Pointer pointer)
    {
        if (!Pressed)
            return;
        away = !pointer.Inside && !KeepsDrag;
        Drag(pointer.Position);
    }

    public void PointerUp(in Pointer pointer)
    {
        if (Pressed)
            LetGo(meant: pointer is { Inside: true, Cancelled: false });
    }

    /// <summary>Whoever lets go of it now has pressed nothing.</summary>
    public void Forget() => KeyUp(meant: false);

    /// <summary>The enter key or a pad's button goes down on it.</summary>
    internal void KeyDown()
    {
        if (!Usable || Pressed)
            return;
        (Pressed, away) = (true, false);
        Press(null);
    }

    internal void KeyUp(bool meant)
    {
        if (Pressed)
            LetGo(meant);
    }

    internal virtual void Type(string typed) { }

    /// <summary>An arrow key while it is selected; false passes the key on, to the next control that way.</summary>
    internal virtual bool Nudge(Vector2 direction) => false;

    protected internal override void OnDisable()
    {
        if (!Pressed)
            return;
        Pressed = false;
        Release(meant: false);
    }

    /// <param name="at">Where on the page; none for a key.</param>
    private protected virtual void Press(Vector2? at) { }

    private protected virtual void Drag(Vector2 at) { }

    /// <param name="meant">False where the finger slid off or was taken away.</param>
    private protected virtual void Release(bool meant) { }

    private bool MayListen()
    {
        for (var above = Object; above != null; above = above.Parent)
            if (above.Get<Group>() is { Listens: false })
                return false;
        return true;
    }

    private void LetGo(bool meant)
    {
        Pressed = false;
        // Something may have come up over it since the finger went down.
        meant = meant && World.Pages.Reaches(this);
        if (meant)
            Used.Tell();
        Release(meant);
    }
}
