/*
 * Renders the raw samples of one tone, before anything else shapes them. Run draws the periodic
 * waveforms through Add, once or in three detuned layers, while Noise, Metal and String each have
 * a method of their own. All return a new array of Length samples. Only Run heeds To, vibrato,
 * detuning and ring; Metal and String keep to From, and Noise needs no pitch.
 */
using System.Runtime.CompilerServices;

namespace Brivo.Runtime;

internal enum Waveform
{
    Sine,
    Triangle,
    Square,
    Saw,
}

/// <summary>What a tone vibrates like.</summary>
internal readonly record struct Oscillator(int Length, float From, float To)
{
    /// <summary>
    /// In hertz.
    /// </summary>
    public float VibratoRate { get; init; }

    /// <summary>
    /// At 1 the pitch swings by about a semitone either way.
    /// </summary>
    public float VibratoDepth { get; init; }

    /// <summary>
    /// In semitones, up for one layer and down for another; 0 leaves a single layer.
    /// </summary>
    public float Detune { get; init; }

    /// <summary>
    /// Speed of the modulating sine as a multiple of the tone's own.
    /// </summary>
    public float RingRatio { get; init; }

    /// <summary>
    /// Largest shift of the phase, in cycles; it shrinks evenly to nothing by the end of the tone.
    /// </summary>
    public float RingDepth { get; init; }

    public float[] Run(Waveform wave)
    {
        var samples = new float[Length];
        if (Detune == 0)
            Add(samples, wave, 1, 0, 1);
        else
        {
            var ratio = MathF.Pow(2, Detune / 12);
            // The layers start a third of a cycle apart, so they don't all peak together at the
            // beginning.
            Add(samples, wave, 1, 0, 0.4f);
            Add(samples, wave, ratio, 0.33f, 0.4f);
            Add(samples, wave, 1 / ratio, 0.66f, 0.4f);
        }
        return samples;
    }

    public static float[] Noise(Oscillator how)
    {
        // The seed depends on the length alone.
        var random = new Random((ulong)how.Length);
        var samples = new float[how.Length];
        for (var i = 0; i < samples.Length; i++)
            samples[i] = random.Range(-1f, 1f);
        return samples;
    }

    /// <summary>A free bar of metal: its partials are out of tune with each other, and the high ones die first.</summary>
    public static float[] Metal(Oscillator how)
    {
        ReadOnlySpan<float> partials = [1, 2.756f, 5.404f, 8.933f, 13.34f, 18.64f];
        var samples = new float[how.Length];
        for (var partial = 0; partial < partials.Length; partial++)
        {
            var turn = MathF.Tau * how.From * partials[partial] / Samples.Rate;
            // Partials rise, so the first one too close to half the sample rate (a turn of pi)
            // ends the loop. At 3000 hertz three of them sound.
            if (turn > 2.8f)
                break;
            // The lowest partial falls to e^-3, about 5 percent, by the end, the next one to
            // e^-5.5.
            var fade = (3 + 2.5f * partial) / how.Length;
            for (var i = 0; i < samples.Length; i++)
                samples[i] += MathF.Sin(turn * i) * MathF.Exp(-fade * i) / (1 + 0.5f * partial);
        }
        return samples;
    }

    /// <summary>Noise that goes round in a loop as long as the wave and is worn smooth on its way.</summary>
    public static float[] String(Oscillator how)
    {
        // Averaging two neighbours delays by half a sample, which is taken off here. For 440 hertz
        // the period is 100.23, so the loop is 99 and the part 0.73.
        var round = Samples.Rate / Math.Clamp(how.From, 20, 10000) - 0.5f;
        var loop = (int)round;
        var part = round - loop;
        var random = new Random(1);
        var samples = new float[how.Length];
        for (var i = 0; i < samples.Length; i++)
        {
            var (near, far, farther) = (Before(i - loop), Before(i - loop - 1), Before(i - loop - 2));
            // The first loop + 1 samples are the pluck; later ones blend two averages by the
            // fraction, which tunes the string between whole samples.
            samples[i] = i <= loop ? random.Range(-1f, 1f) : 0.998f * ((near + far) * (1 - part) + (far + farther) * part) / 2;
        }
        return samples;

        float Before(int i) => i < 0 ? 0 : samples[i];
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private void Add(float[] samples, Waveform wave, float ratio, float phase, float volume)
    {
        // A factor for each sample, so the pitch slides by equal ratios and arrives at To after
        // Length samples.
        var slide = From == To ? 1 : MathF.Pow(To / From, 1f / Length);
        var step = From * ratio / Samples.Rate;
        var ring = 0f;
        for (var i = 0; i < samples.Length; i++)
        {
            // The shift can make the phase negative, hence Floor here instead of Wrap, which cuts
            // towards zero.
            var bent = RingDepth == 0 ? phase : phase + RingDepth * (1 - (float)i / Length) * MathF.Sin(MathF.Tau * ring);
            samples[i] += volume * Height(wave, bent - MathF.Floor(bent), step);
            var turn =
                VibratoDepth == 0 ? step : step * (1 + 0.0595f * VibratoDepth * MathF.Sin(MathF.Tau * VibratoRate * i / Samples.Rate));
            phase = Wrap(phase + turn);
            ring = Wrap(ring + turn * RingRatio);
            step *= slide;
        }
    }

    /// <summary>All waves begin upwards, so that layers of one pitch add up.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static float Height(Waveform wave, float phase, float step) =>
        wave switch
        {
            Waveform.Sine => MathF.Sin(MathF.Tau * phase),
            Waveform.Triangle => 1 - 4 * Math.Abs(Wrap(phase + 0.25f) - 0.5f),
            Waveform.Saw => 1 - 2 * phase + Smooth(phase, step),
            _ => (phase < 0.5f ? 1 : -1) + Smooth(phase, step) - Smooth(phase < 0.5f ? phase + 0.5f : phase - 0.5f, step),
        };

    private static float Wrap(float phase) => phase - (int)phase;

    /// <summary>Rounds the edge of a wave, which else would whistle.</summary>
    private static float Smooth(float phase, float step)
    {
        // Within one sample of the jump, a parabola leads the wave through 0 instead of straight
        // from -1 to 1: this branch covers the sample after it, the next one the sample before.
        if (phase < step)
        {
            var t = phase / step;
            return t + t - t * t - 1;
        }
        if (phase > 1 - step)
        {
            var t = (phase - 1) / step;
            return t * t + t + t + 1;
        }
        return 0;
    }
}
