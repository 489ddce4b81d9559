using Brivo.Weapons;

namespace Brivo.Net;

/// <summary>What happened on the other device at a moment, and is done here when that moment is seen.</summary>
public interface IEvent : IMessage
{
    Moment Moment { get; }
}

/// <summary>Something that lives there has touched something, or let go of it.</summary>
/// <param name="Hurts">The piece of a weapon had rested long enough to hurt.</param>
/// <param name="Pushes">And to push.</param>
public record struct TouchMessage(Moment Moment, PlayedTouch Touch, bool Hurts, bool Pushes) : IEvent
{
    public static MessageKind Kind => MessageKind.Touch;

    public void Pass(Packet packet)
    {
        var (moment, (own, other, point, normal, relative, reach, velocity, asTrigger, ends), hurts, pushes) = this;
        moment.Pass(packet);
        packet.Pass(ref own);
        packet.Pass(ref other);
        packet.Pass(ref point);
        packet.Pass(ref normal);
        packet.Pass(ref relative);
        packet.Pass(ref reach);
        packet.Pass(ref velocity);
        packet.Pass(ref asTrigger);
        packet.Pass(ref ends);
        packet.Pass(ref hurts);
        packet.Pass(ref pushes);
        this = new(moment, new(own, other, point, normal, relative, reach, velocity, asTrigger, ends), hurts, pushes);
    }
}

/// <summary>What a weapon does.</summary>
public record struct DeedMessage(Moment Moment, Deed Deed) : IEvent
{
    public static MessageKind Kind => MessageKind.Deed;

    public void Pass(Packet packet)
    {
        var (moment, (what, number, at, way, turn, seed)) = this;
        var (sort, index, luck) = ((byte)what, (short)number, (int)seed);
        moment.Pass(packet);
        packet.Pass(ref sort);
        packet.Pass(ref index);
        packet.Pass(ref at);
        packet.Pass(ref way);
        packet.Pass(ref turn);
        packet.Pass(ref luck);
        this = new(moment, new((DeedKind)sort, index, at, way, turn, (uint)luck));
        // What is fired goes along an aim, which has no length of its own.
        if (index < 0 || !Enum.IsDefined((DeedKind)sort) || (DeedKind)sort is DeedKind.Fire or DeedKind.Shoot && way.Length() > 1.01f)
            packet.Refuse();
    }
}

/// <summary>Whoever lives there has jumped.</summary>
public record struct JumpMessage(Moment Moment) : IEvent
{
    public static MessageKind Kind => MessageKind.Jump;

    public void Pass(Packet packet)
    {
        var moment = Moment;
        moment.Pass(packet);
        Moment = moment;
    }
}

/// <summary>Whoever lives there has won, and gets a podium.</summary>
public record struct PodiumMessage(Moment Moment, Vector2 Place) : IEvent
{
    public static MessageKind Kind => MessageKind.Podium;

    public void Pass(Packet packet)
    {
        var (moment, place) = this;
        moment.Pass(packet);
        packet.Pass(ref place);
        this = new(moment, place);
    }
}

/// <summary>Whoever lives there has raised a shield.</summary>
/// <param name="Steps">For how long.</param>
/// <param name="Size">The scale to which it grows.</param>
public record struct ShieldMessage(Moment Moment, int Steps, float Size) : IEvent
{
    public static MessageKind Kind => MessageKind.Shield;

    public void Pass(Packet packet)
    {
        var (moment, steps, size) = this;
        moment.Pass(packet);
        packet.Pass(ref steps);
        packet.Pass(ref size);
        this = new(moment, steps, size);
    }
}

/// <summary>What the host holds true of somebody's health.</summary>
/// <param name="Killed">The other one has killed him; else he fell.</param>
/// <param name="Counted">Until when, by the clock of whoever reads this, his blows have been counted.</param>
public record struct HealthMessage(Moment Moment, byte Slot, float Left, bool Killed, double Counted) : IEvent
{
    public static MessageKind Kind => MessageKind.Health;

    public void Pass(Packet packet)
    {
        var (moment, slot, left, killed, counted) = this;
        moment.Pass(packet);
        packet.Pass(ref slot);
        packet.Pass(ref left);
        packet.Pass(ref killed);
        packet.Pass(ref counted);
        this = new(moment, slot, left, killed, counted);
        if (slot > 1)
            packet.Refuse();
    }
}

/// <summary>The host has decided the match.</summary>
/// <param name="Winner">The team; −1 for nobody.</param>
public record struct VerdictMessage(Moment Moment, short Winner) : IEvent
{
    public static MessageKind Kind => MessageKind.Verdict;

    public void Pass(Packet packet)
    {
        var (moment, winner) = this;
        moment.Pass(packet);
        packet.Pass(ref winner);
        this = new(moment, winner);
        if (winner is < -1 or > 3)
            packet.Refuse();
    }
}
