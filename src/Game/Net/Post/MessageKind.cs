namespace Brivo.Net;

/// <summary>The first byte of each message. Both devices know the same ones: whoever has others has another <see cref="FightVersion"/>, too.</summary>
public enum MessageKind : byte
{
    None,

    /// <summary>Before a fight, and between two.</summary>
    Choice = 1,
    Arena,
    Ready,
    Round,
    Stands,
    Pause,

    /// <summary>During a fight.</summary>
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

    /// <summary>Around a message that has to arrive; and around the same once more, in case the line has lost it.</summary>
    Certain = 100,
    Again,
}
