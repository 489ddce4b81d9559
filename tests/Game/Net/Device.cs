using Brivo.Net;

namespace Brivo.Tests.Game.Net;

/// <summary>A device that has nothing but a session.</summary>
internal sealed class Device : IDisposable
{
    public Device((int Join, int Find) ports)
    {
        World.Spawn(new SceneObject("Session") { Session });
        Session.Ports = ports;
        Session.Ended.Add(Ends.Add);
    }

    public World World { get; } = new();

    public Session Session { get; } = new();

    public List<Farewell> Ends { get; } = [];

    public void Dispose() => World.Dispose();
}
