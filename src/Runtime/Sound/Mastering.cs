namespace Brivo.Runtime;

/// <summary>Brings every sound to its loudness, free of offsets, clipping and clicks.</summary>
internal static class Mastering
{
    private const float Loudness = 0.16f;
    private const float TuneVolume = 0.1f;

    /// <summary>How high a peak may be before it is pressed to below 1; a sound that had higher ones stays softer.</summary>
    private const float MostPressed = 1.5f;

    public static Samples Finish(Mix mix)
    {
        using var bus = new Bus();
        mix.Play(bus);
        if (bus.Room.ContainsAnyExcept(0f))
            Reverb.Finish(bus);
        var length = (int)(mix.Length * Samples.Rate);
        bus.Stretch(length);
        Centre(bus.Left);
        Centre(bus.Right);
        var loudness = (LoudnessMeter.Impression(bus.Left) + LoudnessMeter.Impression(bus.Right)) / 2;
        var wanted = Loudness * mix.Volume / Math.Max(loudness, 1e-6f);
        var gain = Math.Min(wanted, MostPressed / Math.Max(Peak(bus.Left), Peak(bus.Right)));
        var data = new short[2 * WithTail(bus, length, gain)];
        Write(bus, gain, data);
        return new Samples(data, length);
    }

    /// <summary>A stretch of a tune, from the beginning of the bus.</summary>
    public static void Stretch(Mix tune, Bus bus, Samples to) => Write(bus, TuneVolume * tune.Volume, to.Data);

    private static void Write(Bus bus, float gain, short[] data)
    {
        for (var i = 0; i < data.Length / 2; i++)
        {
            data[2 * i] = Level(bus.Left[i] * gain);
            data[2 * i + 1] = Level(bus.Right[i] * gain);
        }
    }

    private static float Peak(ReadOnlySpan<float> samples)
    {
        var peak = 1e-6f;
        foreach (var sample in samples)
            peak = Math.Max(peak, Math.Abs(sample));
        return peak;
    }

    private static void Centre(Span<float> samples)
    {
        var filter = new Filter(FilterKind.High, 0.7f);
        filter.Tune(25);
        for (var i = 0; i < samples.Length; i++)
            samples[i] = filter.Next(samples[i]);
        var fade = Math.Min(samples.Length, Samples.Rate / 200);
        for (var i = 1; i <= fade; i++)
            samples[^i] *= (i - 1f) / fade;
    }

    private static int WithTail(Bus bus, int length, float gain)
    {
        var end = bus.Length;
        while (end > length && Math.Max(Math.Abs(bus.Left[end - 1]), Math.Abs(bus.Right[end - 1])) * gain < 0.0003f)
            end--;
        return end;
    }

    /// <summary>Leaves soft samples as they are and presses loud ones together, so that nothing clips.</summary>
    private static short Level(float sample)
    {
        const float knee = 0.7f;
        var size = Math.Abs(sample);
        if (size > knee)
            sample = MathF.CopySign(knee + (0.97f - knee) * MathF.Tanh((size - knee) / (0.97f - knee)), sample);
        return (short)(sample * short.MaxValue);
    }
}
