namespace Brivo.Net;

/// <summary>Why two devices don't play together, or no longer.</summary>
public enum Parting : byte
{
    /// <summary>Nothing is heard of the other one any more.</summary>
    Lost,

    /// <summary>The host has never answered.</summary>
    NoAnswer,

    /// <summary>Two play there already.</summary>
    Full,

    /// <summary>The other one has another version of the game.</summary>
    OtherVersion,

    /// <summary>The other one has gone.</summary>
    Left,

    /// <summary>The other one doesn't want another round.</summary>
    Declined,
}

/// <summary>The last that one device hears of the other, or the answer to whoever may not join.</summary>
/// <param name="Version">Of whoever says so; see <see cref="FightVersion"/>.</param>
public record struct Farewell(Parting Why, int Version)
{
    public Farewell(Parting why)
        : this(why, FightVersion.Number) { }

    public static Farewell Read(ReadOnlySpan<byte> message)
    {
        var farewell = default(Farewell);
        var packet = new Packet().Open(message);
        farewell.Pass(packet);
        return packet.IsDone && Enum.IsDefined(farewell.Why) ? farewell : new(Parting.Lost);
    }

    public readonly byte[] Write()
    {
        var packet = new Packet().Begin();
        var farewell = this;
        farewell.Pass(packet);
        return packet.Written.ToArray();
    }

    private void Pass(Packet packet)
    {
        var (why, version) = ((byte)Why, Version);
        packet.Pass(ref why);
        packet.Pass(ref version);
        this = new((Parting)why, version);
    }
}
