using System.Runtime.CompilerServices;

namespace Brivo.Runtime;

/// <summary>How strong a sound seems: an ear, like a small speaker, makes less of the low and more of the high.</summary>
internal static class LoudnessMeter
{
    private const int Window = Samples.Rate / 20;

    /// <summary>Of the loudest tenth of the sound, at least of a twentieth of a second.</summary>
    public static float Loudness(ReadOnlySpan<float> samples)
    {
        var powers = Powers(samples);
        Array.Sort(powers);
        return Mean(powers.AsSpan(powers.Length - 1 - powers.Length / 10));
    }

    /// <summary>Of its loudest fifth of a second: as short as a blow is, it seems softer than a rumble of the same strength.</summary>
    public static float Impression(ReadOnlySpan<float> samples)
    {
        const int windows = 4;
        var powers = new float[samples.Length / Window + windows];
        Powers(samples).CopyTo(powers, 0);
        return Enumerable.Range(0, powers.Length - windows + 1).Max(first => Mean(powers.AsSpan(first, windows)));
    }

    private static float Mean(ReadOnlySpan<float> powers)
    {
        var sum = 0f;
        foreach (var power in powers)
            sum += power;
        return MathF.Sqrt(sum / powers.Length / Window);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static float[] Powers(ReadOnlySpan<float> samples)
    {
        var powers = new float[samples.Length / Window + 1];
        var (body, edge) = (new Filter(FilterKind.High, 0.5f), new Filter(FilterKind.High, 0.7f));
        body.Tune(200);
        edge.Tune(1500);
        for (var i = 0; i < samples.Length; i++)
        {
            var heard = 0.5f * samples[i] + 0.5f * body.Next(samples[i]) + 0.6f * edge.Next(samples[i]);
            powers[i / Window] += heard * heard;
        }
        return powers;
    }
}
