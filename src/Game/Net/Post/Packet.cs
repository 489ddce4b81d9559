using System.Buffers.Binary;

namespace Brivo.Net;

/// <summary>
/// The bytes of one message, on their way to the other device or from there. The same lines write and read them,
/// so both sides agree. Whatever doesn't fit, or is no number, makes the whole packet unsound.
/// </summary>
public sealed class Packet
{
    /// <summary>What surely gets through as one datagram, also where it may get lost.</summary>
    public const int Room = 1023 - Seal.Length;

    /// <summary>Whoever reckons with more than that ends with what is no number.</summary>
    private const float Most = 1e9f;

    private readonly byte[] bytes = new byte[Room];
    private int at,
        end;

    /// <summary>It came from the other device: values are taken from it. Else they are put into it.</summary>
    public bool IsIncoming { get; private set; }

    public bool IsSound { get; private set; } = true;

    /// <summary>All of it has been read, and it made sense.</summary>
    public bool IsDone => IsSound && at == end;

    public ReadOnlySpan<byte> Written => bytes.AsSpan(0, at);

    /// <summary>Makes room for a new message.</summary>
    public Packet Begin()
    {
        (IsIncoming, IsSound, at, end) = (false, true, 0, Room);
        return this;
    }

    /// <summary>Holds what has come from the other device.</summary>
    public Packet Open(ReadOnlySpan<byte> message)
    {
        (IsIncoming, IsSound, at, end) = (true, message.Length <= Room, 0, Math.Min(message.Length, Room));
        message[..end].CopyTo(bytes);
        return this;
    }

    /// <summary>Something in it can't be true.</summary>
    public void Refuse() => IsSound = false;

    public void Pass(ref byte value)
    {
        var place = Next(1);
        if (!IsIncoming && !place.IsEmpty)
            place[0] = value;
        else if (IsIncoming)
            value = place.IsEmpty ? default : place[0];
    }

    public void Pass(ref bool value)
    {
        var one = value ? (byte)1 : (byte)0;
        Pass(ref one);
        value = one == 1;
        if (one > 1)
            Refuse();
    }

    public void Pass(ref short value)
    {
        var place = Next(2);
        if (!IsIncoming && !place.IsEmpty)
            BinaryPrimitives.WriteInt16LittleEndian(place, value);
        else if (IsIncoming)
            value = place.IsEmpty ? default : BinaryPrimitives.ReadInt16LittleEndian(place);
    }

    public void Pass(ref int value)
    {
        var place = Next(4);
        if (!IsIncoming && !place.IsEmpty)
            BinaryPrimitives.WriteInt32LittleEndian(place, value);
        else if (IsIncoming)
            value = place.IsEmpty ? default : BinaryPrimitives.ReadInt32LittleEndian(place);
    }

    public void Pass(ref long value)
    {
        var place = Next(8);
        if (!IsIncoming && !place.IsEmpty)
            BinaryPrimitives.WriteInt64LittleEndian(place, value);
        else if (IsIncoming)
            value = place.IsEmpty ? default : BinaryPrimitives.ReadInt64LittleEndian(place);
    }

    /// <summary>What comes in is a number, and not out of all measure.</summary>
    public void Pass(ref float value)
    {
        var bits = BitConverter.SingleToInt32Bits(value);
        Pass(ref bits);
        value = BitConverter.Int32BitsToSingle(bits);
        Check(ref value);
    }

    /// <inheritdoc cref="Pass(ref float)"/>
    public void Pass(ref double value)
    {
        var bits = BitConverter.DoubleToInt64Bits(value);
        Pass(ref bits);
        value = BitConverter.Int64BitsToDouble(bits);
        if (double.IsFinite(value))
            return;
        value = 0;
        Refuse();
    }

    public void Pass(ref Vector2 value)
    {
        Pass(ref value.X);
        Pass(ref value.Y);
    }

    /// <summary>In two bytes instead of four.</summary>
    /// <param name="steps">Into how many steps each whole one is divided. What is too large for that goes as the largest.</param>
    public void Pass(ref float value, float steps)
    {
        Check(ref value);
        var rounded = (short)Math.Clamp(MathF.Round(value * steps), short.MinValue, short.MaxValue);
        Pass(ref rounded);
        value = rounded / steps;
    }

    /// <inheritdoc cref="Pass(ref float, float)"/>
    public void Pass(ref Vector2 value, float steps)
    {
        Pass(ref value.X, steps);
        Pass(ref value.Y, steps);
    }

    private void Check(ref float value)
    {
        if (MathF.Abs(value) < Most)
            return;
        value = 0;
        Refuse();
    }

    /// <summary>The place of the next bytes; none where there isn't room for them.</summary>
    private Span<byte> Next(int length)
    {
        if (!IsSound || at + length > end)
            return Refused();
        at += length;
        return bytes.AsSpan(at - length, length);
    }

    private Span<byte> Refused()
    {
        Refuse();
        return [];
    }
}
