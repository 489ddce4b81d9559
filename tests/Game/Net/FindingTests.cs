using System.Net;
using System.Net.Sockets;
using Brivo.Net;

namespace Brivo.Tests.Game.Net;

public class FindingTests
{
    private static readonly byte[] Question = HostDatagram.Ask();

    private static int lastPort = 10000 + Environment.ProcessId % 40 * 500;

    [Fact]
    public void A_question_is_nine_bytes_and_an_answer_holds_port_and_name()
    {
        Assert.Equal((9, 0), (Question.Length, Question[8]));
        byte[] expected = [.. Question[..8], 1, 0x61, 0x1E, 3, 0, 0, 0, 0x61, 0, 0x62, 0, 0x63, 0];
        Assert.Equal(expected, HostDatagram.Tell(7777, "abc"));
        Assert.Equal((7777, "abc"), HostDatagram.Read(expected));
        Assert.Equal((7777, ""), HostDatagram.Read(HostDatagram.Tell(7777, "")));
        Assert.True(HostDatagram.IsQuestion([.. Question, 1, 2, 3]));
    }

    [Fact]
    public void Whatever_else_comes_is_no_question_and_no_answer()
    {
        var answer = HostDatagram.Tell(7777, "abc");
        for (var length = 0; length < answer.Length; length++)
            Assert.Null(HostDatagram.Read(answer.AsSpan(0, length)));
        Assert.Null(HostDatagram.Read(Question));
        Assert.False(HostDatagram.IsQuestion(answer));
        Assert.False(HostDatagram.IsQuestion(Question.AsSpan(0, 8)));
        answer[14] = 0x80;
        Assert.Null(HostDatagram.Read(answer));
        answer[0]++;
        Assert.Null(HostDatagram.Read(answer));
    }

    [Theory]
    [InlineData("  BOING\r\n ", "BOING")]
    [InlineData("a\u202Eb\uD83D\uDE00c\0", "abc")]
    [InlineData("Người đấu số một của cả khu phố", "Người đấu số một của")]
    [InlineData("\t", "")]
    public void A_name_fits_into_a_line(string name, string clean) => Assert.Equal(clean, HostNames.Clean(name));

    [Fact]
    public void Hosts_answer_the_sender_and_are_listed_once_until_they_are_silent()
    {
        var port = FreePort();
        using var search = new HostSearch(port);
        var changes = 0;
        search.Changed.Add(() => changes++);
        using (var beacon = new HostBeacon(port, 4242, "BOING"))
        {
            Assert.Throws<SocketException>(() => new HostBeacon(port, 1, "SECOND"));
            Pass(3, search, beacon);
            Assert.Equal(new FoundHost(new(IPAddress.Loopback, 4242), "BOING"), Assert.Single(search.Hosts));
            Assert.Equal(1, changes);
        }
        Pass(2, search);
        Assert.Single(search.Hosts);
        Pass(2, search);
        Assert.Empty(search.Hosts);
    }

    [Fact]
    public void A_host_answers_from_where_he_was_asked_and_has_one_game()
    {
        var port = FreePort();
        using var search = new HostSearch(port);
        using var host = new UdpClient(port);
        using var stranger = new UdpClient(0, AddressFamily.InterNetwork);
        search.Advance(0);
        var guest = new IPEndPoint(IPAddress.Any, 0);
        Assert.Equal(Question, host.Receive(ref guest));
        for (var game = 1; game <= 60; game++)
        {
            stranger.Send(HostDatagram.Tell(game, "BOING"), guest);
            host.Send(HostDatagram.Tell(4000 + game, "BOING"), guest);
        }
        for (var i = 0; i < 5; i++)
            search.Advance(0.02f);
        Assert.Equal(4060, Assert.Single(search.Hosts).At.Port);
    }

    [Fact]
    public void Whoever_asks_too_much_keeps_nobody_else_from_an_answer()
    {
        var port = FreePort();
        using var beacon = new HostBeacon(port, 4242, "BOING");
        using var greedy = new UdpClient(0, AddressFamily.InterNetwork);
        using var friend = new UdpClient(0, AddressFamily.InterNetwork);
        var host = new IPEndPoint(IPAddress.Loopback, port);
        for (var i = 0; i < 100; i++)
            greedy.Send(Question, host);
        friend.Send(Question, host);
        beacon.Advance(0.02f);
        Assert.True(friend.Available > 0);
        var answers = 0;
        for (; greedy.Available > 0; answers++)
            greedy.Receive(ref host);
        Assert.InRange(answers, 1, 25);
    }

    /// <summary>Lets some seconds pass quickly.</summary>
    private static void Pass(float seconds, HostSearch search, HostBeacon? beacon = null)
    {
        for (var i = 0; i < 20; i++)
        {
            search.Advance(seconds / 20);
            Thread.Sleep(1);
            beacon?.Advance(seconds / 20);
        }
    }

    /// <summary>Another one each time, below those that the system gives to whoever wants any: nobody else takes it in the meantime.</summary>
    internal static int FreePort()
    {
        while (true)
        {
            var port = Interlocked.Increment(ref lastPort);
            try
            {
                using var socket = new UdpClient(port);
                return port;
            }
            catch (SocketException) { }
        }
    }
}
