namespace Brivo.Runtime;

/// <summary>Brings every clip to the same loudness, free of offsets, clipping and clicks.</summary>
internal static class Mastering
{
    private const float SoundLoudness = 0.2f;
    private const float MusicLoudness = 0.13f;

    public static Samples Finish(Mix mix)
    {
        var bus = mix.Render();
        if (bus.Room.ContainsAnyExcept(0f))
            Room.Answer(bus);
        var length = (int)(mix.Length * Samples.Rate);
        bus.Stretch(length);
        Centre(bus.Left);
        Centre(bus.Right);
        var loudness = Loudness(bus);
        var gain = loudness > 0 ? (mix.IsTuned ? MusicLoudness : SoundLoudness) / loudness : 0;
        var data = new short[2 * WithTail(bus, length, gain)];
        for (var i = 0; i < data.Length / 2; i++)
        {
            data[2 * i] = Level(bus.Left[i] * gain);
            data[2 * i + 1] = Level(bus.Right[i] * gain);
        }
        return new Samples(data, (int)(mix.LoopStart * Samples.Rate), length);
    }

    /// <summary>How strong the loudest tenth of a sound seems, weighted like the ear: less of the low, more of the high.</summary>
    internal static float Loudness(Bus bus)
    {
        const int window = Samples.Rate / 10;
        var powers = new float[(bus.Length + window - 1) / window];
        foreach (var side in (ReadOnlySpan<bool>)[false, true])
        {
            var samples = side ? bus.Right : bus.Left;
            var (body, edge) = (new Filter(Pass.High, 0.5f), new Filter(Pass.High, 0.7f));
            body.Tune(60);
            edge.Tune(1500);
            for (var i = 0; i < samples.Length; i++)
            {
                var heard = body.Next(samples[i]);
                heard += 0.6f * edge.Next(heard);
                powers[i / window] += heard * heard / window;
            }
        }
        Array.Sort(powers);
        var loudest = powers.AsSpan(powers.Length - 1 - powers.Length / 10);
        var sum = 0f;
        foreach (var power in loudest)
            sum += power;
        return MathF.Sqrt(sum / loudest.Length / 2);
    }

    private static void Centre(Span<float> samples)
    {
        var filter = new Filter(Pass.High, 0.7f);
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
