using Brivo.Fighter;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Paralyses the fighter who comes into its area, then recharges for half a second.</summary>
public sealed class disemblr : Component
{
    private bool charging;

    /// <summary>In seconds.</summary>
    public float TimeParalyse { get; init; } = 1.5f;

    public bool StopVelocity { get; init; } = true;

    /// <summary>Shown at every hit; it hides itself when it is done.</summary>
    public SceneObject? EffetLier { get; init; }

    public Clip? PowerAbility { get; init; }

    protected override void OnTriggerBegin(Collider other)
    {
        if (charging || CharHP.Of(other.Object) is not { } fighter)
            return;
        EffetLier?.Restart(other.Object.Position);
        fighter.ParalyseReverseTimer(TimeParalyse, StopVelocity);
        soundEffectManag.Play(PowerAbility);
        charging = true;
        Later(ElectricChange, 0.5f);
    }

    private void ElectricChange() => charging = false;
}
