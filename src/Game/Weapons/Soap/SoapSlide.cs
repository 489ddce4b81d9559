using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Its owner slides off in a cloud of suds, right through everybody, and washes whom he passes.</summary>
public sealed class SoapSlide : Ability
{
    private const float DashSpeed = 25,
        VisibleShare = 0.35f;

    private static readonly Pose Slides = new()
    {
        Lean = -35,
        Arm = (115, 100),
        OtherArm = (-120, -140),
        Leg = (75, 85),
        OtherLeg = (55, 20),
    };

    private SceneObject suds = null!;

    protected override void Make() => suds = Make(Soap.Suds(), Owner.Chest, Owner.Chest.Object);

    protected override void Begin()
    {
        Play(Soap.Slide);
        Changes.Veil(Owner.Health, VisibleShare);
        Changes.Set(Trait.On, Weapon.Object.Need<Box>(), false);
        suds.Active = true;
    }

    protected override void Step()
    {
        Strike(Slides, 30);
        Dash(DashSpeed);
    }

    protected override void End() => suds.Active = false;
}
