using System.Net;
using System.Net.Sockets;
using Brivo.Net;
using LiteNetLib;
using LiteNetLib.Layers;

namespace Brivo.Tests.Game.Net;

public sealed class BadCompanyTests : IDisposable
{
    private readonly (int Join, int Find) ports = (FindingTests.FreePort(), FindingTests.FreePort());
    private readonly Device host,
        guest;

    public BadCompanyTests()
    {
        (host, guest) = (new(ports), new(ports));
        Meet();
    }

    /// <summary>On both ports, and at the guest: rubbish, and what the guest has really sent, as it is, cut and changed.</summary>
    [Fact]
    public void A_flood_from_a_stranger_is_noticed_by_nobody()
    {
        var heard = 0;
        host.Session.Office.Read<ReadyMessage>(_ => heard++);
        using var stranger = new Socket(AddressFamily.InterNetwork, SocketType.Dgram, ProtocolType.Udp);
        var dice = new System.Random(1);
        byte[][] real =
        [
            HostDatagram.Ask(),
            [6, 0, 0, 0, 13, 0, 0, 0, 1, 0, 0, 0, 0, 0, 0, 0, 1],
            [1, 0, 0, 0, 3],
            [8, 0, 0, 0, 0, 0, 0, 0, 0],
            [5, 1, 0],
        ];
        for (var frame = 0; frame < 500; frame++)
        {
            for (var i = 0; i < 200; i++)
            {
                var datagram = i % 2 == 0 ? new byte[dice.Next(1, 1200)] : [.. real[dice.Next(real.Length)]];
                if (i % 2 == 0)
                    dice.NextBytes(datagram);
                else if (i % 3 == 0)
                    datagram[dice.Next(datagram.Length)] ^= (byte)dice.Next(256);
                stranger.SendTo(datagram, new IPEndPoint(IPAddress.Loopback, i % 4 == 0 ? ports.Find : ports.Join));
            }
            guest.Session.Office.Send(new ReadyMessage());
            Pass(0.02f);
        }
        Pass(1);
        Assert.Equal(500, heard);
        Assert.Empty(host.Ends.Concat(guest.Ends));
        Assert.InRange(host.World.Log.Lines.Count, 1, 3);
    }

    [Theory]
    [InlineData("nonsense", 20)]
    [InlineData("too much", 1000)]
    public void Whoever_goes_on_badly_is_sent_away_and_one_can_host_again_at_once(string how, int perSecond)
    {
        for (var time = 0f; time < 2 && host.Ends.Count == 0; time += 0.02f)
        {
            for (var i = 0; i < Math.Max(1, perSecond / 50); i++)
                if (how == "nonsense")
                    guest.Session.Office.Send(new Nonsense());
                else
                    guest.Session.Office.Send(new ReadyMessage());
            Pass(0.02f);
        }
        Pass(0.1f);
        Assert.Equal([new Farewell(Parting.Lost)], host.Ends);
        Assert.Equal([new Farewell(Parting.Lost)], guest.Ends);
        Assert.InRange(host.World.Log.Lines.Count, 1, 2);
        Meet();
    }

    /// <summary>His datagrams are cut, changed and sent again, from the second on in which he has joined.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Whatever_the_other_player_does_to_his_datagrams_he_is_gone_within_two_seconds(int seed)
    {
        guest.Session.Leave();
        Pass(0.5f);
        Assert.Null(host.Session.Host("BOING"));
        host.Ends.Clear();
        var complaints = new Complaints();
        guest.World.Spawn(new SceneObject("Complaints") { complaints });
        var at = new IPEndPoint(IPAddress.Loopback, ports.Join);
        var mangler = new Mangler(seed, new(guest.World.Time, complaints) { Other = at });
        var bad = new NetManager(new EventBasedNetListener(), mangler) { MtuDiscovery = true };
        Assert.True(bad.Start(IPAddress.Loopback, IPAddress.IPv6Loopback, 0, manualMode: true));
        byte[] request =
        [
            .. BitConverter.GetBytes(Brivo.Net.Line.Game),
            .. BitConverter.GetBytes(FightVersion.Number),
            .. BitConverter.GetBytes(mangler.Door.Own),
        ];
        var peer = bad.Connect(at, request.AsSpan());
        for (var i = 0; i < 50 && !host.Session.IsConnected; i++)
            Go(1);
        Assert.True(host.Session.IsConnected);
        mangler.IsOn = true;
        var seconds = 0f;
        for (; seconds < 3 && host.Session.IsConnected; seconds += 0.02f)
            Go(60);
        bad.Stop();
        Assert.InRange(seconds, 0, 2);
        Assert.InRange(host.World.Log.Lines.Count, 1, 4);
        Meet();

        void Go(int messages)
        {
            for (var i = 0; i < messages; i++)
            {
                var message = new byte[mangler.Dice.Next(1, 900)];
                mangler.Dice.NextBytes(message);
                message[0] = (byte)mangler.Dice.Next(1, 20);
                peer!.Send(message, i % 2 == 0 ? DeliveryMethod.ReliableOrdered : DeliveryMethod.Unreliable);
            }
            bad.ManualUpdate(20);
            host.World.Frame(0.02f);
            bad.PollEvents();
        }
    }

