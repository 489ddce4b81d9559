using Brivo.Fighters;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>An electric field that stiffens the fighters who come into it, and lets them go again.</summary>
public sealed class ElectricField : Component
{
    public Clip? HitSound { get; init; }

    /// <summary>How long a fighter stays stiff, in seconds.</summary>
    public float ParalysisSeconds { get; init; } = 1;

    protected override void OnTriggerBegin(Collider other)
    {
        if (Health.Of(other.Object) is not { } fighter)
            return;
        fighter.Fighter.LoseFooting();
        fighter.Paralyse(ParalysisSeconds, stopVelocity: false);
        SoundEffects.Play(HitSound);
    }
}
