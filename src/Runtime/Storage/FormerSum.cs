using System.Buffers.Binary;
using static System.Numerics.BitOperations;

namespace Brivo.Runtime;

/// <summary>The checksum that files had before: half of what SHA-256 gives. On Linux the system's own would need OpenSSL, which not everybody has.</summary>
internal static class FormerSum
{
    private static readonly double[] Primes =
    [
        .. Enumerable.Range(2, 310).Where(static number => Enumerable.Range(2, number - 2).All(part => number % part != 0)),
    ];

    private static readonly uint[] Start = [.. Primes.Take(8).Select(static prime => Fraction(Math.Sqrt(prime)))],
        Rounds = [.. Primes.Select(static prime => Fraction(Math.Cbrt(prime)))];

    public static ulong Of(ReadOnlySpan<byte> text)
    {
        var padded = new byte[(text.Length + 72) / 64 * 64];
        text.CopyTo(padded);
        padded[text.Length] = 0x80;
        BinaryPrimitives.WriteInt64BigEndian(padded.AsSpan(padded.Length - 8), 8L * text.Length);
        var (sum, words) = ((uint[])Start.Clone(), new uint[64]);
        for (var block = 0; block < padded.Length; block += 64)
        {
            var now = (uint[])sum.Clone();
            for (var i = 0; i < 64; i++)
            {
                words[i] = i < 16 ? BinaryPrimitives.ReadUInt32BigEndian(padded.AsSpan(block + 4 * i)) : Next(words, i);
                var (a, e) = (now[0], now[4]);
                var one =
                    now[7]
                    + (RotateRight(e, 6) ^ RotateRight(e, 11) ^ RotateRight(e, 25))
                    + (e & now[5] ^ ~e & now[6])
                    + Rounds[i]
                    + words[i];
                var other = (RotateRight(a, 2) ^ RotateRight(a, 13) ^ RotateRight(a, 22)) + (a & now[1] ^ a & now[2] ^ now[1] & now[2]);
                now = [one + other, a, now[1], now[2], now[3] + one, e, now[5], now[6]];
            }
            for (var i = 0; i < 8; i++)
                sum[i] += now[i];
        }
        return (ulong)sum[0] << 32 | sum[1];
    }

    private static uint Next(uint[] words, int i)
    {
        var (early, late) = (words[i - 15], words[i - 2]);
        return words[i - 16]
            + words[i - 7]
            + (RotateRight(early, 7) ^ RotateRight(early, 18) ^ early >> 3)
            + (RotateRight(late, 17) ^ RotateRight(late, 19) ^ late >> 10);
    }

    private static uint Fraction(double root) => (uint)(root % 1 * (1L << 32));
}
