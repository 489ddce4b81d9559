namespace Brivo.Net;

/// <summary>Answers everybody on the network who looks for hosts.</summary>
internal sealed class HostBeacon : IDisposable
{
    /// <summary>Datagrams that are read in a frame; whatever a flood brings beyond that waits, or is lost.</summary>
    private const int Most = 1000;

    /// <summary>A flood of questions isn't answered by a flood.</summary>
    private readonly Allowances answers = new(10, 20);

    private readonly DatagramSocket socket;
    private readonly byte[] answer;
    private double time;

    /// <summary>Fails where somebody else has the port.</summary>
    /// <param name="port">Where others ask.</param>
    /// <param name="session">The port at which they can join.</param>
    public HostBeacon(int port, int session, string name)
    {
        (socket, answer) = (new(port), HostDatagram.Tell(session, name));
        socket.Open();
    }

    public void Advance(float seconds)
    {
        time += seconds;
        socket.Advance(seconds);
        for (var i = 0; i < Most && socket.Receive(out var datagram, out var from); i++)
            if (HostDatagram.IsQuestion(datagram) && answers.Take(from, time))
                socket.Send(answer, from);
    }

    public void Dispose() => socket.Dispose();
}
