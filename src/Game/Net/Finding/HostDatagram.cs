using System.Buffers.Binary;

namespace Brivo.Net;

/// <summary>The two datagrams by which devices find each other: a question to everybody, and the answer of each host.</summary>
/// <remarks>Both begin with the number of this game and a byte for their kind. An answer goes on with the port of the session, the length of the host's name, and the name, two bytes a letter.</remarks>
public static class HostDatagram
{
    private const long Game = 0x6B1D_93A7_52E8_C40F;

    private const byte Question = 0,
        Answer = 1;

    private const int KindAt = 8,
        PortAt = 9,
        LengthAt = 11,
        NameAt = 15;

    public static byte[] Ask() => Begin(PortAt, Question);

    public static byte[] Tell(int port, string name)
    {
        var datagram = Begin(NameAt + 2 * name.Length, Answer);
        BinaryPrimitives.WriteUInt16LittleEndian(datagram.AsSpan(PortAt), (ushort)port);
        BinaryPrimitives.WriteInt32LittleEndian(datagram.AsSpan(LengthAt), name.Length);
        for (var i = 0; i < name.Length; i++)
            BinaryPrimitives.WriteUInt16LittleEndian(datagram.AsSpan(NameAt + 2 * i), name[i]);
        return datagram;
    }

    /// <summary>Somebody looks for hosts. What may follow the question means nothing.</summary>
    public static bool IsQuestion(ReadOnlySpan<byte> datagram) => Is(datagram, Question);

    /// <summary>What a host has answered; none if it isn't the answer of one.</summary>
    public static (int Port, string Name)? Read(ReadOnlySpan<byte> datagram)
    {
        if (datagram.Length < NameAt || !Is(datagram, Answer))
            return null;
        var port = BinaryPrimitives.ReadUInt16LittleEndian(datagram[PortAt..]);
        var length = BinaryPrimitives.ReadUInt32LittleEndian(datagram[LengthAt..]);
        if (port == 0 || length > (datagram.Length - NameAt) / 2)
            return null;
        var letters = new char[length];
        for (var i = 0; i < letters.Length; i++)
            letters[i] = (char)BinaryPrimitives.ReadUInt16LittleEndian(datagram[(NameAt + 2 * i)..]);
        return (port, new string(letters));
    }

    private static byte[] Begin(int length, byte kind)
    {
        var datagram = new byte[length];
        BinaryPrimitives.WriteInt64LittleEndian(datagram, Game);
        datagram[KindAt] = kind;
        return datagram;
    }

    private static bool Is(ReadOnlySpan<byte> datagram, byte kind) =>
        datagram.Length > KindAt && BinaryPrimitives.ReadInt64LittleEndian(datagram) == Game && datagram[KindAt] == kind;
}
