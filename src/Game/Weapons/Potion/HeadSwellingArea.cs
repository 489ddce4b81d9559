using Brivo.Fighters;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Swells the head of everybody who is in its area when it is shown, until it is hidden.</summary>
public sealed class HeadSwellingArea : Component
{
    private const float SwellFactor = 1.8f;

    private const int SplashingSteps = 6;

    private readonly Changes changes = new();
    private readonly List<Health> splashed = [];
    private int steps;

    protected override void OnEnable() => steps = 0;

    protected override void OnStep() => steps++;

    protected override void OnTriggerBegin(Collider other)
    {
        if (steps > SplashingSteps || Health.Of(other.Object) is not { } fighter || splashed.Contains(fighter))
            return;
        splashed.Add(fighter);
        var head = fighter.Fighter.Head.Object;
        changes.Set(Trait.Size, head, head.LocalScale * SwellFactor);
        SoundEffects.Play(Potion.Boing);
    }

    protected override void OnDisable()
    {
        changes.End();
        splashed.Clear();
    }
}
