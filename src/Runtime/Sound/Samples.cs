namespace Brivo.Runtime;

/// <summary>A rendered clip: left and right in turn.</summary>
/// <param name="LoopStart">The frame to which a loop returns.</param>
/// <param name="LoopEnd">The frame at which it does; what follows rings out.</param>
internal sealed record Samples(short[] Data, int LoopStart, int LoopEnd)
{
    /// <summary>Frames in a second.</summary>
    public const int Rate = 44100;

    public int Frames => Data.Length / 2;
}
