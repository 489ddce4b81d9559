using Brivo.Fighter;
using Brivo.Profile;

namespace Brivo.Weapons;

/// <summary>What effects do to whoever they touch.</summary>
public static class Harm
{
    /// <summary>Hurts the fighter of whose body something is a part, as much as that part counts.</summary>
    /// <param name="damage">Of a full health.</param>
    /// <returns>The fighter; none for anything that is no body.</returns>
    public static CharHP? Hurt(this SceneObject part, float damage)
    {
        var fighter = CharHP.Of(part);
        fighter?.ApplyDamage(damage * HitRules.Share(part.Tag) * GameManager.instance.damageMult);
        return fighter;
    }
}
