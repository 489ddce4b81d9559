using System.Net;
using System.Net.Sockets;

namespace Brivo.Net;

/// <summary>Two devices that play together: one hosts, the other joins. It outlives the scenes of their matches.</summary>
public sealed class Session : Component
{
    /// <summary>Seconds for which the other one is told that it is over.</summary>
    private const float Goodbye = 1;

    /// <summary>How often that is said where the program ends.</summary>
    private const int Repeats = 3;

    private readonly Complaints complaints = new();
    private HostBeacon? beacon;
    private Doorkeeper? door;
    private Line? line,
        leaving;

    /// <summary>Seconds until the leaving line is closed, whether the other one has heard it or not.</summary>
    private float goodbyeLeft;

    public Session() => Office = new((message, arrives) => line?.Send(message, arrives));

    public static Session Instance => World.Current.Shared<Session>() ?? throw new InvalidOperationException("This world has no session.");

    /// <summary>Takes messages to the other device, and from there.</summary>
    public PostOffice Office { get; }

    /// <summary>Where a host is joined, and where he hears who looks for him.</summary>
    public (int Join, int Find) Ports { get; set; } = (7777, 47777);

    /// <summary>Both copies of the game run on this device, and the network hears nothing of them.</summary>
    public bool IsLocal { get; set; }

    /// <summary>The slot of whoever plays here: 0 is the host.</summary>
    public int Here { get; private set; }

    /// <summary>The other one is there.</summary>
    public bool IsConnected { get; private set; }

    /// <summary>Somebody is waited for, or there.</summary>
    public bool IsOpen => line != null;

    /// <summary>Why it has ended the last time.</summary>
    public Farewell LastFarewell { get; private set; }

    /// <summary>The other one runs on this device, too.</summary>
    public bool IsOnOneDevice => line?.Other is { } other && IPAddress.IsLoopback(other);

    /// <summary>The other one is there now.</summary>
    public Signal Joined { get; } = new();

    /// <summary>The other one has gone, or couldn't be joined.</summary>
    public Signal<Farewell> Ended { get; } = new();

    /// <summary>The host of the other copy on this device.</summary>
    public FoundHost LocalHost => new(new(IPAddress.Loopback, Ports.Join), NetTexts.OnThisDevice);

    /// <summary>Waits for somebody to join.</summary>
    /// <returns>The port that is taken by another program; none: all is well.</returns>
    public int? Host(string name)
    {
        Leave();
        // A line that only says goodbye mustn't keep the port.
        leaving?.Dispose();
        leaving = null;
        if (!Begin(0, Line.Listen(IsLocal ? IPAddress.Loopback : IPAddress.Any, Ports.Join, Office, NewDoor())))
            return Ports.Join;
        if (IsLocal)
            return null;
        try
        {
            beacon = new(Ports.Find, Ports.Join, name);
            return null;
        }
        catch (SocketException)
        {
            Leave();
            return Ports.Find;
        }
    }

    /// <summary>Looks for hosts until it is disposed of.</summary>
    public HostSearch Search() => new(Ports.Find);

    public void Join(IPEndPoint host)
    {
        Leave();
        if (!Begin(1, Line.Call(host, Office, NewDoor())))
            Ended.Tell(new(Parting.NoAnswer));
    }

    /// <summary>Ends it, whatever it is about.</summary>
    public void Leave(Parting why = Parting.Left)
    {
        if (line == null)
            return;
        leaving?.Dispose();
        (leaving, goodbyeLeft) = (line, Goodbye);
        line.HangUp(new(why));
        Close();
        EndGoodbye();
    }

    /// <summary>Sends at once what would otherwise leave with the next frame.</summary>
    public void Hurry() => line?.Advance(0);

    protected override void OnCreate()
    {
        World.Share(this);
        Object.Add(complaints);
        Office.Dropped.Add(_ => door?.HearNonsense());
    }

    protected override void OnFrame()
    {
        beacon?.Advance(World.Time.RealDelta);
        line?.Receive();
        leaving?.Receive();
        if (line != null && door is { IsFedUp: true })
            SendAway();
    }

    protected override void OnLateFrame()
    {
        Office.Repeat();
        line?.Advance(World.Time.RealDelta);
        if (leaving == null)
            return;
        leaving.Advance(World.Time.RealDelta);
        goodbyeLeft -= World.Time.RealDelta;
        EndGoodbye();
    }

    protected override void OnDestroy()
    {
        Leave();
        // There is no time to wait for an answer, so it is said more than once.
        for (var again = 0; again < Repeats; again++)
            leaving?.Advance(Goodbye);
        leaving?.Dispose();
    }

    private Doorkeeper NewDoor() => door = new(World.Time, complaints);

    /// <summary>The other one is no good. Both read that the connection is lost.</summary>
    private void SendAway()
    {
        LastFarewell = new(Parting.Lost);
        Leave(Parting.Lost);
        Ended.Tell(LastFarewell);
    }

    private bool Begin(int slot, Line? opened)
    {
        (Here, line) = (slot, opened);
        Office.Restart();
        line?.Joined.Add(() =>
        {
            IsConnected = true;
            // Nobody else can join.
            beacon?.Dispose();
            beacon = null;
            Joined.Tell();
        });
        line?.Ended.Add(farewell =>
        {
            line?.Dispose();
            Close();
            LastFarewell = farewell;
            Ended.Tell(farewell);
        });
        return line != null;
    }

    /// <summary>Closes the line for good once the other one has heard it, or seems not to.</summary>
    private void EndGoodbye()
    {
        if (leaving is not { HasSaidGoodbye: true } && goodbyeLeft > 0)
            return;
        leaving?.Dispose();
        leaving = null;
    }

    private void Close()
    {
        beacon?.Dispose();
        (beacon, line, IsConnected) = (null, null, false);
    }
}
