namespace Brivo.Net;

/// <summary>The other device asks in which step the host's arena is, and the host answers.</summary>
/// <param name="Asked">When it did, by its own clock.</param>
/// <param name="Steps">Those of the host's arena; 0 in the question.</param>
public record struct ClockMessage(int Match, double Asked, int Steps) : IMessage
{
    public static MessageKind Kind => MessageKind.Clock;

    public static bool Arrives => false;

    public void Pass(Packet packet)
    {
        var (match, asked, steps) = this;
        packet.Pass(ref match);
        packet.Pass(ref asked);
        packet.Pass(ref steps);
        this = new(match, asked, steps);
        if (steps < 0)
            packet.Refuse();
    }
}

/// <summary>A piece of the host's arena does something because of who has touched it.</summary>
/// <param name="Piece">Its place among those that do such things.</param>
/// <param name="Steps">Those of the host's arena by now.</param>
/// <param name="Delay">Seconds from now until it does so.</param>
public record struct ReactionMessage(int Match, short Piece, int Steps, float Delay) : IMessage
{
    public static MessageKind Kind => MessageKind.Reaction;

    public void Pass(Packet packet)
    {
        var (match, piece, steps, delay) = this;
        packet.Pass(ref match);
        packet.Pass(ref piece);
        packet.Pass(ref steps);
        packet.Pass(ref delay);
        this = new(match, piece, steps, delay);
        if (piece < 0 || steps < 0 || delay is < 0 or > 10)
            packet.Refuse();
    }
}

/// <summary>A danger of the arena has caught the other player's fighter, as he sees it.</summary>
/// <param name="Cost">Of a full health; <see cref="Deadly"/> where it has killed him at once.</param>
public record struct HarmMessage(Moment Moment, float Cost) : IEvent
{
    public const float Deadly = 20;

    public static MessageKind Kind => MessageKind.Harm;

    public void Pass(Packet packet)
    {
        var (moment, cost) = this;
        moment.Pass(packet);
        packet.Pass(ref cost);
        this = new(moment, cost);
        if (cost < 0)
            packet.Refuse();
    }
}
