using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Brivo.Runtime;

/// <summary>Where the layers of a mix come together: left, right, and what goes into the room.</summary>
/// <remarks>A minute of music takes 30 MB here for a moment, which are given back at once.</remarks>
internal sealed unsafe class Bus : IDisposable
{
    /// <summary>Three stretches of so many samples, one behind the other.</summary>
    private float* samples;
    private int size;

    static Bus() => SystemMemory.LetLargeBlocksGo();

    public int Length { get; private set; }

    public Span<float> Left => new(samples, Length);

    public Span<float> Right => new(samples + size, Length);

    public Span<float> Room => new(samples + 2 * size, Length);

    public void Add(ReadOnlySpan<float> samples, float at, float toLeft, float toRight, float toRoom)
    {
        var start = Open(at, samples.Length);
        Mix(samples, Left[start..], toLeft);
        Mix(samples, Right[start..], toRight);
        Mix(samples, Room[start..], toRoom);
    }

    public void Add(Bus other, float at, float volume)
    {
        var start = Open(at, other.Length);
        Mix(other.Left, Left[start..], volume);
        Mix(other.Right, Right[start..], volume);
        Mix(other.Room, Room[start..], volume);
    }

    /// <summary>Makes room for some seconds in one go.</summary>
    public void Reserve(float seconds)
    {
        var next = Math.Max(Length, (int)(seconds * Samples.Rate));
        var room = (float*)NativeMemory.AllocZeroed((nuint)next, 3 * sizeof(float));
        Left.CopyTo(new(room, next));
        Right.CopyTo(new(room + next, next));
        Room.CopyTo(new(room + 2 * next, next));
        NativeMemory.Free(samples);
        samples = room;
        size = next;
    }

    public void Stretch(int length)
    {
        if (length > size)
            Reserve(1.5f * length / Samples.Rate);
        Length = Math.Max(Length, length);
    }

    public void Dispose()
    {
        NativeMemory.Free(samples);
        samples = null;
        (size, Length) = (0, 0);
    }

    private int Open(float at, int length)
    {
        var start = (int)(at * Samples.Rate);
        Stretch(start + length);
        return start;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Mix(ReadOnlySpan<float> from, Span<float> target, float volume)
    {
        if (volume == 0)
            return;
        var groups = MemoryMarshal.Cast<float, Vector<float>>(from);
        var targetGroups = MemoryMarshal.Cast<float, Vector<float>>(target[..from.Length]);
        for (var i = 0; i < groups.Length; i++)
            targetGroups[i] += groups[i] * volume;
        for (var i = groups.Length * Vector<float>.Count; i < from.Length; i++)
            target[i] += from[i] * volume;
    }
}
