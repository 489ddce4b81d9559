namespace Brivo.Runtime;

/// <summary>A game pad as this frame sees it.</summary>
public sealed class Pad
{
    /// <summary>A trigger or a stick may rest a little off its middle; these are down only where somebody presses them.</summary>
    private const PadButton Pressable =
        PadButton.A | PadButton.B | PadButton.X | PadButton.Y | PadButton.LeftShoulder | PadButton.RightShoulder | PadButton.Start;

    /// <summary>Of a stick's way the device leaves out the innermost quarter. A worn stick may rest so much farther out; were it more, whoever turns around would let go in between.</summary>
    private const float Wear = 0.08f;

    private readonly Switches buttons = new(32);
    private PadButton held;
    private (Vector2 Left, Vector2 Right) now;

    public bool Connected { get; private set; }

    /// <summary>The cross, or else the left stick; at most 1 long, and exactly zero while nobody pushes them.</summary>
    public Vector2 Left { get; private set; }

    /// <summary>The right stick, likewise.</summary>
    public Vector2 Right { get; private set; }

    public bool Held(PadButton button) => buttons.Held(Bit(button));

    /// <summary>Went down in this frame.</summary>
    public bool Pressed(PadButton button) => buttons.Pressed(Bit(button));

    /// <summary>Came up in this frame.</summary>
    public bool Released(PadButton button) => buttons.Released(Bit(button));

    /// <summary>From the device: how the pad stands now.</summary>
    public void Set(Vector2 left, Vector2 right, PadButton held)
    {
        Connected = true;
        // The cross comes first, as some sticks are worn even more.
        var cross = Cross(held);
        now = (cross == Vector2.Zero ? Pushed(left) : cross, Pushed(right));
        this.held = held;
        for (var bit = 0; bit < 32; bit++)
            buttons.Set(bit, ((uint)held & (1u << bit)) != 0);
    }

    /// <summary>From the device: the pad is gone.</summary>
    public void Unplug()
    {
        Connected = false;
        LetGo();
    }

    internal void LetGo()
    {
        (now, held) = (default, default);
        buttons.Clear();
    }

    /// <returns>A button is down, or came up just now.</returns>
    internal bool BeginFrame()
    {
        (Left, Right) = now;
        return buttons.BeginFrame() || (held & Pressable) != 0;
    }

    private static Vector2 Cross(PadButton held)
    {
        return new Vector2(Way(PadButton.DPadRight) - Way(PadButton.DPadLeft), Way(PadButton.DPadUp) - Way(PadButton.DPadDown)).AtMost(1);

        int Way(PadButton button) => (held & button) != 0 ? 1 : 0;
    }

    private static Vector2 Pushed(Vector2 stick) => stick.Length() < Wear ? Vector2.Zero : stick;

    private static int Bit(PadButton button) => System.Numerics.BitOperations.TrailingZeroCount((uint)button);
}
