using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework.Input;

namespace Brivo.Runtime;

/// <summary>Tells a world's hands what is done with the mouse, fingers, keyboard and pads of a window.</summary>
/// <remarks>Mouse and fingers are heard event by event, so that even a tap between two frames counts.</remarks>
public sealed unsafe class Devices : IDisposable
{
    private const long MouseFinger = -1;
    private const uint FingerAsMouse = uint.MaxValue;

    /// <summary>The windowing library's number for the place of the first letter; the others follow in their order.</summary>
    private const int PlaceOfA = 4;

    private static readonly PadButton[] Buttons = Enum.GetValues<PadButton>();

    private readonly GameWindow window;
    private readonly PlayerInput hands;
    private readonly GCHandle self;

    public Devices(GameWindow window, PlayerInput hands)
    {
        this.window = window;
        this.hands = hands;
        self = GCHandle.Alloc(this);
        Sdl.Watch(&Hear, GCHandle.ToIntPtr(self));
        hands.TextOn = TextOn;
        window.KeyDown += (_, press) => Set(press.Key, true);
        window.KeyUp += (_, press) => Set(press.Key, false);
        window.TextInput += (_, text) => hands.Type(text.Character);
    }

    /// <summary>Without a screen, windows open all the same, but nobody sees them.</summary>
    public static bool HasScreen => Marshal.PtrToStringUTF8(Sdl.VideoDriver()) != "offscreen";

    /// <summary>In which the system speaks to its user, in small letters, such as "vi"; empty where it doesn't tell.</summary>
    public static string Language
    {
        get
        {
            var languages = Sdl.Languages();
            if (languages == null)
                return "";
            var favourite = Marshal.PtrToStringUTF8(*languages) ?? "";
            Sdl.Free(languages);
            return favourite;
        }
    }

    /// <summary>The window is neither minimised nor hidden; others may lie over it.</summary>
    public bool IsInSight => (Sdl.StateOf(window.Handle) & (Sdl.WindowState.Hidden | Sdl.WindowState.Minimised)) == 0;

    /// <summary>Tells the player why the program ends, also where it can't open its own window.</summary>
    public static void SayFault(string title, string message) => Sdl.Say(16, title, message, 0);

    /// <summary>Once a frame, before that of the world.</summary>
    /// <param name="focused">Without the focus nobody holds anything, and the screen may go dark.</param>
    public void Read(bool focused)
    {
        focused &= IsInSight;
        if (focused && !hands.HasFocus)
            Sdl.KeepScreenOn();
        else if (hands.HasFocus && !focused)
            Sdl.LetScreenRest();
        hands.HasFocus = focused;
        if (!focused)
            hands.LetGo();
        for (var i = 0; i < hands.Pads.Length; i++)
            Read(hands.Pads[i], focused ? GamePad.GetState(i, GamePadDeadZone.Circular) : default);
    }

    public void Dispose()
    {
        Sdl.Unwatch(&Hear, GCHandle.ToIntPtr(self));
        self.Free();
    }

    /// <summary>Letters are heard by where they lie: what a keyboard types there differs, and may be no Latin letter at all.</summary>
    internal static void HearLetter(PlayerInput hands, in Sdl.Event happened, Func<int, int> typed)
    {
        var place = LetterAt(happened.Key - PlaceOfA);
        var letter = HasLatin(typed) ? LetterAt(typed(happened.Key) - 'a') : place;
        if (place != Key.None || letter != Key.None)
            hands.Set(place, letter, happened.Type == Sdl.EventType.KeyDown);
    }

    /// <summary>What the player reads on a key, which may be a comma where Americans have a letter.</summary>
    internal static string TextOn(Key key, Func<int, int> typed) =>
        key is >= Key.A and <= Key.Z && HasLatin(typed) && typed(PlaceOfA + key - Key.A) is > ' ' and <= char.MaxValue and var sign
            ? char.ToUpperInvariant((char)sign).ToString()
            : key.ToString();

    private static string TextOn(Key key) => TextOn(key, Sdl.Typed);

    /// <summary>A keyboard for another script has the Latin letters beside its own, where Americans have them.</summary>
    private static bool HasLatin(Func<int, int> typed) => typed(PlaceOfA) is >= 'a' and <= 'z';

    private static Key LetterAt(int number) => number is >= 0 and < 26 ? Key.A + number : Key.None;

    private static void Read(Pad pad, GamePadState state)
    {
        if (!state.IsConnected)
        {
            if (pad.Connected)
                pad.Unplug();
            return;
        }
        var held = PadButton.None;
        foreach (var button in Buttons)
            if (button != PadButton.None && state.IsButtonDown(button))
                held |= button;
        pad.Set(state.ThumbSticks.Left, state.ThumbSticks.Right, held);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int Hear(nint self, Sdl.Event* happened)
    {
        ((Devices)GCHandle.FromIntPtr(self).Target!).Hear(*happened);
        return 1;
    }

    private void Hear(in Sdl.Event happened)
    {
        switch (happened.Type)
        {
            case Sdl.EventType.FingerDown:
                hands.Point(null);
                hands.PutDown(happened.Finger, Place(happened.FingerX, happened.FingerY));
                break;
            case Sdl.EventType.FingerMoved:
                hands.Slide(happened.Finger, Place(happened.FingerX, happened.FingerY));
                break;
            case Sdl.EventType.FingerUp:
                hands.Lift(happened.Finger);
                break;
            case Sdl.EventType.KeyDown or Sdl.EventType.KeyUp:
                HearLetter(hands, happened, Sdl.Typed);
                break;
            case Sdl.EventType.MouseWheel:
                hands.TurnWheel(new Vector2(happened.TurnedX, happened.TurnedY));
                break;
            case Sdl.EventType.MouseMoved or Sdl.EventType.MouseDown or Sdl.EventType.MouseUp when happened.Mouse != FingerAsMouse:
                HearMouse(happened);
                break;
        }
    }

    private void Set(Key key, bool down)
    {
        if (key is < Key.A or > Key.Z)
            hands.Set(key, down);
    }

    private void HearMouse(in Sdl.Event happened)
    {
        const byte leftButton = 1;
        var at = Place((float)happened.X / window.ClientBounds.Width, (float)happened.Y / window.ClientBounds.Height);
        hands.Point(at);
        hands.Slide(MouseFinger, at);
        if (happened.Type == Sdl.EventType.MouseDown && happened.Button == leftButton)
            hands.PutDown(MouseFinger, at);
        else if (happened.Type == Sdl.EventType.MouseUp && happened.Button == leftButton)
            hands.Lift(MouseFinger);
        else if (happened.Type is Sdl.EventType.MouseDown or Sdl.EventType.MouseUp)
            hands.Pull(happened.Type == Sdl.EventType.MouseDown);
    }

    /// <summary>From shares of the window, counted from its upper left corner.</summary>
    private Vector2 Place(float x, float y) => new Vector2(x, 1 - y) * hands.Screen;
}
