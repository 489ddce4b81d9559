namespace Brivo.Net;

/// <summary>The first byte of each message. Both devices know the same ones: whoever has others has another <see cref="FightVersion"/>, too.</summary>
public enum MessageKind : byte
{
    None,

    // Around the fights.
    Choice = 1,
    Arena,
    Ready,
    Round,
    Stands,
    Pause,

    // In a fight.
    Bodies = 10,
    Touch,
    Deed,
    Shield,
    Health,
    Verdict,
    Clock,
    Reaction,
    Harm,
    Jump,
    Podium,

    /// <summary>Around a message that has to arrive.</summary>
    Certain = 100,

    /// <summary>Around the same once more, in case the line has lost it.</summary>
    Again,
}
