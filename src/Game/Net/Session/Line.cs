using System.Buffers.Binary;
using System.Net;
using LiteNetLib;

namespace Brivo.Net;

/// <summary>The connection between two devices. All of it happens in the frames in which it is asked to.</summary>
internal sealed class Line : IDisposable
{
    private const int MillisecondsBetweenPings = 500,
        MillisecondsBetweenGreetings = 100,
        MillisecondsUntilLost = 4000;

    private const int MostDatagramsInFrame = 3000;

    private const ushort MostPiecesOfMessage = 4;

    /// <summary>What a request to join begins with; the version of the fight follows, and the guest's half of the seal.</summary>
    internal const int Game = 0x2C91_7AE5;

    private const int VersionAt = 4,
        HalfAt = 8,
        RequestLength = 16;

    /// <summary>It only tells that somebody is there, and is shorter than any message.</summary>
    private static readonly byte[] FirstWord = [0];

    private readonly EventBasedNetListener listener = new();
    private readonly NetManager net;
    private readonly Doorkeeper door;

    /// <summary>The host, for whoever joins him; and for a host, whoever has joined.</summary>
    private NetPeer? other;
    private bool hasJoined;

    /// <summary>What the other one has said at last. It is told when the line is next asked for what has come.</summary>
    private Farewell? end;
    private bool hasHungUp;

    private Line(Doorkeeper door)
    {
        this.door = door;
        net = new NetManager(listener, door)
        {
            AutoRecycle = true,
            IPv6Enabled = false,
            PingInterval = MillisecondsBetweenPings,
            DisconnectTimeout = MillisecondsUntilLost,
            ReconnectDelay = MillisecondsBetweenGreetings,
            MaxConnectAttempts = MillisecondsUntilLost / MillisecondsBetweenGreetings,
            MaxPacketPerManualReceive = MostDatagramsInFrame,
            MaxFragmentsCount = MostPiecesOfMessage,
        };
    }

    /// <summary>The other device is there: both have heard each other.</summary>
    public Signal Joined { get; } = new();

    /// <summary>The other one has gone, or never came. Nothing more happens here then.</summary>
    public Signal<Farewell> Ended { get; } = new();

    /// <summary>The address of the other device.</summary>
    public IPAddress? Other => other?.Address;

    /// <summary>The other one has heard that it is over, or nobody was there.</summary>
    public bool HasSaidGoodbye => net.ConnectedPeersCount == 0 && other is not { ConnectionState: ConnectionState.ShutdownRequested };

    /// <summary>Waits for somebody to join.</summary>
    /// <returns>None if the port is taken.</returns>
    public static Line? Listen(IPAddress at, int port, PostOffice office, Doorkeeper door)
    {
        var line = new Line(door);
        line.listener.ConnectionRequestEvent += line.Answer;
        door.Hosts = true;
        door.Tell = (who, password) => line.net.SendUnconnectedMessage(BitConverter.GetBytes(password), who);
        return line.Open(at, port, office) ? line : null;
    }

    /// <summary>Joins a host.</summary>
    /// <returns>None if this device has no network.</returns>
    public static Line? Call(IPEndPoint host, PostOffice office, Doorkeeper door)
    {
        var line = new Line(door);
        line.listener.PeerConnectedEvent += Greet;
        if (!line.Open(IPAddress.Any, 0, office))
            return null;
        var request = new byte[RequestLength];
        BinaryPrimitives.WriteInt32LittleEndian(request, Game);
        BinaryPrimitives.WriteInt32LittleEndian(request.AsSpan(VersionAt), FightVersion.Number);
        BinaryPrimitives.WriteUInt64LittleEndian(request.AsSpan(HalfAt), door.Own);
        door.Other = host;
        line.other = line.net.Connect(host, request.AsSpan());
        return line;
    }

