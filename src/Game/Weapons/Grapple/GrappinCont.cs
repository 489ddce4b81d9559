using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Holds the grapple. Let go once it shoots; hanging on its rope its owner lets go of that, and it can shoot again.</summary>
public sealed class GrappinCont : WEAPON_CLASS
{
    /// <summary>Steps until he can let go of the rope, and until it can shoot again.</summary>
    private const int Moment = 8;

    private GrappinShot LaunchGrappin => (GrappinShot)Abilities[0];

    /// <summary>Bots don't hang about.</summary>
    public override Trick Trick => LaunchGrappin.Hangs ? Trick.Always : base.Trick;

    /// <summary>Whatever the cooldown says, it can be fired in a moment.</summary>
    public void Refresh() => TimeAbilityActive = Moment;

    protected override void activePower(int ability)
    {
        if (LaunchGrappin.Hangs)
            LaunchGrappin.Loosen();
        else
            base.activePower(ability);
    }
}
