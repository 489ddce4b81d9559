using System.Numerics;
using SkiaSharp;

namespace Brivo.Tools;

/// <summary>How strong each pitch is from moment to moment, in numbers and as a picture.</summary>
public static class Spectrum
{
    public const int Size = 4096;

    /// <summary>The strength of each pitch around a moment; entry i stands for i × 44100 / <see cref="Size"/> hertz.</summary>
    public static float[] At(ReadOnlySpan<float> samples, int frame)
    {
        var wave = new Complex[Size];
        for (var i = 0; i < Size; i++)
        {
            var at = 2 * (frame + i);
            var window = 0.5 - 0.5 * Math.Cos(2 * Math.PI * i / Size);
            wave[i] = at + 1 < samples.Length && at >= 0 ? window * (samples[at] + samples[at + 1]) / 2 : 0;
        }
        Transform(wave);
        return Array.ConvertAll(wave[..(Size / 2)], static part => (float)part.Magnitude * 4 / Size);
    }

    /// <summary>Time runs to the right, pitch from 40 to 16000 hertz upwards; the wave itself lies below.</summary>
    public static void Draw(Recording recording, string file, int width = 1200)
    {
        const int height = 480,
            below = 120;
        using var picture = new SKBitmap(width, height + below);
        picture.Erase(SKColors.Black);
        var frames = recording.Samples.Length / 2;
        for (var x = 0; x < width; x++)
        {
            var start = (int)((long)frames * x / width);
            var strengths = At(recording.Samples, start - Size / 2);
            for (var y = 0; y < height; y++)
            {
                var pitch = 40 * MathF.Pow(400, (height - y) / (float)height);
                var decibels = 20 * MathF.Log10(strengths[Math.Min((int)(pitch * Size / Recording.Rate), Size / 2 - 1)] + 1e-6f);
                var light = Math.Clamp((decibels + 80) / 70, 0, 1);
                picture.SetPixel(x, y, SKColor.FromHsv(260 - 220 * light, 90, 100 * light));
            }
            var (low, high) = (0f, 0f);
            foreach (var sample in recording.Samples[(2 * start)..(int)Math.Min(2L * frames, 2L * frames * (x + 1) / width + 2)])
                (low, high) = (Math.Min(low, sample), Math.Max(high, sample));
            for (var y = (int)(below * (1 - high) / 2); y <= below * (1 - low) / 2 && y < below; y++)
                picture.SetPixel(x, height + y, SKColors.Gold);
        }
        using var stream = File.Create(file);
        picture.Encode(stream, SKEncodedImageFormat.Png, 90);
    }

    private static void Transform(Span<Complex> wave)
    {
        for (int i = 1, j = 0; i < wave.Length; i++)
        {
            var bit = wave.Length >> 1;
            for (; (j & bit) != 0; bit >>= 1)
                j ^= bit;
            j ^= bit;
            if (i < j)
                (wave[i], wave[j]) = (wave[j], wave[i]);
        }
        for (var length = 2; length <= wave.Length; length <<= 1)
        {
            var turn = Complex.FromPolarCoordinates(1, -2 * Math.PI / length);
            for (var start = 0; start < wave.Length; start += length)
            {
                var factor = Complex.One;
                for (var i = start; i < start + length / 2; i++)
                {
                    var other = wave[i + length / 2] * factor;
                    wave[i + length / 2] = wave[i] - other;
                    wave[i] += other;
                    factor *= turn;
                }
            }
        }
    }
}
