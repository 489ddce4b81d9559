using System.Reflection;
using System.Runtime.InteropServices;

namespace Brivo.Runtime;

/// <summary>The few calls to the windowing library that its wrapper leaves out: single events, fingers, and sound on a thread of its own.</summary>
internal static unsafe partial class Sdl
{
    /// <summary>Pixels of four bytes: red, green, blue, alpha.</summary>
    public const uint RedFirst = 0x16762004;

    private const string Library = "SDL2";

    static Sdl() => NativeLibrary.SetDllImportResolver(typeof(Sdl).Assembly, Find);

    /// <summary>Tells a function of every event as it comes in.</summary>
    [LibraryImport(Library, EntryPoint = "SDL_AddEventWatch")]
    public static partial void Watch(delegate* unmanaged[Cdecl]<nint, Event*, int> watcher, nint data);

    [LibraryImport(Library, EntryPoint = "SDL_DelEventWatch")]
    public static partial void Unwatch(delegate* unmanaged[Cdecl]<nint, Event*, int> watcher, nint data);

    [LibraryImport(Library, EntryPoint = "SDL_InitSubSystem")]
    public static partial int Start(uint system);

    /// <summary>0 when there is nothing to play on.</summary>
    [LibraryImport(Library, EntryPoint = "SDL_OpenAudioDevice")]
    public static partial uint OpenSpeaker(nint name, int forRecording, in Audio wanted, nint given, int mayDiffer);

    [LibraryImport(Library, EntryPoint = "SDL_PauseAudioDevice")]
    public static partial void Pause(uint speaker, int on);

    [LibraryImport(Library, EntryPoint = "SDL_CloseAudioDevice")]
    public static partial void CloseSpeaker(uint speaker);

    /// <summary>Of a window, whether it is hidden or minimised among others.</summary>
    [LibraryImport(Library, EntryPoint = "SDL_GetWindowFlags")]
    public static partial WindowState StateOf(nint window);

    /// <summary>The screen stays on, even if nobody touches mouse and keyboard.</summary>
    [LibraryImport(Library, EntryPoint = "SDL_DisableScreenSaver")]
    public static partial void KeepScreenOn();

    /// <summary>The screen goes dark when the system thinks it right.</summary>
    [LibraryImport(Library, EntryPoint = "SDL_EnableScreenSaver")]
    public static partial void LetScreenRest();

    /// <summary>The name of the driver that shows windows here.</summary>
    [LibraryImport(Library, EntryPoint = "SDL_GetCurrentVideoDriver")]
    public static partial nint VideoDriver();

    [LibraryImport(Library, EntryPoint = "SDL_CreateRGBSurfaceWithFormatFrom")]
    public static partial nint Picture(nint pixels, int width, int height, int bits, int bytesInRow, uint format);

    [LibraryImport(Library, EntryPoint = "SDL_SetWindowIcon")]
    public static partial void SetIcon(nint window, nint picture);

    [LibraryImport(Library, EntryPoint = "SDL_FreeSurface")]
    public static partial void FreePicture(nint picture);

    /// <summary>A small window with a message, until it is closed.</summary>
    /// <param name="kind">16 for a fault.</param>
    [LibraryImport(Library, EntryPoint = "SDL_ShowSimpleMessageBox", StringMarshalling = StringMarshalling.Utf8)]
    public static partial int Say(uint kind, string title, string message, nint window);

    /// <summary>The languages of whoever uses the system, the favourite first: where its letters lie, then where those of its country do. Null where the system doesn't tell.</summary>
    [LibraryImport(Library, EntryPoint = "SDL_GetPreferredLocales")]
    public static partial nint* Languages();

    [LibraryImport(Library, EntryPoint = "SDL_free")]
    public static partial void Free(nint* block);

    /// <summary>What a key types in small letters, by where it lies: a letter's own number, or something else.</summary>
    [LibraryImport(Library, EntryPoint = "SDL_GetKeyFromScancode")]
    public static partial int Typed(int place);

    private static nint Find(string name, Assembly assembly, DllImportSearchPath? path)
    {
        if (name != Library)
            return 0;
        var file =
            OperatingSystem.IsWindows() ? "SDL2.dll"
            : OperatingSystem.IsMacOS() ? "libSDL2-2.0.0.dylib"
            : "libSDL2-2.0.so.0";
        return NativeLibrary.Load(file, assembly, path);
    }

    [Flags]
    public enum WindowState : uint
    {
        Hidden = 0x8,
        Minimised = 0x40,
    }

    public enum EventType : uint
    {
        KeyDown = 0x300,
        KeyUp,
        MouseMoved = 0x400,
        MouseDown,
        MouseUp,
        MouseWheel,
        FingerDown = 0x700,
        FingerUp,
        FingerMoved,
    }

    /// <summary>The parts of the library's events that matter here, each at its place.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 56)]
    public struct Event
    {
        [FieldOffset(0)]
        public EventType Type;

        [FieldOffset(12)]
        public uint Mouse;

        /// <summary>Where a key lies, whatever it types.</summary>
        [FieldOffset(16)]
        public int Key;

        [FieldOffset(16)]
        public byte Button;

        [FieldOffset(20)]
        public int X;

        [FieldOffset(24)]
        public int Y;

        [FieldOffset(28)]
        public float TurnedX;

        [FieldOffset(32)]
        public float TurnedY;

        [FieldOffset(16)]
        public long Finger;

        [FieldOffset(24)]
        public float FingerX;

        [FieldOffset(28)]
        public float FingerY;
    }

    /// <summary>How a speaker is asked for samples.</summary>
    public struct Audio
    {
        public int Rate;
        public ushort Format;
        public byte Channels;
        public byte Silence;
        public ushort Frames;
        public ushort Padding;
        public uint Size;
        public delegate* unmanaged[Cdecl]<nint, float*, int, void> Ask;
        public nint Data;
    }
}
