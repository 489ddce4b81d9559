using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Spins the lance around the front hand, with a ball of lightning at its tip. The feet go on running.</summary>
public sealed class LanceWhirl : Ability
{
    private const float SpinSpeed = 1300;

    private SceneObject orb = null!;

    protected override void Make() => orb = Make(Lance.Orb(), Weapon.Body!, Weapon.Object);

    protected override void Begin()
    {
        Play(Lance.Storm, 0.8f);
        orb.Active = true;
        Changes.Set(Trait.On, Weapon.SecondGripJoint!, false);
    }

    protected override void Step()
    {
        Owner.NumbHand(100);
        HeldWeapon.PointArm(Weapon.HoldingLimb, new(0.5f * Side, 0.85f));
        Weapon.Body!.AngularVelocity = -SpinSpeed * Side;
    }

    protected override void End() => orb.Active = false;
}
