namespace Brivo.Net;

/// <summary>Something that one device tells the other: a struct that packs and unpacks itself.</summary>
public interface IMessage
{
    static abstract MessageKind Kind { get; }

    /// <summary>It arrives, and in its order among all others of this sort. What is told again soon anyway may get lost.</summary>
    static virtual bool Arrives => true;

    /// <summary>Writes all its values, or reads them. What can't be true it refuses.</summary>
    void Pass(Packet packet);
}
