using System.Runtime.CompilerServices;

namespace Brivo.Net;

/// <summary>
/// What lives on a device, as it was at one moment. All its bodies have numbers in a row, and each message tells of some of them:
/// those in that part of the row that it doesn't name are out of play.
/// </summary>
public struct BodyNews : IMessage
{
    /// <summary>How many bodies get into one message.</summary>
    public const int Most = 19;

    /// <summary>Units a second that nothing exceeds.</summary>
    private const float Fastest = 200;

    public static MessageKind Kind => MessageKind.Bodies;

    public static bool Arrives => false;

    public Moment Moment;

    /// <summary>Which moment of the reader's device is seen there by then, by the reader's clock; 0 before any is.</summary>
    public double Seen;

    /// <summary>Of the fighter who lives there.</summary>
    public StickPush Stick;

    /// <summary>The number of the first body of which it tells.</summary>
    public short First;

    /// <summary>The number after the last one.</summary>
    public short End;

    /// <summary>How many between them are in play.</summary>
    public byte Count;

    public BodyList Bodies;

    /// <summary>Tells of one more body, unless it is where it couldn't be shown.</summary>
    /// <param name="frame">That of the device on which it lives.</param>
    public void Add(int number, in BodyState state, int frame)
    {
        var snapshot = new BodySnapshot
        {
            Tick = frame,
            RemoteTime = Moment.Time,
            Position = state.Position,
            // A hand that is held may be pushed harder and harder, and get nowhere.
            Velocity = state.Velocity.Length() is > Fastest and var speed ? state.Velocity * (Fastest / speed) : state.Velocity,
            Rotation = state.Rotation,
            AngularVelocity = state.Spin,
        };
        if (snapshot.IsSound)
            Bodies[Count++] = new()
            {
                Number = (short)number,
                On = state.On,
                Snapshot = snapshot,
            };
    }

    public void Pass(Packet packet)
    {
        Moment.Pass(packet);
        packet.Pass(ref Seen);
        Stick.Pass(packet);
        packet.Pass(ref First);
        packet.Pass(ref End);
        packet.Pass(ref Count);
        if (First < 0 || End < First || End > Playback.MostBodies || Count > Most)
        {
            packet.Refuse();
            return;
        }
        for (var (i, last) = (0, First - 1); i < Count; i++)
        {
            Bodies[i].Pass(packet);
            // In their order, so each can be there but once.
            if (Bodies[i].Number <= last || Bodies[i].Number >= End)
                packet.Refuse();
            last = Bodies[i].Number;
        }
    }
}

[InlineArray(BodyNews.Most)]
public struct BodyList
{
    private SentBody first;
}

/// <summary>A body on its way to the other device.</summary>
public struct SentBody
{
    public short Number;

    /// <summary>What it sits on, and from where it is seen then.</summary>
    public ColliderNumber? On;

    public BodySnapshot Snapshot;

    public readonly BodyState State => new(Snapshot.Position, Snapshot.Rotation, Snapshot.Velocity, Snapshot.AngularVelocity, On);

    public void Pass(Packet packet)
    {
        packet.Pass(ref Number);
        var (sits, on) = (On != null, On ?? default);
        packet.Pass(ref sits);
        if (sits)
            packet.Pass(ref on);
        On = sits ? on : null;
        Snapshot.Pass(packet);
    }
}
