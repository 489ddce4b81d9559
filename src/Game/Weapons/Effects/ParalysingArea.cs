using Brivo.Fighters;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Paralyses the fighter who comes into its area, then recharges for half a second.</summary>
public sealed class ParalysingArea : Component
{
    private bool recharges;

    public float ParalysisSeconds { get; init; } = 1.5f;

    /// <summary>Shown at every hit; it hides itself when it is done.</summary>
    public SceneObject? HitEffect { get; init; }

    public Clip? HitSound { get; init; }

    protected override void OnTriggerBegin(Collider other)
    {
        if (recharges || Health.Of(other.Object) is not { } fighter)
            return;
        HitEffect?.Restart(other.Object.Position);
        fighter.Paralyse(ParalysisSeconds, stopVelocity: true);
        SoundEffects.Play(HitSound);
        recharges = true;
        Later(EndRecharge, 0.5f);
    }

    private void EndRecharge() => recharges = false;
}
