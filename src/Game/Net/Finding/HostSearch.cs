using System.Net;

namespace Brivo.Net;

/// <summary>A host on the network, or on this device.</summary>
/// <param name="At">Where one can join.</param>
public sealed record FoundHost(IPEndPoint At, string Name);

/// <summary>Looks for hosts: asks all networks in which this device is, and the device itself, again and again.</summary>
public sealed class HostSearch : IDisposable
{
    /// <summary>Whoever is silent for so long hosts no more.</summary>
    public const float SecondsUntilGone = 3.5f;

    private const float SecondsBetweenQuestions = 1;

    /// <summary>Hosts that are listed, and datagrams that are read in a frame.</summary>
    private const int Most = 50;

    private static readonly byte[] Question = HostDatagram.Ask();

    private readonly int port;
    private readonly DatagramSocket socket = new(0);
    private readonly List<(FoundHost Host, float Silent)> hosts = [];
    private Task<IReadOnlyList<Network>>? networks = Task.Run(Network.FindAll);

    /// <summary>The networks in which this device is; none until they have been found.</summary>
    private IReadOnlyList<Network>? known;
    private float wait;

    /// <param name="port">Where hosts listen for questions.</param>
    internal HostSearch(int port) => this.port = port;

    /// <summary>In the order in which they have first answered.</summary>
    public IEnumerable<FoundHost> Hosts => hosts.Select(static one => one.Host);

    /// <summary>Somebody has come or gone, or is called otherwise now.</summary>
    public Signal Changed { get; } = new();

    /// <summary>Forgets all who have answered, and asks at once.</summary>
    public void Refresh()
    {
        hosts.Clear();
        wait = 0;
        Changed.Tell();
    }

    public void Advance(float seconds)
    {
        socket.Advance(seconds);
        if (networks is { IsCompleted: true })
        {
            // Until now, only this device has been asked.
            if (known == null)
                wait = 0;
            (known, networks) = (networks.Result, null);
        }
        if ((wait -= seconds) <= 0)
            Ask();
        for (var i = 0; i < Most && socket.Receive(out var datagram, out var from); i++)
            // A host answers from where he was asked: so nobody else on his device can.
            if (from.Port == port && HostDatagram.Read(datagram) is var (session, name))
                Take(new(new(AddressOf(from.Address), session), HostNames.Clean(name)));
        for (var i = 0; i < hosts.Count; i++)
            hosts[i] = hosts[i] with { Silent = hosts[i].Silent + seconds };
        if (hosts.RemoveAll(static one => one.Silent > SecondsUntilGone) > 0)
            Changed.Tell();
    }

    public void Dispose() => socket.Dispose();

    /// <remarks>What goes to everybody at once leaves by one network only, and by none where there is no way out of them all.</remarks>
    private void Ask()
    {
        socket.Send(Question, new(IPAddress.Loopback, port));
        foreach (var address in known?.Select(static network => network.Everybody).Append(IPAddress.Broadcast) ?? [])
            socket.Send(Question, new(address, port));
        wait = SecondsBetweenQuestions;
        networks ??= Task.Run(Network.FindAll);
    }

    /// <summary>A host on this device answers from several addresses, and has only one.</summary>
    private IPAddress AddressOf(IPAddress sender) =>
        known?.Any(network => network.Own.Equals(sender)) == true ? IPAddress.Loopback : sender;

    private void Take(FoundHost host)
    {
        var place = hosts.FindIndex(one => IsSame(one.Host, host));
        if (place < 0 && hosts.Count >= Most)
            return;
        // Whoever answers in two networks keeps the address by which he was found first.
        if (place >= 0 && !hosts[place].Host.At.Address.Equals(host.At.Address))
            host = hosts[place].Host;
        var isNews = place < 0 || hosts[place].Host != host;
        if (place < 0)
            hosts.Add((host, 0));
        else
            hosts[place] = (host, 0);
        if (isNews)
            Changed.Tell();
    }

    /// <summary>A device has one game at a time. And who is together with this one in two networks answers in both.</summary>
    private bool IsSame(FoundHost one, FoundHost other) =>
        one.At.Address.Equals(other.At.Address)
        || one.Name == other.Name
            && one.At.Port == other.At.Port
            && NetworkOf(one.At.Address) is { } first
            && NetworkOf(other.At.Address) is { } second
            && first != second;

    private Network? NetworkOf(IPAddress address) => known?.FirstOrDefault(network => network.Has(address));
}
