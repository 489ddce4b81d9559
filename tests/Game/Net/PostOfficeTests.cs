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
        office.Send(new Greeting("Chào bạn 👋", 2.5f, new(-3, 4.25f)));
        office.Receive(sent[0]);
        Assert.Equal([new Greeting("Chào bạn 👋", 2.5f, new(-3, 4.25f))], read);
    }

    [Fact]
    public void Whatever_is_cut_lengthened_or_unknown_is_dropped()
    {
        office.Send(new Greeting("Hello", 1, Vector2.One));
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
        Assert.Throws<InvalidOperationException>(() => office.Send(new Greeting("", number, default)));
        office.Send(new Greeting("", 1, default));
        BitConverter.TryWriteBytes(sent[0].AsSpan(3), number);
        office.Receive(sent[0]);
        Assert.Equal((0, 1), (read.Count, dropped));
    }

    [Fact]
    public void Messages_make_no_garbage()
    {
        var quiet = new PostOffice(static (_, _) => { });
        quiet.Read<Greeting>(static _ => { });
        quiet.Send(new Greeting("", 1, default));
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
        {
            quiet.Send(new Greeting("", i, default));
            quiet.Receive([200, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0]);
        }
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    private record struct Greeting(string Words, float Size, Vector2 At) : IMessage
    {
        public static MessageKind Kind => (MessageKind)200;

        public void Pass(Packet packet)
        {
            var (words, size, at) = (Words ?? "", Size, At);
            packet.Pass(ref words, 20);
            packet.Pass(ref size);
            packet.Pass(ref at, 100);
            (Words, Size, At) = (words, size, at);
        }
    }
}
