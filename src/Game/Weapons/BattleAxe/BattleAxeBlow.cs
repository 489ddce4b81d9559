namespace Brivo.Weapons;

/// <summary>Heaves the axe over the head, and brings it down so hard that the air cracks.</summary>
public sealed class BattleAxeBlow : Ability
{
    private const float AdvanceSpeed = 9;

    private const int FallStep = 13,
        BlowStep = 22;

    private SceneObject blast = null!;
    private Pose up = new(),
        down = new();

    /// <summary>Where the blow lands, on the axe.</summary>
    public required Vector2 Head { get; init; }

    protected override void Make() => blast = Make(BattleAxe.Blow(), Weapon.Body!);

    protected override void Begin()
    {
        Play(BattleAxe.Heave);
        var aim = Pose.Towards(Aim);
        up = new()
        {
            Lean = -14,
            Arm = (aim + 90, aim + 110),
            OtherArm = (aim + 70, aim + 100),
            Leg = (45, 0),
            OtherLeg = (-25, -40),
            Weapon = aim + 135,
        };
        down = new()
        {
            Lean = 26,
            Arm = (aim - 15, aim - 8),
            OtherArm = (aim - 25, aim - 10),
            Leg = (50, 10),
            OtherLeg = (-40, -50),
            Weapon = aim - 8,
        };
    }

    protected override void Step()
    {
        if (Elapsed < FallStep)
            Strike(up, 22);
        else
            Strike(down, 32);
        if (Elapsed is >= FallStep and < BlowStep)
            Slide(AdvanceSpeed);
        if (Elapsed == BlowStep)
            Send(blast, Weapon.Object.ToWorld(Head));
    }
}
