using Brivo.Fighter;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Swells the head of everybody who is in its area when it is shown, until it is hidden.</summary>
public sealed class PotionExpose : Component
{
    /// <summary>Steps in which it still splashes.</summary>
    private const int Wet = 6;

    private readonly Changes changes = new();
    private readonly List<CharHP> splashed = [];
    private int time;

    public float Swollen { get; init; } = 1.8f;

    protected override void OnEnable() => time = 0;

    protected override void OnStep() => time++;

    protected override void OnTriggerBegin(Collider other)
    {
        if (time > Wet || CharHP.Of(other.Object) is not { } fighter || splashed.Contains(fighter))
            return;
        splashed.Add(fighter);
        var head = fighter.Fighter.Head.Object;
        changes.Set(Trait.Size, head, head.LocalScale * Swollen);
        soundEffectManag.Play(Potion.Boing);
    }

    protected override void OnDisable()
    {
        changes.End();
        splashed.Clear();
    }
}
