using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Brivo.Runtime;

/// <summary>Where the layers of a sound come together: left, right, and what goes into the room. What it took is given back at once.</summary>
/// <param name="most">Frames after which nothing is wanted any more.</param>
internal sealed unsafe class Bus(int most = int.MaxValue) : IDisposable
{
    /// <summary>Left, right and room, one behind the other, each <see cref="size"/> long.</summary>
    private float* samples;

    private int size;

    public int Length { get; private set; }

    public Span<float> Left => new(samples, Length);

    public Span<float> Right => new(samples + size, Length);

    public Span<float> Room => new(samples + 2 * size, Length);

    /// <param name="at">The frame at which they begin; before 0, that much of them is already over.</param>
    public void Add(ReadOnlySpan<float> samples, int at, float toLeft, float toRight, float toRoom)
    {
        samples = samples[Math.Clamp(-at, 0, samples.Length)..];
        at = Math.Clamp(at, 0, most);
        samples = samples[..Math.Min(samples.Length, most - at)];
        Stretch(at + samples.Length);
        Mix(samples, Left[at..], toLeft);
        Mix(samples, Right[at..], toRight);
        Mix(samples, Room[at..], toRoom);
    }

    public void Stretch(int length)
    {
        if (length > size)
            Grow(length + length / 2);
        Length = Math.Max(Length, length);
    }

    public void Dispose()
    {
        NativeMemory.Free(samples);
        samples = null;
        (size, Length) = (0, 0);
    }

    private void Grow(int next)
    {
        var room = (float*)NativeMemory.AllocZeroed((nuint)next, 3 * sizeof(float));
        Left.CopyTo(new(room, next));
        Right.CopyTo(new(room + next, next));
        Room.CopyTo(new(room + 2 * next, next));
        NativeMemory.Free(samples);
        samples = room;
        size = next;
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
