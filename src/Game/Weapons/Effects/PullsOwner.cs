using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Pulls its owner past it soon after it was thrown, and lets him go a moment later.</summary>
public sealed class PullsOwner : Component
{
    private const int PullStep = 8,
        FreeStep = 15;

    private static readonly Vector2 ExitVelocity = new(0, 6);

    private int steps;

    protected override void OnEnable() => steps = 0;

    protected override void OnStep()
    {
        steps++;
        var owner = Object.Weapon().Owner;
        if (steps == PullStep && owner.Fights())
            Teleport.MoveBeyond(owner, Object.Position, 0.5f);
        if (steps < FreeStep)
            return;
        if (owner.Fights())
            owner.Health.Throw(ExitVelocity);
        Object.Active = false;
    }
}
