namespace Brivo.Weapons;

/// <summary>Digs in behind its owner and flings three lumps of earth along the aim, each faster than the one before.</summary>
public sealed class shovelDash : ABILITY_CLASS
{
    /// <summary>Steps in which the shovel goes back, and after which the earth leaves it.</summary>
    private const int Back = 5, Fling = 10;

    /// <summary>Speed of the first lump, and what each further one has more, in units a second.</summary>
    private const float First = 19, More = 6;

    private SceneObject[] bullets = [];
    private Pose digs = new(), flings = new();

    /// <summary>How fast it takes its owner along, in units a second.</summary>
    public float avance { get; init; } = 13;

    protected override void Make() => bullets = weapon.Make(Shovel.Clod, 3);

    protected override void Begin()
    {
        Play(Shovel.Dig);
        PutInAction(weapon.Object);
        var aim = Pose.Towards(PowerHit);
        digs = new() { Lean = -8, Arm = (aim - 100, aim - 130), OtherArm = (aim - 90, aim - 125), Leg = (35, -5), OtherLeg = (-25, -50), Weapon = aim - 150 };
        flings = new() { Lean = 22, Arm = (aim - 8, aim + 8), OtherArm = (aim - 14, aim), Leg = (48, 0), OtherLeg = (-30, -55), Weapon = aim + 6 };
    }

    protected override void Step()
    {
        Strike(Elapsed <= Back ? digs : flings, 40);
        if (Elapsed is > Back and <= Fling)
            DriveOwner(avance);
        if (Elapsed == Fling)
            shotGround();
    }

    private void shotGround()
    {
        var blade = Owner.Chest.Position + PowerHit * Shovel.Tread;
        for (var i = 0; i < bullets.Length; i++)
            Shoot(bullets[i], blade, PowerHit * (First + More * i));
    }
}
