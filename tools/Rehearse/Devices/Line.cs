using Brivo.Net;

namespace Brivo.Rehearse;

/// <summary>One way from a device to the other.</summary>
public sealed class Line(Connection kind, int seed)
{
    private readonly System.Random dice = new(seed);
    private readonly PriorityQueue<(byte[] Bytes, int Length), (double At, int Number)> way = new();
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
        var bytes = spare.Count > 0 ? spare.Pop() : new byte[Packet.Room];
        message.CopyTo(bytes);
        way.Enqueue((bytes, message.Length), (at, Sent.Messages));
    }

    public void Deliver(double now, PostOffice to)
    {
        while (way.TryPeek(out var message, out var due) && due.At <= now)
        {
            way.Dequeue();
            to.Receive(message.Bytes.AsSpan(0, message.Length));
            spare.Push(message.Bytes);
        }
    }
}
