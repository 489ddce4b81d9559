using Brivo.Fighter;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Freezes the first fighter who comes into its area, and is gone with that.</summary>
public sealed class GlaciatEffect : Component
{
    /// <summary>Steps until he thaws.</summary>
    public int TimeCongel { get; init; }

    protected override void OnTriggerBegin(Collider other)
    {
        if (!Object.Active || CharHP.Of(other.Object) is not { } fighter)
            return;
        fighter.congelat(TimeCongel);
        soundEffectManag.Play(IceCream.Freeze, 0.8f);
        Object.Active = false;
    }
}
