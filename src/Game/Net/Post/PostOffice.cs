namespace Brivo.Net;

/// <summary>Takes bytes to the other device.</summary>
/// <param name="arrives">For certain, and in order.</param>
public delegate void Carrier(ReadOnlySpan<byte> message, bool arrives);

/// <summary>Packs messages for the other device, and hands what comes from there to whoever waits for it. Nothing is allocated on the way.</summary>
public sealed class PostOffice(Carrier carrier)
{
    private readonly Packet leaving = new(),
        arriving = new();
    private readonly Action<Packet>?[] readers = new Action<Packet>?[256];

    /// <summary>What came made no sense. Where it does and nobody here waits for it, it is only late.</summary>
    public Signal<MessageKind> Dropped { get; } = new();

    public void Send<T>(T message)
        where T : struct, IMessage
    {
        var kind = (byte)T.Kind;
        leaving.Begin().Pass(ref kind);
        message.Pass(leaving);
        if (!leaving.IsSound)
            throw new InvalidOperationException($"{message} can't be sent: it is too long, or not all its numbers are numbers.");
        carrier(leaving.Written, T.Arrives);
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
        byte kind = 0;
        arriving.Open(message).Pass(ref kind);
        if (readers[kind] is { } read && arriving.IsSound)
            read(arriving);
        else if (!arriving.IsSound || kind == 0 || !Enum.IsDefined((MessageKind)kind))
            Dropped.Tell((MessageKind)kind);
    }
}
