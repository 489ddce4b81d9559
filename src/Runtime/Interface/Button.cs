namespace Brivo.Runtime;

/// <summary>Does something when it is pressed and let go.</summary>
public sealed class Button : Control
{
    /// <summary>A press that ended on the button.</summary>
    public Signal Clicked { get; } = new();

    public Signal WentDown { get; } = new();

    /// <summary>Also where the finger slid off first.</summary>
    public Signal WentUp { get; } = new();

    /// <summary>Escape and a pad's back button press it from anywhere on the page.</summary>
    public bool IsBack { get; set; }

    /// <summary>What a player's click does, for other code.</summary>
    public void Click()
    {
        if (Usable)
            Clicked.Tell();
    }

    private protected override void Press(Vector2? at) => WentDown.Tell();

    private protected override void Release(bool meant)
    {
        WentUp.Tell();
        if (meant)
            Clicked.Tell();
    }
}
