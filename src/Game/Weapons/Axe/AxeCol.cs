using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>The edge of the axe: tells the ability what it meets.</summary>
public sealed class AxeCol : Component
{
    private AxeExplosion axeAbility = null!;

    protected override void OnCreate() => axeAbility = Object.GetAbove<AxeExplosion>()!;

    protected override void OnTriggerStay(Collider other)
    {
        if (other.Object.Tag is Tags.Ground or Tags.SpringGround || CharHP.Of(other.Object) is { } fighter && fighter.Fighter != axeAbility.Owner)
            axeAbility.Touch(Object.Position);
    }
}
