using Brivo.Fighters;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Freezes the first fighter who comes into its area, and is gone with that.</summary>
public sealed class FreezingArea : Component
{
    /// <summary>Steps until he thaws.</summary>
    public int FrozenSteps { get; init; }

    protected override void OnTriggerBegin(Collider other)
    {
        if (!Object.Active || Health.Of(other.Object) is not { } fighter)
            return;
        fighter.Freeze(FrozenSteps);
        SoundEffects.Play(IceCream.Freeze, 0.8f);
        Object.Active = false;
    }
}
