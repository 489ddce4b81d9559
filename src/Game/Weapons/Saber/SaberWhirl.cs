namespace Brivo.Weapons;

/// <summary>Flings its owner along the aim, the blades whirling around him.</summary>
public sealed class SaberWhirl : Ability
{
    private const float DashSpeed = 13;

    private const float JoinedTurn = 40,
        PartedTurn = 28;

    private SceneObject gale = null!;

    protected override void Make() => gale = Make(Saber.Gale(), Weapon.Body!, Owner.Chest.Object);

    protected override void Begin()
    {
        Play(Saber.Whirl);
        gale.Active = true;
        FreeWrist();
        Dash(DashSpeed, rise: 0.25f);
    }

    protected override void Step()
    {
        var aim = Pose.Towards(Aim);
        var (joined, parted) = (aim - JoinedTurn * Elapsed, aim - PartedTurn * Elapsed);
        Strike(
            ((HeldSabers)Weapon).IsJoined
                ? new()
                {
                    Lean = 15,
                    Arm = (100, 100),
                    OtherArm = (-60, -40),
                    Leg = (40, -30),
                    OtherLeg = (-40, -70),
                    Weapon = joined,
                }
                : new()
                {
                    Lean = 15,
                    Arm = (parted, parted),
                    OtherArm = (parted + 180, parted + 180),
                    Leg = (40, -30),
                    OtherLeg = (-40, -70),
                },
            45
        );
    }

    protected override void End() => gale.Active = false;
}
