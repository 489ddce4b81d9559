namespace Brivo.Fighters;

/// <summary>How hard a weapon hits, in every kind of match.</summary>
public static class HitRules
{
    /// <summary>The share of a weapon's damage that a part of the body takes, by its tag.</summary>
    public static float DamageShare(string tag) =>
        tag switch
        {
            Tags.Head => 0.83f,
            Tags.SmallLimb => 0.66f,
            Tags.Limb => 0.5f,
            _ => 0,
        };

    /// <summary>The strength of a hit, from the squared speed of what hits; 200 at most.</summary>
    public static float Strength(float speedSquared)
    {
        var strength = 41 + 0.5f * speedSquared;
        if (strength > 160)
            strength = 80 + 0.3f * speedSquared;
        return strength < 49 ? 3 * speedSquared : Math.Min(strength, 200);
    }

    /// <summary>Whether something hurts the bodies on a layer: what has an owner spares his team, what has none spares nobody.</summary>
    public static bool Hurts(Fighter? owner, int layer) => Layer.IsBody(layer) && Layer.TeamOf(layer) != owner?.Team;
}
