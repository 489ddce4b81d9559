namespace Brivo.Weapons;

/// <summary>Digs in behind its owner and flings three lumps of earth along the aim, each faster than the one before.</summary>
public sealed class ShovelFling : Ability
{
    private const float AdvanceSpeed = 13;

    private const int BackswingSteps = 5,
        FlingStep = 10;

    private const float FirstClodSpeed = 19,
        SpeedPerClod = 6;

    private SceneObject[] clods = [];
    private Pose digs = new(),
        flings = new();

    protected override void Make() => clods = Weapon.Make(Shovel.Clod, 3);

    protected override void Begin()
    {
        Play(Shovel.Dig);
        PutInAction(Weapon.Object);
        var aim = Pose.Towards(Aim);
        digs = new()
        {
            Lean = -8,
            Arm = (aim - 100, aim - 130),
            OtherArm = (aim - 90, aim - 125),
            Leg = (35, -5),
            OtherLeg = (-25, -50),
            Weapon = aim - 150,
        };
        flings = new()
        {
            Lean = 22,
            Arm = (aim - 8, aim + 8),
            OtherArm = (aim - 14, aim),
            Leg = (48, 0),
            OtherLeg = (-30, -55),
            Weapon = aim + 6,
        };
    }

    protected override void Step()
    {
        Strike(Elapsed <= BackswingSteps ? digs : flings, 40);
        if (Elapsed is > BackswingSteps and <= FlingStep)
            Slide(AdvanceSpeed);
        if (Elapsed == FlingStep)
            FlingEarth();
    }

    private void FlingEarth()
    {
        var blade = Owner.Chest.Position + Aim * Shovel.TreadAt;
        for (var i = 0; i < clods.Length; i++)
            Shoot(clods[i], blade, Aim * (FirstClodSpeed + SpeedPerClod * i));
    }
}
