using System.Net;
using System.Net.Sockets;

namespace Brivo.Net;

/// <summary>Sends and takes datagrams without ever holding a frame up. One that breaks is opened anew, each time after a longer pause.</summary>
/// <param name="port">Where it listens; 0: anywhere.</param>
internal sealed class DatagramSocket(int port) : IDisposable
{
    private const float FirstPauseSeconds = 0.5f,
        LongestPauseSeconds = 30;

    private static readonly IPEndPoint Anybody = new(IPAddress.Any, 0);

    private readonly byte[] buffer = new byte[2048];
    private Socket? socket;
    private float pause = FirstPauseSeconds,
        left;

    /// <summary>Opens it, or fails where the port is taken.</summary>
    public void Open()
    {
        var fresh = new Socket(AddressFamily.InterNetwork, SocketType.Dgram, ProtocolType.Udp);
        try
        {
            (fresh.Blocking, fresh.EnableBroadcast, fresh.MulticastLoopback) = (false, true, false);
            fresh.Bind(new IPEndPoint(IPAddress.Any, port));
            socket = fresh;
        }
        catch (SocketException)
        {
            fresh.Dispose();
            throw;
        }
    }

    /// <summary>Mends itself when it is time.</summary>
    public void Advance(float seconds)
    {
        if (socket != null || (left -= seconds) > 0)
            return;
        try
        {
            Open();
        }
        catch (SocketException)
        {
            Break();
        }
    }

    /// <summary>Takes the next datagram that waits, if there is one.</summary>
    public bool Receive(out ReadOnlySpan<byte> datagram, out IPEndPoint from)
    {
        datagram = [];
        from = Anybody;
        try
        {
            if (socket?.Poll(0, SelectMode.SelectRead) != true)
                return false;
            EndPoint sender = from;
            datagram = buffer.AsSpan(0, socket.ReceiveFrom(buffer, ref sender));
            (from, pause) = ((IPEndPoint)sender, FirstPauseSeconds);
            return true;
        }
        // Somebody to whom something was sent isn't there any more, or it is a datagram that nobody here has asked for.
        catch (SocketException error)
            when (error.SocketErrorCode is SocketError.ConnectionReset or SocketError.ConnectionRefused or SocketError.MessageSize)
        {
            return true;
        }
        catch (SocketException)
        {
            Break();
            return false;
        }
    }

    /// <summary>Sends it if there is a way there now.</summary>
    public void Send(byte[] datagram, IPEndPoint to)
    {
        try
        {
            socket?.SendTo(datagram, to);
        }
        catch (SocketException) { }
    }

    public void Dispose() => socket?.Dispose();

    private void Break()
    {
        socket?.Dispose();
        (socket, left, pause) = (null, pause, Math.Min(2 * pause, LongestPauseSeconds));
    }
}
