using System.Net;
using Brivo.Net;
using LiteNetLib;

namespace Brivo.Tests.Game.Net;

public sealed class SessionTests : IDisposable
{
    private readonly (int Join, int Find) ports = (FindingTests.FreePort(), FindingTests.FreePort());
    private readonly Device host,
        guest;

    public SessionTests() => (host, guest) = (new(ports), new(ports));

    public void Dispose()
    {
        host.Dispose();
        guest.Dispose();
    }

    [Fact]
    public void A_guest_finds_the_host_and_both_talk()
    {
        Connect();
        var heard = new List<int>();
        host.Session.Office.Read<Note>(note => heard.Add(note.Number));
        guest.Session.Office.Read<Note>(note => heard.Add(-note.Number));
        guest.Session.Office.Send(new Note(1));
        host.Session.Office.Send(new Note(2));
        Pass(0.1f, host, guest);
        Assert.Equal([-2, 1], heard.Order());
    }

    [Theory]
    [InlineData(true, Parting.Left)]
    [InlineData(false, Parting.Declined)]
    public void Whoever_leaves_says_so_and_both_can_begin_again(bool hostLeaves, Parting how)
    {
        Connect();
        var (goes, stays) = hostLeaves ? (host, guest) : (guest, host);
        goes.Session.Leave(how);
        Pass(0.1f, host, guest);
        Assert.Equal([new Farewell(how)], stays.Ends);
        Assert.Empty(goes.Ends);
        // Also the other way round: who has joined before can host now.
        Connect(guest, host);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_falls_silent_is_lost_within_seconds(bool hostStops)
    {
        Connect();
        var (stops, stays) = hostStops ? (host, guest) : (guest, host);
        Pass(5, stays);
        Assert.Equal([new Farewell(Parting.Lost)], stays.Ends);
        // Once it wakes, it learns of that.
        Pass(5, stops, stays);
        Assert.Equal([new Farewell(Parting.Lost)], stops.Ends);
        Connect();
    }

    [Fact]
    public void A_host_who_is_gone_before_one_joins_gives_no_answer()
    {
        guest.Session.Join(new(IPAddress.Loopback, ports.Join));
        Pass(5, guest);
        Assert.Equal([new Farewell(Parting.NoAnswer)], guest.Ends);
        Assert.False(guest.Session.IsOpen);
    }

    [Fact]
    public void Whoever_has_another_version_reads_both()
    {
        Assert.Null(host.Session.Host("BOING"));
        var (answer, listener) = (default(Farewell), new EventBasedNetListener());
        listener.PeerDisconnectedEvent += (_, how) => answer = Farewell.Read(how.AdditionalData.GetRemainingBytesSpan());
        var newer = new NetManager(listener);
        newer.Start(IPAddress.Loopback, IPAddress.IPv6Loopback, 0, manualMode: true);
        byte[] request = [.. BitConverter.GetBytes(Brivo.Net.Line.Game), .. BitConverter.GetBytes(FightVersion.Number + 1)];
        newer.Connect(new IPEndPoint(IPAddress.Loopback, ports.Join), request.AsSpan());
        for (var i = 0; i < 20; i++)
        {
            newer.ManualUpdate(20);
            Pass(0.02f, host);
            newer.PollEvents();
        }
        newer.Stop();
        Assert.Equal(new Farewell(Parting.OtherVersion, FightVersion.Number), answer);
        var words = NetTexts.Why(new(Parting.OtherVersion, FightVersion.Number + 1), 1);
        Assert.True(words.Contains($"{FightVersion.Number}") && words.Contains($"{FightVersion.Number + 1}"));
        // He doesn't take the place of somebody who can play.
        guest.Session.Join(new(IPAddress.Loopback, ports.Join));
        Pass(0.2f, host, guest);
        Assert.True(guest.Session.IsConnected);
    }

    [Fact]
    public void A_third_device_is_turned_away()
    {
        Connect();
        using var third = new Device(ports);
        third.Session.Join(new(IPAddress.Loopback, ports.Join));
        Pass(0.5f, host, guest, third);
        Assert.Equal([new Farewell(Parting.Full)], third.Ends);
        Assert.True(host.Session.IsConnected && guest.Session.IsConnected);
    }

    [Fact]
    public void Where_a_port_is_taken_one_learns_which_and_can_try_again()
    {
        Assert.Null(host.Session.Host("BOING"));
        Assert.Equal(ports.Join, guest.Session.Host("SECOND"));
        guest.Session.Ports = (FindingTests.FreePort(), ports.Find);
        Assert.Equal(ports.Find, guest.Session.Host("SECOND"));
        Assert.False(guest.Session.IsOpen);
        host.Session.Leave();
        Assert.Null(guest.Session.Host("SECOND"));
    }

    [Fact]
    public void What_is_told_in_each_frame_makes_no_garbage_on_either_device()
    {
        Connect();
        var heard = 0;
        guest.Session.Office.Read<Note>(_ => heard++);
        // While the compiler still improves the code, that may leave some.
        var least = long.MaxValue;
        for (var talks = 0; talks < 5; talks++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            Talk();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        Assert.Equal((0, 1000), (least, heard));

        void Talk()
        {
            for (var i = 0; i < 200; i++)
            {
                host.Session.Office.Send(new Note(i));
                host.World.Frame(0.02f);
                guest.World.Frame(0.02f);
            }
        }
    }

    private void Connect() => Connect(host, guest);

    private void Connect(Device first, Device second)
    {
        (first.Session.IsLocal, second.Session.IsLocal) = (true, true);
        Assert.Null(first.Session.Host("BOING"));
        second.Session.Join(new(IPAddress.Loopback, ports.Join));
        Pass(0.2f, first, second);
        Assert.True(first.Session.IsConnected && second.Session.IsConnected);
        Assert.Equal((0, 1), (first.Session.Here, second.Session.Here));
    }

    private static void Pass(float seconds, params Device[] devices)
    {
        for (var frames = (int)(seconds * 50); frames > 0; frames--)
            foreach (var device in devices)
                device.World.Frame(0.02f);
    }

    private record struct Note(int Number) : IMessage
    {
        public static MessageKind Kind => (MessageKind)200;

        public void Pass(Packet packet)
        {
            var number = Number;
            packet.Pass(ref number);
            Number = number;
        }
    }
}
