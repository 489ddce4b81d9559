using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Throws the shield, which bounces off everything until it is called home.</summary>
public sealed class ShieldLaunch : ABILITY_CLASS
{
    /// <summary>Steps in which it flies free.</summary>
    private const int Free = 50;

    /// <summary>In units a second.</summary>
    public float speedLaunch { get; init; } = 32;

    protected override void Begin()
    {
        Play(Shield.Flies);
        Throw(PowerHit * speedLaunch, spin: -1100 * Side);
        PutInAction(weapon.Object);
        Changes.Set(Trait.Gravity, weapon.Rb!, 0);
        Changes.Scale(Trait.Damage, weapon.colWeap[0], 1.5f);
    }

    protected override void Step()
    {
        if (Elapsed >= Free)
            ComeHome(40);
    }
}
