namespace Brivo.Weapons;

/// <summary>Stands like a crane and sends out a whirlwind, then fans it on.</summary>
public sealed class smallToarnade : fanDance
{
    /// <summary>Steps from one beat of the fans to the next.</summary>
    private const int Beat = 9;

    private static readonly Pose crane = new() { Lean = -8, Arm = (150, 168), OtherArm = (-80, -62), Leg = (2, -2), OtherLeg = (82, -18) };
    private static readonly Pose open = new() { Lean = 8, Arm = (118, 100), OtherArm = (-118, -100), Leg = (28, -6), OtherLeg = (-24, -40) };
    private static readonly Pose closed = new() { Lean = 16, Arm = (52, 96), OtherArm = (20, 82), Leg = (40, -12), OtherLeg = (-34, -52) };

    private SceneObject[] bullets = [];

    /// <summary>In units a second.</summary>
    public float SpeedBullet { get; init; } = 20;

    /// <summary>How fast it pushes back, in units a second.</summary>
    public float recoilForce { get; init; } = 4;

    protected override Pose Gather => crane;

    protected override void Make()
    {
        base.Make();
        bullets = weapon.Make(static () => Fan.Tornado(0.75f, 0.12f, 55, 75), 2);
    }

    protected override void Blow()
    {
        Play(Fan.Gust);
        if (bullets.Free() is { } bullet)
            Shoot(bullet, Owner.Chest.Position + PowerHit * 2, PowerHit * SpeedBullet);
        Owner.Belly.Velocity -= PowerHit * recoilForce;
    }

    protected override void Dance() => Strike((Elapsed - timeAttack) / Beat % 2 == 0 ? closed : open, 16);
}
