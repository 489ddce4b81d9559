using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Pulls its owner past it soon after it was thrown, and lets him go a moment later.</summary>
public sealed class PullsOwner : Component
{
    /// <summary>The steps of the pull and of the end.</summary>
    private const int Pull = 8,
        Free = 15;

    /// <summary>The speed with which he is let go.</summary>
    private static readonly Vector2 Exit = new(0, 6);

    private int steps;

    protected override void OnEnable() => steps = 0;

    protected override void OnStep()
    {
        steps++;
        var owner = Object.Weapon().Owner;
        if (steps == Pull && owner.Fights())
            Teleport.Move(owner, Object.Position + (Object.Position - owner.Chest.Position) / 2);
        if (steps < Free)
            return;
        if (owner.Fights())
            owner.Health.Throw(Exit);
        Object.Active = false;
    }
}
