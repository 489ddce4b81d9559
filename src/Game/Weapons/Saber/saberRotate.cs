using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Flings its owner along the aim, the blades whirling around him.</summary>
public sealed class saberRotate : ABILITY_CLASS
{
    /// <summary>Degrees by which a joined saber turns in a step, and by which the arms with one each do.</summary>
    private const float Fast = 40, Faster = 28;

    private SceneObject Champ = null!;

    /// <summary>In units a second.</summary>
    public float speedDash { get; init; } = 13;

    protected override void Make() => Champ = Make(Saber.Gale(), weapon.Rb!, Owner.Chest.Object);

    protected override void Begin()
    {
        Play(Saber.Whirl);
        Champ.Active = true;
        FreeWrist();
        Dash(speedDash, rise: 0.25f);
    }

    protected override void Step()
    {
        var aim = Pose.Towards(PowerHit);
        var (joined, parted) = (aim - Fast * Elapsed, aim - Faster * Elapsed);
        Strike(((SaberCont)weapon).stance
            ? new() { Lean = 15, Arm = (100, 100), OtherArm = (-60, -40), Leg = (40, -30), OtherLeg = (-40, -70), Weapon = joined }
            : new() { Lean = 15, Arm = (parted, parted), OtherArm = (parted + 180, parted + 180), Leg = (40, -30), OtherLeg = (-40, -70) }, 45);
    }

    protected override void End() => Champ.Active = false;
}
