using System.Buffers.Binary;
using System.Numerics;

namespace Brivo.Net;

/// <summary>
/// What stands before each datagram between two who have met: a sum over all of it, which only they can work out, and its number.
/// So nobody else can speak for either of them, nor change or repeat what they say.
/// </summary>
/// <param name="own">What this device has drawn and told the other one as they met.</param>
/// <param name="other">What that one has drawn.</param>
internal sealed class Seal(ulong own, ulong other)
{
    /// <summary>Bytes that it takes.</summary>
    public const int Length = 16;

    private const int NumberAt = 8;

    /// <summary>Datagrams after which one that has been overtaken by them counts as lost.</summary>
    private const int Late = 64;

    private ulong sent,
        newest;

    /// <summary>A bit for each of the last numbers that have come, the newest one first.</summary>
    private ulong seen;

    /// <summary>What the other device has drawn.</summary>
    public ulong Other => other;

    /// <summary>A number that nobody can guess.</summary>
    public static ulong Draw() => BinaryPrimitives.ReadUInt64LittleEndian(Guid.NewGuid().ToByteArray());

    /// <summary>Puts it before a datagram that leaves; there is room for it behind.</summary>
    public void Close(byte[] datagram, ref int length)
    {
        datagram.AsSpan(0, length).CopyTo(datagram.AsSpan(Length));
        length += Length;
        BinaryPrimitives.WriteUInt64LittleEndian(datagram.AsSpan(NumberAt), ++sent);
        BinaryPrimitives.WriteUInt64LittleEndian(datagram, Sum(own, other, datagram.AsSpan(NumberAt, length - NumberAt)));
    }

    /// <summary>Takes it off a datagram that has come, if it is right and new.</summary>
    public bool Open(byte[] datagram, ref int length)
    {
        if (length < Length || !IsNew(BinaryPrimitives.ReadUInt64LittleEndian(datagram.AsSpan(NumberAt)), out var since))
            return false;
        if (BinaryPrimitives.ReadUInt64LittleEndian(datagram) != Sum(other, own, datagram.AsSpan(NumberAt, length - NumberAt)))
            return false;
        seen = since < 0 ? seen | 1UL << (int)-since : (since < Late ? seen << (int)since : 0) | 1;
        newest += (ulong)Math.Max(0, since);
        length -= Length;
        datagram.AsSpan(Length, length).CopyTo(datagram);
        return true;
    }

    /// <param name="since">How much later it left than the newest so far.</param>
    private bool IsNew(ulong number, out long since)
    {
        since = unchecked((long)(number - newest));
        return since > 0 || since > -Late && (seen >> (int)-since & 1) == 0;
    }

    /// <summary>SipHash-2-4: quick for short texts, and only who knows the key can work it out.</summary>
    public static ulong Sum(ulong first, ulong second, ReadOnlySpan<byte> text)
    {
        var (a, b, c, d) = (
            first ^ 0x736F_6D65_7073_6575,
            second ^ 0x646F_7261_6E64_6F6D,
            first ^ 0x6C79_6765_6E65_7261,
            second ^ 0x7465_6462_7974_6573
        );
        Span<byte> rest = stackalloc byte[8];
        text[(text.Length & ~7)..].CopyTo(rest);
        rest[7] = (byte)text.Length;
        for (; text.Length >= 8; text = text[8..])
            Take(BinaryPrimitives.ReadUInt64LittleEndian(text));
        Take(BinaryPrimitives.ReadUInt64LittleEndian(rest));
        c ^= 0xFF;
        for (var round = 0; round < 4; round++)
            Mix();
        return a ^ b ^ c ^ d;

        void Take(ulong word)
        {
            d ^= word;
            Mix();
            Mix();
            a ^= word;
        }

        void Mix()
        {
            a += b;
            c += d;
            b = BitOperations.RotateLeft(b, 13) ^ a;
            d = BitOperations.RotateLeft(d, 16) ^ c;
            a = BitOperations.RotateLeft(a, 32) + d;
            c += b;
            d = BitOperations.RotateLeft(d, 21) ^ a;
            b = BitOperations.RotateLeft(b, 17) ^ c;
            c = BitOperations.RotateLeft(c, 32);
        }
    }
}
