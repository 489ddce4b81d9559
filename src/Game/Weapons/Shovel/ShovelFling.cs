namespace Brivo.Weapons;

/// <summary>Digs in behind its owner and flings three lumps of earth along the aim, each faster than the one before.</summary>
public sealed class ShovelFling : Ability
{
    /// <summary>How fast it takes its owner along, in units a second.</summary>
    private const float AdvanceSpeed = 13;

    /// <summary>Steps in which the shovel goes back, and after which the earth leaves it.</summary>
    private const int Back = 5,
        Fling = 10;

    /// <summary>Speed of the first lump, and what each further one has more, in units a second.</summary>
    private const float First = 19,
        More = 6;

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
        Strike(Elapsed <= Back ? digs : flings, 40);
        if (Elapsed is > Back and <= Fling)
            DriveOwner(AdvanceSpeed);
        if (Elapsed == Fling)
            FlingEarth();
    }

    private void FlingEarth()
    {
        var blade = Owner.Chest.Position + Aim * Shovel.Tread;
        for (var i = 0; i < clods.Length; i++)
            Shoot(clods[i], blade, Aim * (First + More * i));
    }
}
