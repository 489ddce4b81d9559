using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Brivo.Runtime;

/// <summary>Lets the player hear a mixer.</summary>
/// <remarks>It asks for samples on a thread of its own, so a slow frame never makes the music stutter.</remarks>
public sealed unsafe class Speaker : IDisposable
{
    private const uint AudioSystem = 0x10;
    private const ushort Floats = 0x8120;

    private readonly GCHandle mixer;
    private readonly uint device;

    /// <param name="log">Told when there is no sound card; the game is silent then.</param>
    public Speaker(Mixer mixer, Log log)
    {
        this.mixer = GCHandle.Alloc(mixer);
        var wanted = new Sdl.Audio
        {
            Rate = Samples.Rate,
            Format = Floats,
            Channels = 2,
            Frames = 512,
            Ask = &Fill,
            Data = GCHandle.ToIntPtr(this.mixer),
        };
        if (Sdl.Start(AudioSystem) == 0)
            device = Sdl.OpenSpeaker(0, 0, wanted, 0, 0);
        if (device == 0)
            log.Warn("No sound: there is no speaker to play on.");
        else
            Sdl.Pause(device, 0);
    }

    /// <summary>There is a sound card. Without one nobody ever takes anything from the mixer.</summary>
    public bool Plays => device != 0;

    public void Dispose()
    {
        if (device != 0)
            Sdl.CloseSpeaker(device);
        mixer.Free();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fill(nint mixer, float* samples, int bytes) =>
        ((Mixer)GCHandle.FromIntPtr(mixer).Target!).Fill(new Span<float>(samples, bytes / sizeof(float)));
}
