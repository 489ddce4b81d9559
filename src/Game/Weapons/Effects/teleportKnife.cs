using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Pulls its owner past it soon after it was thrown, and lets him go a moment later.</summary>
public sealed class teleportKnife : Component
{
    /// <summary>The steps of the pull and of the end.</summary>
    private const int Pull = 8, Free = 15;

    private int time;

    /// <summary>The speed with which he is let go.</summary>
    public Vector2 Exit { get; init; } = new(0, 6);

    protected override void OnEnable() => time = 0;

    protected override void OnStep()
    {
        time++;
        var owner = Object.Weapon().Owner;
        if (time == Pull && owner.Fights())
            Journey.Move(owner, Object.Position + (Object.Position - owner.Chest.Position) / 2);
        if (time < Free)
            return;
        if (owner.Fights())
            owner.Health.Throw(Exit);
        Object.Active = false;
    }
}
