/*
 * Splits a signal into low, band and high parts and returns the chosen one. Tune turns a pitch
 * into coefficients and has to come before the first Next, which handles one sample and carries
 * two values over to the following one. Run does both across a span.
 */
using System.Runtime.CompilerServices;

namespace Brivo.Runtime;

internal enum FilterKind
{
    Low,
    High,
    Band,
}

/// <summary>A state variable filter, steady also while its pitch slides.</summary>
internal struct Filter(FilterKind pass, float edge)
{
    private readonly float damping = 1 / Math.Max(edge, 0.1f);
    private float a1;
    private float a2;
    private float a3;
    private float first;
    private float second;

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public void Run(Span<float> samples, float from, float to)
    {
        // Tuning costs a tangent and a power, so it happens once in 16 samples. The slide is
        // geometric: from 400 to 100 it passes 200 halfway.
        const int stretch = 16;
        for (var i = 0; i < samples.Length; i++)
        {
            if (i % stretch == 0)
                Tune(from == to ? from : from * MathF.Pow(to / from, (float)i / samples.Length));
            samples[i] = Next(samples[i]);
        }
    }

    public void Tune(float pitch)
    {
        // The upper bound keeps the tangent short of its pole at half the sample rate.
        var g = MathF.Tan(MathF.PI * Math.Clamp(pitch / Samples.Rate, 0.0001f, 0.45f));
        a1 = 1 / (1 + g * (g + damping));
        a2 = g * a1;
        a3 = g * a2;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public float Next(float input)
    {
        var rest = input - second;
        var band = a1 * first + a2 * rest;
        var low = second + a2 * first + a3 * rest;
        first = 2 * band - first;
        second = 2 * low - second;
        return pass switch
        {
            FilterKind.Low => low,
            FilterKind.Band => band * damping,
            _ => input - damping * band - low,
        };
    }
}
