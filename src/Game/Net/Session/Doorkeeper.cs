using System.Net;
using LiteNetLib.Layers;

namespace Brivo.Net;

/// <summary>
/// Sees each datagram before anybody else does. Strangers may knock at a host now and then; whatever else they send is dropped unread.
/// The other player may send several times what an honest device does, and nonsense for a moment; then he is sent away.
/// </summary>
internal sealed class Doorkeeper(Clock time, Complaints complaints) : PacketLayerBase(0)
{
    /// <summary>What the first byte of a datagram says of its kind, and two kinds: somebody wants to join, and has heard that he may not.</summary>
    private const int KindBits = 0x1F,
        Knock = 6,
        Goes = 14;

    /// <summary>Seconds for which nonsense is borne, and between two messages of it after which it is over.</summary>
    private const double Patience = 1,
        Calm = 0.3;

    private readonly Allowance knocks = new(5, 10);

    /// <summary>An honest device sends up to 350 messages a second, and after a stall those of four seconds at once.</summary>
    private readonly Allowance datagrams = new(700, 1600),
        messages = new(700, 1600);

    private double nonsenseSince,
        lastNonsense = double.NegativeInfinity;

    /// <summary>Whom all is for; none while a host waits for somebody.</summary>
    public IPEndPoint? Other { get; set; }

    /// <summary>Strangers may knock: a host answers them.</summary>
    public bool Hosts { get; set; }

    /// <summary>The other player has to go.</summary>
    public bool IsFedUp { get; private set; }

    public override void ProcessInboundPacket(ref IPEndPoint endPoint, ref byte[] data, ref int length)
    {
        if (Other != null && endPoint.Port == Other.Port && endPoint.Address.Equals(Other.Address))
        {
            if (IsFedUp || !Allow(datagrams))
                length = 0;
        }
        else if (!Hosts || length == 0 || (data[0] & KindBits) is not (Knock or Goes) || !knocks.Take(time.Real))
        {
            length = 0;
            complaints.Note("Somebody who doesn't play here sends datagrams; they are dropped.");
        }
    }

    public override void ProcessOutBoundPacket(ref IPEndPoint endPoint, ref byte[] data, ref int offset, ref int length) { }

    /// <summary>The other player has sent a message.</summary>
    /// <returns>Whether it is read.</returns>
    public bool Admits() => !IsFedUp && Allow(messages);

    /// <summary>A message of his made no sense.</summary>
    public void HearNonsense()
    {
        if (time.Real - lastNonsense > Calm)
            nonsenseSince = time.Real;
        lastNonsense = time.Real;
        if (lastNonsense - nonsenseSince >= Patience)
            SendAway("The other device tells nothing but nonsense; the connection is ended.");
    }

    private bool Allow(Allowance allowance)
    {
        if (!allowance.Take(time.Real))
            SendAway("The other device sends too much; the connection is ended.");
        return !IsFedUp;
    }

    private void SendAway(string why)
    {
        if (!IsFedUp)
            complaints.Note(why);
        IsFedUp = true;
    }
}
