namespace Brivo.Runtime;

/// <summary>A rendered sound, or a second of a tune: left and right in turn.</summary>
/// <param name="LoopEnd">The frame at which a loop begins again; what follows rings out.</param>
internal sealed record Samples(short[] Data, int LoopEnd)
{
    /// <summary>Frames in a second.</summary>
    public const int Rate = 44100;

    public int Frames => Data.Length / 2;
}
