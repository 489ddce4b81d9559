using Brivo.Net;

namespace Brivo.Rehearse;

/// <summary>How two devices hear each other; in seconds.</summary>
/// <param name="Lag">What a message takes at least.</param>
/// <param name="Jitter">What it may take beyond that.</param>
/// <param name="Loss">The share of messages that is lost; what has to arrive is sent again.</param>
/// <param name="Calm">From one stall to the next, about. It lasts 50 to 100 ms, and then all that waited arrives.</param>
public sealed record Connection(float Lag = 0, float Jitter = 0, float Loss = 0, float Calm = float.PositiveInfinity)
{
    /// <summary>By how much the second device begins later; and for how long it stands still every 15 seconds.</summary>
    public float Late { get; init; }

    public float Stutter { get; init; }

    /// <summary>Over the radio link of a home.</summary>
    public static readonly Connection Home = new(0.005f, 0.01f, 0.01f, 4);

    /// <summary>A fifth of the lag comes and goes.</summary>
    public static Connection Away(float lag, float loss) => new(lag, lag / 5, loss);
}

/// <summary>One way from a device to the other.</summary>
public sealed class Line(Connection kind, int seed)
{
    private readonly System.Random dice = new(seed);
    private readonly PriorityQueue<(byte[] Room, int Length), (double At, int Number)> way = new();
    private readonly Stack<byte[]> spare = new();
    private double last,
        stalls,
        flows;

    /// <summary>What has been sent: messages, and bytes of them.</summary>
    public (int Messages, int Bytes) Sent { get; private set; }

    /// <param name="arrives">It is sent again until it gets through, and keeps its place among others of the sort.</param>
    public void Send(double now, ReadOnlySpan<byte> message, bool arrives)
    {
        Sent = (Sent.Messages + 1, Sent.Bytes + message.Length);
        var at = now + kind.Lag + kind.Jitter * dice.NextDouble();
        var gone = dice.NextDouble() < kind.Loss;
        if (gone && !arrives)
            return;
        for (; gone; gone = dice.NextDouble() < kind.Loss)
            at += 2 * kind.Lag + 0.03;
        while (at >= flows)
        {
            stalls = flows + kind.Calm * (0.5 + dice.NextDouble());
            flows = stalls + 0.05 * (1 + dice.NextDouble());
        }
        at = at < stalls ? at : flows;
        if (arrives)
            at = last = Math.Max(at, last);
        var room = spare.Count > 0 ? spare.Pop() : new byte[Packet.Room];
        message.CopyTo(room);
        way.Enqueue((room, message.Length), (at, Sent.Messages));
    }

    public void Deliver(double now, PostOffice to)
    {
        while (way.TryPeek(out var message, out var due) && due.At <= now)
        {
            way.Dequeue();
            to.Receive(message.Room.AsSpan(0, message.Length));
            spare.Push(message.Room);
        }
    }
}