    /// <summary>Whoever greets so has the same version of the fight.</summary>
    public static bool HasThisVersion(ReadOnlySpan<byte> greeting) =>
        greeting.Length > RequestLength
        && BinaryPrimitives.ReadInt32LittleEndian(greeting[^(RequestLength - VersionAt)..]) == FightVersion.Number;

    public void Send(ReadOnlySpan<byte> message, bool arrives)
    {
        if (other is { ConnectionState: ConnectionState.Connected })
            other.Send(message, arrives ? DeliveryMethod.ReliableOrdered : DeliveryMethod.Unreliable);
    }

    /// <summary>Takes what has come.</summary>
    public void Receive()
    {
        door.Listen();
        net.PollEvents();
        if (end is not { } farewell)
            return;
        end = null;
        Ended.Tell(farewell);
    }

    /// <summary>Lets what was sent leave, and looks whether the other one still lives.</summary>
    public void Advance(float seconds) => net.ManualUpdate(1000 * seconds);

    /// <summary>Tells the other one that it is over. That he surely hears it, the line has to go on for a moment.</summary>
    public void HangUp(Farewell farewell)
    {
        Ended.Clear();
        Joined.Clear();
        hasHungUp = true;
        net.DisconnectAll(farewell.Write());
        Advance(0);
    }

    public void Dispose() => net.Stop();

    private bool Open(IPAddress at, int port, PostOffice office)
    {
        listener.NetworkReceiveEvent += (peer, message, _, _) =>
        {
            if (hasHungUp)
                return;
            if (!hasJoined)
                Meet(peer);
            if (peer == other && message.AvailableBytes > FirstWord.Length && door.Admits())
                office.Receive(message.GetRemainingBytesSpan());
        };
        listener.PeerDisconnectedEvent += (peer, how) =>
        {
            if (peer == other)
                end = Reason(how);
            else if (how.Reason != DisconnectReason.DisconnectPeerCalled)
                door.Forget(peer);
        };
        return net.Start(at, IPAddress.IPv6Any, port, manualMode: true);
    }

    private static void Greet(NetPeer peer) => peer.Send(FirstWord, DeliveryMethod.ReliableOrdered);

    /// <summary>Whoever says the first word has joined. Anybody can ask to, also in the name of somebody who knows nothing of it.</summary>
    private void Meet(NetPeer peer)
    {
        hasJoined = true;
        if (other == null)
        {
            other = peer;
            door.Other = new(peer.Address, peer.Port);
            Greet(peer);
            var asking = new List<LiteNetPeer>();
            net.GetConnectedPeers(asking);
            foreach (var late in asking)
                if (late != peer)
                    late.Disconnect(new Farewell(Parting.Full).Write());
        }
        Joined.Tell();
    }

    private void Answer(ConnectionRequest request)
    {
        var asked = request.Data.GetRemainingBytesSpan();
        if (asked.Length < HalfAt || BinaryPrimitives.ReadInt32LittleEndian(asked) != Game)
            request.RejectForce();
        else if (BinaryPrimitives.ReadInt32LittleEndian(asked[VersionAt..]) != FightVersion.Number)
            request.Reject(new Farewell(Parting.OtherVersion).Write());
        else if (other != null)
            request.Reject(new Farewell(Parting.Full).Write());
        else if (asked.Length != RequestLength)
            request.RejectForce();
        else
        {
            door.Expect(request.RemoteEndPoint, BinaryPrimitives.ReadUInt64LittleEndian(asked[HalfAt..]));
            request.Accept();
        }
    }

    private static Farewell Reason(DisconnectInfo how) =>
        how.Reason switch
        {
            DisconnectReason.ConnectionRejected or DisconnectReason.RemoteConnectionClose => Farewell.Read(
                how.AdditionalData.GetRemainingBytesSpan()
            ),
            DisconnectReason.ConnectionFailed or DisconnectReason.HostUnreachable or DisconnectReason.NetworkUnreachable => new(
                Parting.NoAnswer
            ),
            _ => new(Parting.Lost),
        };
}
