using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Spins the lance around the front hand, with a ball of lightning at its tip. The feet go on running.</summary>
public sealed class LanceRotOrb : ABILITY_CLASS
{
    private SceneObject orb = null!;

    /// <summary>In degrees a second.</summary>
    public float Spin { get; init; } = 1300;

    protected override void Make() => orb = Make(Lance.Orb(), weapon.Rb!, weapon.Object);

    protected override void Begin()
    {
        Play(Lance.Storm, 0.8f);
        orb.Active = true;
        Changes.Set(Trait.On, weapon.Second!, false);
    }

    protected override void Step()
    {
        Owner.stunBras = 100;
        WEAPON_CLASS.PointArm(weapon.rbAttached, new(0.5f * Side, 0.85f));
        weapon.Rb!.AngularVelocity = -Spin * Side;
    }

    protected override void End() => orb.Active = false;
}
