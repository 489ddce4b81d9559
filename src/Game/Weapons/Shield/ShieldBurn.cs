using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Sets the rim of the shield on fire.</summary>
public sealed class ShieldBurn : Ability
{
    private SceneObject rim = null!;

    protected override void Make() => rim = Make(Shield.Rim(), Weapon.Body!, Weapon.Object);

    protected override void Begin()
    {
        Play(Shield.Burns);
        // The fire hurts with each of its blows.
        Changes.Scale(Trait.Damage, Weapon.HurtingPieces[0], 0.6f);
        rim.Active = true;
    }

    protected override void End() => rim.Active = false;
}