    /// <summary>Greetings come from the network, one after the other, and nobody who sends them ever says anything else.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(50)]
    [InlineData(500)]
    public void A_host_waits_for_somebody_who_speaks_whoever_greets_him(int perSecond)
    {
        guest.Session.Leave();
        Pass(0.5f);
        host.Ends.Clear();
        Assert.Null(host.Session.Host("BOING"));
        using var stranger = new Socket(AddressFamily.InterNetwork, SocketType.Dgram, ProtocolType.Udp);
        stranger.Bind(new IPEndPoint(IPAddress.Loopback, 0));
        using var caller = new Device(ports);
        caller.Session.Join((IPEndPoint)stranger.LocalEndPoint!);
        caller.World.Frame(0.02f);
        var greeting = new byte[200];
        greeting = greeting[..stranger.Receive(greeting)];
        for (var i = 0; i < 6 * perSecond; i++)
        {
            stranger.SendTo(greeting, new IPEndPoint(IPAddress.Loopback, ports.Join));
            Pass(1f / perSecond);
        }
        Assert.True(host.Session is { IsOpen: true, IsConnected: false });
        guest.Session.Join(new(IPAddress.Loopback, ports.Join));
        Pass(0.5f);
        Assert.True(host.Session.IsConnected && guest.Session.IsConnected);
    }

    /// <summary>After a stall of the line, all that an honest device has to tell comes at once.</summary>
    [Fact]
    public void A_stall_and_a_little_nonsense_are_borne()
    {
        for (var i = 0; i < 500; i++)
            guest.Session.Office.Send(new ReadyMessage());
        for (var i = 0; i < 10; i++)
        {
            guest.Session.Office.Send(new Nonsense());
            Pass(0.5f);
        }
        Assert.Empty(host.Ends.Concat(guest.Ends));
    }

    /// <summary>Where this device's own network refuses it, the library complains of each datagram that can't leave.</summary>
    [Fact]
    public void Whoever_cannot_send_does_not_blame_the_other_for_it()
    {
        for (var frame = 0; frame < 100; frame++)
        {
            host.Session.Office.Send(new ReadyMessage());
            guest.Session.Office.Send(new ReadyMessage());
            Pass(0.02f);
            NetDebug.Logger.WriteNet(NetLogLevel.Error, "It can't be sent.");
        }
        Assert.Empty(host.Ends.Concat(guest.Ends));
    }

    /// <summary>He answers each greeting that has come by then, and all but one answer are too late.</summary>
    [Fact]
    public void Nobody_complains_of_a_host_who_answers_slowly()
    {
        guest.Session.Leave();
        Pass(0.5f);
        Assert.Null(host.Session.Host("BOING"));
        guest.Session.Join(new(IPAddress.Loopback, ports.Join));
        for (var i = 0; i < 100; i++)
        {
            guest.World.Frame(0.02f);
            if (i % 20 == 0)
                host.World.Frame(0.4f);
        }
        Assert.True(host.Session.IsConnected && guest.Session.IsConnected);
        Assert.Empty(host.World.Log.Lines.Concat(guest.World.Log.Lines));
    }

    public void Dispose()
    {
        host.Dispose();
        guest.Dispose();
    }

    private void Meet()
    {
        Assert.Null(host.Session.Host("BOING"));
        guest.Session.Join(new(IPAddress.Loopback, ports.Join));
        Pass(0.5f);
        Assert.True(host.Session.IsConnected && guest.Session.IsConnected);
    }

    private void Pass(float seconds)
    {
        for (var frames = (int)Math.Round(seconds * 50); frames > 0; frames--)
        {
            guest.World.Frame(0.02f);
            host.World.Frame(0.02f);
        }
    }

    /// <summary>He has the right seal for whatever he sends.</summary>
    private sealed class Mangler(int seed, Doorkeeper door) : PacketLayerBase(door.ExtraPacketSizeForLayer)
    {
        public Doorkeeper Door => door;

        public System.Random Dice { get; } = new(seed);

        public bool IsOn { get; set; }

        public override void ProcessInboundPacket(ref IPEndPoint endPoint, ref byte[] data, ref int length) =>
            door.ProcessInboundPacket(ref endPoint, ref data, ref length);

        public override void ProcessOutBoundPacket(ref IPEndPoint endPoint, ref byte[] data, ref int offset, ref int length)
        {
            if (IsOn && Dice.Next(3) == 0)
                length = Dice.Next(1, length + 1);
            for (var changes = IsOn ? Dice.Next(4) : 0; changes > 0; changes--)
                data[Dice.Next(Math.Min(length, 12))] = (byte)Dice.Next(256);
            door.ProcessOutBoundPacket(ref endPoint, ref data, ref offset, ref length);
        }
    }

    private readonly record struct Nonsense : IMessage
    {
        public static MessageKind Kind => (MessageKind)250;

        public void Pass(Packet packet) { }
    }
}
