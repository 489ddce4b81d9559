using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Holds the grapple. Let go once it shoots; hanging on its rope its owner lets go of that, and it can shoot again.</summary>
public sealed class HeldGrapple : HeldWeapon
{
    private const int StepsToNextShot = 8;

    private GrappleShot GrappleShot => (GrappleShot)Abilities[0];

    /// <summary>Bots don't hang about.</summary>
    public override FiringHint FiringHint => GrappleShot.Hangs ? FiringHint.Always : base.FiringHint;

    /// <summary>Whatever the cooldown says, it can be fired in a moment.</summary>
    public void Refresh() => CooldownStepsLeft = StepsToNextShot;

    protected override void FireAbility(int ability)
    {
        if (GrappleShot.Hangs)
            GrappleShot.Loosen();
        else
            base.FireAbility(ability);
    }
}
