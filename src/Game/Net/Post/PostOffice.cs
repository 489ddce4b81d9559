namespace Brivo.Net;

/// <summary>Takes bytes to the other device.</summary>
/// <param name="arrives">For certain, and in order.</param>
public delegate void Carrier(ReadOnlySpan<byte> message, bool arrives);

/// <summary>Packs messages for the other device, and hands what comes from there to whoever waits for it. Nothing is allocated on the way.</summary>
public sealed class PostOffice(Carrier carrier)
{
    /// <summary>Messages that wait for those before them, at most.</summary>
    private const int MostEarly = 64;

    private readonly Packet leaving = new(),
        arriving = new();
    private readonly Action<Packet>?[] readers = new Action<Packet>?[256];

    /// <summary>What has to arrive and will be sent again.</summary>
    private readonly Queue<(byte[] Bytes, int Length)> repeats = [];

    /// <summary>How much of that leaves with the next <see cref="Repeat"/>.</summary>
    private int due;

    private readonly Stack<byte[]> spare = [];

    /// <summary>By their numbers, messages that have come before others that they follow.</summary>
    private readonly Dictionary<int, (byte[] Bytes, int Length)> early = [];

    // Each device numbers what has to arrive.
    private int lastSent,
        lastHeard;

    /// <summary>What came made no sense. Where it does and nobody here waits for it, it is only late.</summary>
    public Signal<MessageKind> Dropped { get; } = new();

    public void Send<T>(T message)
        where T : struct, IMessage
    {
        leaving.Begin();
        if (T.Arrives)
            Number(lastSent + 1);
        var kind = (byte)T.Kind;
        leaving.Pass(ref kind);
        message.Pass(leaving);
        if (!leaving.IsSound)
            throw new InvalidOperationException($"{message} can't be sent: it is too long, or not all its numbers are numbers.");
        carrier(leaving.Written, T.Arrives);
        if (!T.Arrives)
            return;
        lastSent++;
        repeats.Enqueue(Copy(leaving.Written));
    }

    /// <summary>
    /// Once in a frame: sends again what had to arrive in the last two. The line itself notices a loss only after a while,
    /// and holds up all that follows; so a blow would be felt long after it was seen.
    /// </summary>
    public void Repeat()
    {
        for (; due > 0; due--)
        {
            var (bytes, length) = repeats.Dequeue();
            var isLast = bytes[0] == (byte)MessageKind.Again;
            bytes[0] = (byte)MessageKind.Again;
            carrier(bytes.AsSpan(0, length), false);
            if (isLast)
                spare.Push(bytes);
            else
                repeats.Enqueue((bytes, length));
        }
        due = repeats.Count;
    }

    /// <summary>Somebody else is at the other end now: both count from the beginning.</summary>
    public void Restart()
    {
        (lastSent, lastHeard, due) = (0, 0, 0);
        repeats.Clear();
        early.Clear();
    }

    /// <summary>From now on, takes the messages of one kind; there is one reader for each.</summary>
    public void Read<T>(Action<T> take)
        where T : struct, IMessage =>
        readers[(byte)T.Kind] = packet =>
        {
            var message = default(T);
            message.Pass(packet);
            if (packet.IsDone)
                take(message);
            else
                Dropped.Tell(T.Kind);
        };

    /// <summary>Nobody waits for these messages any more.</summary>
    public void Forget<T>()
        where T : struct, IMessage => readers[(byte)T.Kind] = null;

    /// <summary>Takes what the other device has sent, whatever that is.</summary>
    public void Receive(ReadOnlySpan<byte> message)
    {
        Hear(message);
        while (early.Remove(lastHeard + 1, out var next))
        {
            Hear(next.Bytes.AsSpan(0, next.Length));
            spare.Push(next.Bytes);
        }
    }

    private void Hear(ReadOnlySpan<byte> message)
    {
        byte kind = 0;
        arriving.Open(message).Pass(ref kind);
        if ((MessageKind)kind is MessageKind.Certain or MessageKind.Again && !IsNext(message, ref kind))
            return;
        if (readers[kind] is { } read && arriving.IsSound)
            read(arriving);
        else if (!arriving.IsSound || kind == 0 || !Enum.IsDefined((MessageKind)kind))
            Dropped.Tell((MessageKind)kind);
    }

    private void Number(int number)
    {
        var how = (byte)MessageKind.Certain;
        leaving.Pass(ref how);
        leaving.Pass(ref number);
    }

    private (byte[] Bytes, int Length) Copy(ReadOnlySpan<byte> message)
    {
        var bytes = spare.Count > 0 ? spare.Pop() : new byte[Packet.Room];
        message.CopyTo(bytes);
        return (bytes, message.Length);
    }

    /// <summary>All is heard once, and in its order: what comes too early waits.</summary>
    private bool IsNext(ReadOnlySpan<byte> message, ref byte kind)
    {
        var (again, number) = ((MessageKind)kind == MessageKind.Again, 0);
        arriving.Pass(ref number);
        arriving.Pass(ref kind);
        if (!arriving.IsSound)
            return true;
        if (number <= lastHeard)
            return false;
        // The line itself keeps the order.
        if (again && number > lastHeard + 1)
        {
            if (early.Count < MostEarly && !early.ContainsKey(number))
                early[number] = Copy(message);
            return false;
        }
        lastHeard = number;
        return true;
    }
}
