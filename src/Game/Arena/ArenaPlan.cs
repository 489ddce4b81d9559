namespace Brivo.Arena;

/// <summary>A place to fight in: its number and name, where fighters begin, and how it is made. Whatever derives from this is in the game.</summary>
public abstract class ArenaPlan(int number, string name, string vietnamese)
{
    /// <summary>Choices and unlocks are stored by it, so it never changes.</summary>
    public int Number { get; } = number;

    /// <summary>Its name for developers.</summary>
    public string Name { get; } = name;

    /// <summary>Its name for players, in their language.</summary>
    public string Title => Texts.In(Name, vietnamese);

    /// <summary>The ground under the feet of four fighters; a duel begins on the first two.</summary>
    public virtual IReadOnlyList<Vector2> Starts { get; } = [new(-9, 0), new(9, 0), new(-3, 0), new(3, 0)];

    /// <summary>The ground in its middle.</summary>
    public virtual Vector2 MiddleGround => Vector2.Zero;

    public virtual Sky Sky { get; } = Sky.Day;

    public virtual Limits Limits { get; } = new();

    /// <summary>Closed all around, so that nobody can be thrown out of it.</summary>
    public virtual bool Closed => false;

    /// <summary>So much lies in one place that no match can begin there.</summary>
    public virtual bool IsCrowded => false;

    /// <summary>Two can fight in it on two devices: its pieces go the same way on both, or the host's lead the others.</summary>
    public virtual bool IsForTwoDevices => false;

    /// <summary>What plays in it; none: the match's own.</summary>
    public virtual Clip? Music => null;

    /// <summary>How far above the middle of the picture large words stand: below a scoreboard, where there is one.</summary>
    public virtual float WordsHeight => 190;

    /// <summary>It counts in the sky, where the last word of a match would stand.</summary>
    public virtual bool HasScoreboard => false;

    /// <summary>A fresh copy of everything that stands, moves and kills in it.</summary>
    public abstract SceneObject Build();
}
