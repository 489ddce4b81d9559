using System.Runtime.InteropServices;
using System.Text;

namespace Brivo.Tools;

/// <summary>A clip as a player hears it at full volume, with figures for those who can't listen.</summary>
public sealed class Recording
{
    public const int Rate = 44100;

    private readonly float[] samples;

    private Recording(float[] samples) => this.samples = samples;

    public ReadOnlySpan<float> Samples => samples;

    /// <summary>Until it is quieter than a thousandth.</summary>
    public float Length { get; private init; }

    public float Peak => samples.Max(Math.Abs);

    /// <summary>A constant offset would click at both ends.</summary>
    public float Offset => Math.Abs(samples.Average());

    /// <summary>Decibels of the loudest tenth of a second.</summary>
    public float Loudness
    {
        get
        {
            var loudest = 0f;
            foreach (var part in samples.Chunk(Rate / 10 * 2))
                loudest = Math.Max(loudest, part.Sum(static sample => sample * sample) / (Rate / 10 * 2));
            return 10 * MathF.Log10(loudest + 1e-9f);
        }
    }

    public static Recording Of(Clip clip, float tail = 2)
    {
        using var world = new World();
        var source = new SoundSource { Clip = clip };
        world.Spawn(new SceneObject("speaker") { source });
        var mixer = world.Sounds.Output = new Mixer(patient: true);
        source.Play();
        world.Frame(0.02f);
        var samples = new float[(int)((clip.Length + tail) * Rate) * 2];
        mixer.Fill(samples);
        var end = Array.FindLastIndex(samples, static sample => Math.Abs(sample) > 0.001f) + 1;
        return new Recording(samples[..Math.Max(2, end + end % 2)]) { Length = end / 2f / Rate };
    }

    /// <summary>Shares of the strength below 150 hertz, up to 600, 2500, 8000, and above.</summary>
    public float[] Bands()
    {
        ReadOnlySpan<float> edges = [150, 600, 2500, 8000, float.MaxValue];
        var shares = new float[edges.Length];
        for (var start = -Spectrum.Size / 2; start < samples.Length / 2; start += Spectrum.Size / 2)
        {
            var strengths = Spectrum.At(samples, start);
            for (var i = 1; i < strengths.Length; i++)
            {
                var band = 0;
                while (i * (float)Rate / Spectrum.Size > edges[band])
                    band++;
                shares[band] += strengths[i] * strengths[i];
            }
        }
        var all = shares.Sum() + 1e-9f;
        return Array.ConvertAll(shares, share => share / all);
    }

    public void Save(string file)
    {
        using var writer = new BinaryWriter(File.Create(file), Encoding.ASCII);
        var data = Array.ConvertAll(samples, static sample => (short)(sample * short.MaxValue));
        writer.Write("RIFF"u8);
        writer.Write(36 + data.Length * 2);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)2);
        writer.Write(Rate);
        writer.Write(Rate * 4);
        writer.Write((short)4);
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(data.Length * 2);
        writer.Write(MemoryMarshal.AsBytes<short>(data));
    }
}
