namespace Brivo.Net;

/// <summary>What a player does with the stick.</summary>
/// <param name="Pushed">Where to it counts as pushed.</param>
/// <param name="Real">How far it really is.</param>
public record struct StickPush(Vector2 Pushed, Vector2 Real, bool Held)
{
    private const float Steps = 10000;

    public void Pass(Packet packet)
    {
        var (pushed, real, held) = this;
        packet.Pass(ref pushed, Steps);
        packet.Pass(ref real, Steps);
        packet.Pass(ref held);
        this = new(pushed, real, held);
        // No stick goes further than into the corner of a square.
        if (Math.Max(pushed.LengthSquared(), real.LengthSquared()) > 2.01f)
            packet.Refuse();
    }
}
