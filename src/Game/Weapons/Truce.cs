using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Between fighters who only show themselves: all of them are one team, whatever their colours, and nobody hurts anybody.</summary>
public static class Truce
{
    /// <summary>To be said again when he has got another weapon.</summary>
    public static void Keep(PlayerDirection fighter)
    {
        fighter.Health.Immortal = true;
        foreach (var thing in fighter.Weapons.OfType<WEAPON_CLASS>().SelectMany(static weapon => weapon.Things).Prepend(fighter.Object))
            foreach (var part in thing.Tree())
                if (Layer.TeamOf(part.Layer) is >= 0 and var team)
                    part.Layer = part.Layer == Layer.Body(team) ? Layer.Body0 : part.Layer == Layer.Weapon(team) ? Layer.Weapon0 : Layer.Ability0;
    }
}
