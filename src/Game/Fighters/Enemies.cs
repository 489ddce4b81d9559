using System.Diagnostics.CodeAnalysis;

namespace Brivo.Fighters;

/// <summary>Whom something hunts.</summary>
public static class Enemies
{
    /// <summary>The nearest living enemy of a team; none where nobody is left, or near enough.</summary>
    public static Fighter? Nearest(int team, Vector2 from, float within = float.MaxValue)
    {
        Fighter? nearest = null;
        foreach (var fighter in Brawl.Here.Living)
        {
            var distance = Vector2.Distance(fighter.Chest.Position, from);
            if (fighter.Team != team && distance < within)
                (nearest, within) = (fighter, distance);
        }
        return nearest;
    }

    /// <summary>He lives and is in the arena.</summary>
    public static bool Fights([NotNullWhen(true)] this Fighter? fighter) =>
        fighter.IsAlive() && !fighter.Health.IsDead && fighter.Object.ActiveInTree;
}
