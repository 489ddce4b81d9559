using Brivo.Fighter;

namespace Brivo.Rehearse;

/// <summary>Follows a fighter to its end, and tells a fall from a blow.</summary>
public sealed class Fate(CharHP fighter)
{
    /// <summary>Seconds for which a blow may be the reason of a fall.</summary>
    private const float Echo = 3;

    private float health = fighter.Hp, struck = float.MinValue, now;

    /// <summary>It fell out of the arena, or something killed it at once.</summary>
    public bool Fell => fighter is { death: true, Hp: -1 };

    /// <summary>It fell though nobody had hit it lately.</summary>
    public bool Slipped => Fell && now > struck + Echo;

    /// <summary>After every step of the match.</summary>
    public void Look(float time)
    {
        if (fighter.Hp < health && !fighter.death)
            struck = time;
        if (!fighter.death)
            now = time;
        health = fighter.Hp;
    }
}
