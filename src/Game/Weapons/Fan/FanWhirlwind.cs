namespace Brivo.Weapons;

/// <summary>Stands like a crane and sends out a whirlwind, then fans it on.</summary>
public sealed class FanWhirlwind : FanDance
{
    private const int StepsPerBeat = 4;

    private const float ShotSpeed = 20,
        RecoilSpeed = 4;

    private static readonly Pose Crane = new()
    {
        Lean = -8,
        Arm = (150, 168),
        OtherArm = (-80, -62),
        Leg = (2, -2),
        OtherLeg = (82, -18),
    };
    private static readonly Pose Open = new()
    {
        Lean = 8,
        Arm = (118, 100),
        OtherArm = (-118, -100),
        Leg = (28, -6),
        OtherLeg = (-24, -40),
    };
    private static readonly Pose Closed = new()
    {
        Lean = 16,
        Arm = (52, 96),
        OtherArm = (20, 82),
        Leg = (40, -12),
        OtherLeg = (-34, -52),
    };

    private SceneObject[] whirlwinds = [];

    protected override Pose Gather => Crane;

    protected override void Make()
    {
        base.Make();
        whirlwinds = Weapon.Make(static () => Fan.Tornado(0.95f, 0.1f, 55, 75), 2);
    }

    protected override void Blow()
    {
        Play(Fan.Gust);
        if (whirlwinds.Free() is { } whirlwind)
            Shoot(whirlwind, Owner.Chest.Position + Aim * 2, Aim * ShotSpeed);
        Owner.Belly.Velocity -= Aim * RecoilSpeed;
    }

    protected override void Dance() => Strike((Elapsed - BlowStep) / StepsPerBeat % 2 == 0 ? Closed : Open, 60);
}
