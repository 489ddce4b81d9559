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

    public void Stretch(int length)
    {
        if (length > left.Length)
        {
            var size = Math.Max(length, left.Length * 2);
            Array.Resize(ref left, size);
            Array.Resize(ref right, size);
            Array.Resize(ref room, size);
        }
        Length = Math.Max(Length, length);
    }

    private int Open(float at, int length)
    {
        var start = (int)(at * Samples.Rate);
        Stretch(start + length);
        return start;
    }

    private static void Mix(ReadOnlySpan<float> from, float[] into, int start, float volume)
    {
        if (volume == 0)
            return;
        for (var i = 0; i < from.Length; i++)
            into[start + i] += from[i] * volume;
    }
}
