using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Tells the blows of a paw: what they meet is pushed along, and whoever strikes recoils.</summary>
public sealed class multiHitCol : Component
{
    /// <summary>How fast a fighter or a weapon is pushed along the blow, in units a second. Many blows follow, and nobody should fly over an edge by them.</summary>
    private const float Shove = 5;

    private clawMuliAttack clawAttack = null!;

    protected override void OnCreate() => clawAttack = Object.GetAbove<WEAPON_CLASS>()!.Object.Need<clawMuliAttack>();

    protected override void OnContactBegin(in Contact contact)
    {
        if (!clawAttack.Enabled)
            return;
        clawAttack.punchKnockBack();
        var way = clawAttack.Owner.dirPower * Shove;
        if (CharHP.Of(contact.OtherObject) is { } fighter)
            fighter.Chest.Velocity = fighter.Fighter.Belly.Velocity = way;
        else if (contact.OtherBody is { } body)
            body.Velocity = way;
    }
}
