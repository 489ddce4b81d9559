namespace Brivo.Runtime;

/// <summary>A source of chance: the same seed draws the same numbers on every machine.</summary>
public sealed class Random(ulong seed)
{
    private ulong state = seed;

    /// <summary>Draws from now on what a fresh source of this seed would.</summary>
    public void Restart(ulong seed) => state = seed;

    /// <summary>A seed for another source.</summary>
    public ulong Seed() => Next();

    /// <summary>From 0 up to, but never, 1.</summary>
    public float Value => (Next() >> 40) * (1f / (1 << 24));

    /// <summary>Between two numbers.</summary>
    public float Range(float low, float high) => low + (high - low) * Value;

    /// <summary>A whole number from <paramref name="low"/> up to, but never, <paramref name="end"/>.</summary>
    public int Range(int low, int end) => end <= low ? low : low + (int)(Next() % (ulong)((long)end - low));

    public bool Chance(float probability) => Value < probability;

    public T Pick<T>(IReadOnlyList<T> from) => from[Range(0, from.Count)];

    public Vector2 InCircle(float radius)
    {
        var (sin, cos) = MathF.SinCos(Range(0, MathF.Tau));
        return new Vector2(cos, sin) * (radius * MathF.Sqrt(Value));
    }

    private ulong Next()
    {
        var mixed = state += 0x9E3779B97F4A7C15;
        mixed = (mixed ^ (mixed >> 30)) * 0xBF58476D1CE4E5B9;
        mixed = (mixed ^ (mixed >> 27)) * 0x94D049BB133111EB;
        return mixed ^ (mixed >> 31);
    }
}
