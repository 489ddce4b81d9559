using Brivo.Net;

namespace Brivo.Tests.Game.Net;

public class PostOfficeTests
{
    private readonly List<byte[]> sent = [];
    private readonly List<Greeting> read = [];
    private readonly PostOffice office;
    private int dropped;

    public PostOfficeTests()
    {
        office = new((message, _) => sent.Add(message.ToArray()));
        office.Read<Greeting>(read.Add);
        office.Dropped.Add(_ => dropped++);
    }

    [Fact]
    public void What_is_sent_is_read_again()
    {
        office.Send(new Greeting(-7, 2.5f, new(-3, 4.25f)));
        office.Receive(sent[0]);
        Assert.Equal([new Greeting(-7, 2.5f, new(-3, 4.25f))], read);
    }

    [Fact]
    public void Whatever_is_cut_lengthened_or_unknown_is_dropped()
    {
        office.Send(new Greeting(5, 1, Vector2.One));
        for (var length = 0; length < sent[0].Length; length++)
            office.Receive(sent[0].AsSpan(0, length));
        office.Receive([.. sent[0], 0]);
        office.Receive([77, 1, 2, 3]);
        office.Receive(new byte[5000]);
        Assert.Equal((0, sent[0].Length + 3), (read.Count, dropped));
    }

    [Theory]
    [InlineData(float.NaN)]
    [InlineData(float.PositiveInfinity)]
    public void What_is_no_number_neither_leaves_nor_arrives(float number)
    {
        Assert.Throws<InvalidOperationException>(() => office.Send(new Greeting(0, number, default)));
        office.Send(new Greeting(0, 1, default));
        BitConverter.TryWriteBytes(sent[0].AsSpan(5), number);
        office.Receive(sent[0]);
        Assert.Equal((0, 1), (read.Count, dropped));
    }

    [Fact]
    public void Messages_make_no_garbage()
    {
        var quiet = new PostOffice(static (_, _) => { });
        quiet.Read<Greeting>(static _ => { });
        quiet.Send(new Greeting(0, 1, default));
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
        {
            quiet.Send(new Greeting(0, i, default));
            quiet.Receive([200, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0]);
        }
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void What_has_to_arrive_is_heard_once_and_in_order_even_if_the_line_loses_it()
    {
        var (way, heard) = (new List<(byte[] Bytes, bool Arrives)>(), new List<int>());
        var office = new PostOffice((message, arrives) => way.Add((message.ToArray(), arrives)));
        office.Read<PauseMessage>(message => heard.Add(message.Heard));
        for (var number = 1; number <= 4; number++)
        {
            office.Send(new PauseMessage(false, false, number));
            office.Repeat();
        }
        office.Repeat();
        office.Repeat();
        // The line holds up the second, and with it all that follow, until it has noticed the loss. Of the second only the last copy gets
        // through, and of the third none.
        var (first, late) = (way.Take(1), way.Where(static sent => sent.Arrives).Skip(1));
        foreach (var (bytes, _) in first.Concat([Copies(4)[0], Copies(2)[1], Copies(1)[0]]))
            office.Receive(bytes);
        Assert.Equal([1, 2], heard);
        foreach (var (bytes, _) in late)
            office.Receive(bytes);
        Assert.Equal([1, 2, 3, 4], heard);

        (byte[] Bytes, bool Arrives)[] Copies(int number) => [.. way.Where(sent => !sent.Arrives && sent.Bytes[1] == number)];
    }

    [Fact]
    public void Who_talks_to_somebody_new_makes_good_the_first_loss_too()
    {
        var (way, heard) = (new List<(byte[] Bytes, bool Arrives)>(), new List<int>());
        var (office, other) = (new PostOffice((message, arrives) => way.Add((message.ToArray(), arrives))), new PostOffice((_, _) => { }));
        other.Read<PauseMessage>(message => heard.Add(message.Heard));
        office.Send(new PauseMessage(false, false, 1));
        office.Restart();
        office.Send(new PauseMessage(false, false, 2));
        office.Repeat();
        office.Repeat();
        other.Receive(way.First(static sent => !sent.Arrives).Bytes);
        Assert.Equal([2], heard);
    }

    private record struct Greeting(int Number, float Size, Vector2 At) : IMessage
    {
        public static MessageKind Kind => (MessageKind)200;

        public static bool Arrives => false;

        public void Pass(Packet packet)
        {
            var (number, size, at) = (Number, Size, At);
            packet.Pass(ref number);
            packet.Pass(ref size);
            packet.Pass(ref at, 100);
            (Number, Size, At) = (number, size, at);
        }
    }
}
