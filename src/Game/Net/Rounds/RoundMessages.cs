namespace Brivo.Net;

/// <summary>What the player of the other device has chosen for himself.</summary>
public record struct ChoiceMessage(FighterChoice Choice) : IMessage
{
    public static MessageKind Kind => MessageKind.Choice;

    public void Pass(Packet packet)
    {
        var choice = Choice;
        choice.Pass(packet);
        Choice = choice;
    }
}

/// <summary>The arena that the host has chosen.</summary>
/// <param name="Arena">Its place in the list; −1: one is drawn for each round.</param>
/// <param name="Draw">A bit for each place in the list: it may be drawn.</param>
public record struct ArenaMessage(int Arena, long Draw) : IMessage
{
    public static MessageKind Kind => MessageKind.Arena;

    public void Pass(Packet packet)
    {
        var (arena, draw) = this;
        packet.Pass(ref arena);
        packet.Pass(ref draw);
        this = new(arena, draw);
        if (arena < -1 || arena >= DuelArenas.All.Count)
            packet.Refuse();
    }
}

/// <summary>The player of the other device wants to fight: the first round, or another.</summary>
public record struct ReadyMessage : IMessage
{
    public static MessageKind Kind => MessageKind.Ready;

    public readonly void Pass(Packet packet) { }
}

/// <summary>The host begins a round. Both devices make the same match of it.</summary>
/// <param name="Arena">Its place in the list.</param>
public record struct RoundMessage(long Seed, int Arena, FighterChoice Host, FighterChoice Guest) : IMessage
{
    public static MessageKind Kind => MessageKind.Round;

    public void Pass(Packet packet)
    {
        var (seed, arena, host, guest) = this;
        packet.Pass(ref seed);
        packet.Pass(ref arena);
        host.Pass(packet);
        guest.Pass(packet);
        this = new(seed, arena, host, guest);
        if (arena < 0 || arena >= DuelArenas.All.Count || host.Weapon < 0 || guest.Weapon < 0)
            packet.Refuse();
    }
}

/// <summary>The arena and both fighters stand on the other device.</summary>
public record struct StandsMessage(long Seed) : IMessage
{
    public static MessageKind Kind => MessageKind.Stands;

    public void Pass(Packet packet)
    {
        var seed = Seed;
        packet.Pass(ref seed);
        Seed = seed;
    }
}

/// <summary>The player of the other device lets the fight rest, or go on.</summary>
/// <param name="IsAway">He has put the game's window away.</param>
/// <param name="Heard">How many such words he had heard before. So the host notices one that has crossed his own.</param>
public record struct PauseMessage(bool IsPaused, bool IsAway, int Heard) : IMessage
{
    public static MessageKind Kind => MessageKind.Pause;

    public void Pass(Packet packet)
    {
        var (paused, away, heard) = this;
        packet.Pass(ref paused);
        packet.Pass(ref away);
        packet.Pass(ref heard);
        this = new(paused, away, heard);
    }
}
