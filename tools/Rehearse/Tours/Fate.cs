using Brivo.Fighters;

namespace Brivo.Rehearse;

/// <summary>Follows a fighter to its end, and tells a fall from a blow.</summary>
public sealed class Fate(Health fighter)
{
    /// <summary>Seconds for which a blow may be the reason of a fall.</summary>
    private const float Echo = 3;

    private float health = fighter.Amount,
        struck = float.MinValue,
        now;

    /// <summary>It fell out of the arena, or something killed it at once.</summary>
    public bool Fell => fighter is { IsDead: true, Amount: -1 };

    /// <summary>It fell though nobody had hit it lately.</summary>
    public bool Slipped => Fell && now > struck + Echo;

    /// <summary>After every step of the match.</summary>
    public void Look(float time)
    {
        if (fighter.Amount < health && !fighter.IsDead)
            struck = time;
        if (!fighter.IsDead)
            now = time;
        health = fighter.Amount;
    }
}
