using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Throws the shield, which bounces off everything until it is called home.</summary>
public sealed class ShieldThrow : Ability
{
    private const int OutwardSteps = 50;

    private const float ThrowSpeed = 32;

    protected override void Begin()
    {
        Play(Shield.Flies);
        Throw(ThrowSpeed, spin: -1100 * Side);
        PutInAction(Weapon.Object);
        Changes.Set(Trait.Gravity, Weapon.Body!, 0);
        Changes.Scale(Trait.Damage, Weapon.HurtingPieces[0], 1.5f);
    }

    protected override void Step()
    {
        if (Elapsed >= OutwardSteps)
            ComeHome(40, strikes: true);
    }
}
