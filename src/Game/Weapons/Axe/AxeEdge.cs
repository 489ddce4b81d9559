using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>The edge of the axe: tells the ability what it meets.</summary>
public sealed class AxeEdge : Component
{
    private AxeLeap leap = null!;

    protected override void OnCreate() => leap = Object.GetAbove<AxeLeap>()!;

    protected override void OnTriggerStay(Collider other)
    {
        if (other.Object.Tag is Tags.Ground or Tags.SpringGround || Health.Of(other.Object) is { } fighter && fighter.Fighter != leap.Owner)
            leap.Touch(Object.Position);
    }
}
