using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Turns its owner into a ball of fire, which flies wherever he points.</summary>
public sealed class FireDash : Ability
{
    private const float DashSpeed = 19;

    private SceneObject fire = null!;

    protected override void Make() => fire = Make(Shuriken.Fire(), Owner.Chest, Owner.Chest.Object);

    protected override void Begin()
    {
        Play(Shuriken.Blaze);
        Changes.Veil(Owner.Health, 0);
        foreach (var look in Weapon.Object.GetAllBelow<Visual>())
            Changes.Scale(Trait.Alpha, look, 0);
        fire.Active = true;
    }

    protected override void Step()
    {
        HeldWeapon.PointArm(Weapon.HoldingLimb, Owner.Aim);
        Dash(DashSpeed, Owner.Aim);
    }

    protected override void End() => fire.Active = false;
}
