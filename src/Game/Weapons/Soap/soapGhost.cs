using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Its owner slides off in a cloud of suds, right through everybody, and washes whom he passes.</summary>
public sealed class soapGhost : ABILITY_CLASS
{
    /// <summary>How much of him is left to see.</summary>
    private const float Ghostly = 0.35f;

    private static readonly Pose Slides = new() { Lean = -35, Arm = (115, 100), OtherArm = (-120, -140), Leg = (75, 85), OtherLeg = (55, 20) };

    private SceneObject sfx = null!;

    /// <summary>In units a second.</summary>
    public float speedDash { get; init; } = 25;

    protected override void Make() => sfx = Make(Soap.Suds(), Owner.Chest, Owner.Chest.Object);

    protected override void Begin()
    {
        Play(Soap.Slide);
        Changes.Veil(Owner.Health, Ghostly);
        Changes.Set(Trait.On, weapon.Object.Need<Box>(), false);
        sfx.Active = true;
    }

    protected override void Step()
    {
        Strike(Slides, 30);
        Dash(speedDash);
    }

    protected override void End() => sfx.Active = false;
}
