using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Brivo.Runtime;

/// <summary>Where the layers of a mix come together: left, right, and what goes into the room.</summary>
internal sealed class Bus
{
    private float[] left = [];
    private float[] right = [];
    private float[] room = [];

    public int Length { get; private set; }

    public Span<float> Left => left.AsSpan(0, Length);

    public Span<float> Right => right.AsSpan(0, Length);

    public Span<float> Room => room.AsSpan(0, Length);

    public void Add(ReadOnlySpan<float> samples, float at, float toLeft, float toRight, float toRoom)
    {
        var start = Open(at, samples.Length);
        Mix(samples, left, start, toLeft);
        Mix(samples, right, start, toRight);
        Mix(samples, room, start, toRoom);
    }

    public void Add(Bus other, float at, float volume)
    {
        var start = Open(at, other.Length);
        Mix(other.Left, left, start, volume);
        Mix(other.Right, right, start, volume);
        Mix(other.Room, room, start, volume);
    }

    /// <summary>Makes room for some seconds in one go.</summary>
    public void Reserve(float seconds)
    {
        var size = (int)(seconds * Samples.Rate);
        Array.Resize(ref left, size);
        Array.Resize(ref right, size);
        Array.Resize(ref room, size);
    }

    public void Stretch(int length)
    {
        if (length > left.Length)
            Reserve(1.5f * length / Samples.Rate);
        Length = Math.Max(Length, length);
    }

    private int Open(float at, int length)
    {
        var start = (int)(at * Samples.Rate);
        Stretch(start + length);
        return start;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Mix(ReadOnlySpan<float> from, float[] into, int start, float volume)
    {
        if (volume == 0)
            return;
        var target = into.AsSpan(start, from.Length);
        var groups = MemoryMarshal.Cast<float, Vector<float>>(from);
        var targetGroups = MemoryMarshal.Cast<float, Vector<float>>(target);
        for (var i = 0; i < groups.Length; i++)
            targetGroups[i] += groups[i] * volume;
        for (var i = groups.Length * Vector<float>.Count; i < from.Length; i++)
            target[i] += from[i] * volume;
    }
}
