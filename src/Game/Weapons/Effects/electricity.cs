using Brivo.Fighter;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>An electric field that stiffens the fighters who come into it, and lets them go again.</summary>
public sealed class electricity : Component
{
    public Clip? PowerAbility1 { get; init; }

    /// <summary>How long a fighter stays stiff, in seconds.</summary>
    public float Hold { get; init; } = 1;

    protected override void OnTriggerBegin(Collider other)
    {
        if (CharHP.Of(other.Object) is not { } fighter)
            return;
        foreach (var foot in fighter.Fighter.Footing)
            foot.haut = false;
        fighter.ParalyseReverseTimer(Hold, stopVelocity: false);
        soundEffectManag.Play(PowerAbility1);
    }
}
