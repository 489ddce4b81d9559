using System.Buffers.Binary;
using System.Net;
using LiteNetLib;
using LiteNetLib.Layers;

namespace Brivo.Net;

/// <summary>
/// Sees each datagram before anybody else does, and knows by its seal who has sent it. Strangers may greet a host now and then,
/// once they have shown that his answers reach them; whatever else has no seal is dropped unread, in whosever name it comes.
/// The other player may send several times what an honest device does, and nonsense for a moment; then he is sent away.
/// </summary>
internal sealed class Doorkeeper(WorldTime time, Complaints complaints) : PacketLayerBase(Seal.Length)
{
    /// <summary>In the first byte of a datagram.</summary>
    private const int KindBits = 0x1F;

    // The kinds that two exchange before they have a seal.
    private const int Greeting = 6,
        Welcome = 7,
        Refusal = 8,
        Aside = 9,
        Goes = 14;

    /// <summary>Bytes of what each tells of a seal.</summary>
    private const int Half = Seal.Length / 2;

    private const double MostSecondsOfNonsense = 1,
        SecondsUntilNonsenseIsOver = 0.3;

    /// <summary>Whose line is read on this thread: the library tells all lines of the program in one place what it can't read.</summary>
    [ThreadStatic]
    private static Doorkeeper? reading;

    private readonly Dictionary<(IPAddress, int), Seal> seals = [];
    private readonly Allowances greetings = new(5, 10);

    /// <summary>For all strangers together who can't join: the host plays, or they have another version.</summary>
    private readonly Allowance strangers = new(20, 20);

    /// <summary>By which a host knows his passwords.</summary>
    private readonly ulong secret = Seal.Draw();

    /// <summary>What the host has told this guest, and wants to hear again.</summary>
    private ulong password;

    /// <summary>An honest device sends up to 350 messages a second, and after a stall those of four seconds at once.</summary>
    private readonly Allowance datagrams = new(700, 1600),
        messages = new(700, 1600);

    /// <summary>Whoever has sent what is read just now is the other player.</summary>
    private bool readsOther;

    private double nonsenseSince,
        lastNonsense = double.NegativeInfinity;

    /// <summary>Without a listener, the library writes on the console.</summary>
    static Doorkeeper() => NetDebug.Logger = new Listener();

    /// <summary>This device's half of all its seals. A guest tells it as he greets, and the host as he answers.</summary>
    public ulong Own { get; } = Seal.Draw();

    /// <summary>Whom all is for: the host, for whoever joins him; none while a host waits for somebody.</summary>
    public IPEndPoint? Other { get; set; }

    /// <summary>Strangers may greet: a host answers them.</summary>
    public bool Hosts { get; set; }

    /// <summary>Tells a password to somebody with whom there is no connection yet.</summary>
    public Action<IPEndPoint, ulong> Tell { get; set; } = static (_, _) => { };

    /// <summary>The other player has to go.</summary>
    public bool IsFedUp { get; private set; }

    /// <summary>Somebody has greeted, and is answered: from now on both seal what they say.</summary>
    /// <param name="half">That of the one at the other end.</param>
    public void Expect(IPEndPoint who, ulong half) => seals[(who.Address, who.Port)] = new(Own, half);

    /// <summary>He has never said anything else.</summary>
    public void Forget(IPEndPoint who) => seals.Remove((who.Address, who.Port));

    public override void ProcessInboundPacket(ref IPEndPoint endPoint, ref byte[] data, ref int length)
    {
        var isOther = Other != null && endPoint.Port == Other.Port && endPoint.Address.Equals(Other.Address);
        var isSealed = seals.TryGetValue((endPoint.Address, endPoint.Port), out var seal) && seal.Open(data, ref length);
        readsOther = isOther && isSealed;
        var kind = length == 0 ? 0 : data[0] & KindBits;
        if (Hosts && !isSealed && kind == Greeting && !Knows(endPoint, data, ref length) || !Hosts && isOther && Hears(kind, data, length))
        {
            length = 0;
            return;
        }
        var passes =
            readsOther ? Allow(datagrams)
            : Hosts ? !isOther && (isSealed || kind is Greeting or Goes) && greetings.Take(endPoint, time.Real)
            : isOther && seal == null && (kind == Refusal || kind == Welcome && Meet(data, ref length));
        if (passes)
            return;
        length = 0;
        // A slow host answers several greetings at once, and only his first answer counts.
        if (!readsOther && !(isOther && kind == Welcome))
            complaints.Note("Somebody who doesn't play here sends datagrams; they are dropped.");
    }

    public override void ProcessOutBoundPacket(ref IPEndPoint endPoint, ref byte[] data, ref int offset, ref int length)
    {
        // If it can't be sent, the library complains of that, too.
        readsOther = false;
        if (!seals.TryGetValue((endPoint.Address, endPoint.Port), out var seal))
        {
            if ((data[offset] & KindBits) != Greeting)
                return;
            BinaryPrimitives.WriteUInt64LittleEndian(data.AsSpan(length), password);
            length += Half;
            return;
        }
        if ((data[offset] & KindBits) != Welcome)
        {
            seal.Close(data, ref length);
            return;
        }
        BinaryPrimitives.WriteUInt64LittleEndian(data.AsSpan(length), seal.Other);
        BinaryPrimitives.WriteUInt64LittleEndian(data.AsSpan(length + Half), Own);
        length += Seal.Length;
    }

    /// <summary>What the library can't read from now on has come on this line.</summary>
    public void Listen() => reading = this;

    /// <summary>The other player has sent a message.</summary>
    /// <returns>Whether it is read.</returns>
    public bool Admits() => Allow(messages);

    /// <summary>What he has sent made no sense.</summary>
    public void HearNonsense()
    {
        if (time.Real - lastNonsense > SecondsUntilNonsenseIsOver)
            nonsenseSince = time.Real;
        lastNonsense = time.Real;
        if (lastNonsense - nonsenseSince >= MostSecondsOfNonsense)
            SendAway("The other device tells nothing but nonsense; the connection is ended.");
    }

    /// <summary>
    /// Whether somebody who greets has the password for his address. He is told it there, and nothing is kept of him:
    /// so nobody greets in another's name, and however many try, they take nothing from others.
    /// </summary>
    private bool Knows(IPEndPoint who, byte[] data, ref int length)
    {
        if (length < Half || !Line.HasThisVersion(data.AsSpan(0, length - Half)))
            return strangers.Take(time.Real);
        length -= Half;
        Span<byte> address = stackalloc byte[18];
        who.Address.TryWriteBytes(address, out var written);
        BinaryPrimitives.WriteUInt16LittleEndian(address[written..], (ushort)who.Port);
        var right = Seal.Sum(secret, Own, address);
        if (BinaryPrimitives.ReadUInt64LittleEndian(data.AsSpan(length)) == right)
            return true;
        if (Other == null || strangers.Take(time.Real))
            Tell(who, right);
        return false;
    }

    /// <summary>The host tells the password.</summary>
    private bool Hears(int kind, ReadOnlySpan<byte> data, int length)
    {
        if (kind != Aside || length != 1 + Half)
            return false;
        password = BinaryPrimitives.ReadUInt64LittleEndian(data[1..]);
        return true;
    }

    /// <summary>The host has answered. Only he can know what this guest has told him.</summary>
    private bool Meet(byte[] data, ref int length)
    {
        length -= Seal.Length;
        if (length <= 0 || BinaryPrimitives.ReadUInt64LittleEndian(data.AsSpan(length)) != Own)
            return false;
        Expect(Other!, BinaryPrimitives.ReadUInt64LittleEndian(data.AsSpan(length + Half)));
        return true;
    }

    private bool Allow(Allowance allowance)
    {
        if (!IsFedUp && !allowance.Take(time.Real))
            SendAway("The other device sends too much; the connection is ended.");
        return !IsFedUp;
    }

    private void SendAway(string why)
    {
        if (!IsFedUp)
            complaints.Note(why);
        IsFedUp = true;
    }

    private sealed class Listener : INetLogger
    {
        public void WriteNet(NetLogLevel level, string text, params object[] details)
        {
            if (reading is { readsOther: true })
                reading.HearNonsense();
        }
    }
}
