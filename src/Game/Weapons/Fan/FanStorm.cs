namespace Brivo.Weapons;

/// <summary>Winds up low, lets a storm go and leaps after it. The storm leaves a road of wind.</summary>
public sealed class FanStorm : FanDance
{
    private const float StormSpeed = 20,
        LeapSpeed = 12;

    /// <summary>Whoever falls faster is first thrown up.</summary>
    private const float FallSpeed = 10;

    private const float UpdraftSpeed = 30,
        StormDepth = 4;

    private static readonly Pose Wound = new()
    {
        Lean = 28,
        Arm = (-48, -88),
        OtherArm = (-70, -104),
        Leg = (62, -22),
        OtherLeg = (-28, -66),
    };

    private SceneObject storm = null!;
    private Pose leap = new();

    protected override Pose Gather => Wound;

    protected override void Make()
    {
        base.Make();
        storm = Make(Fan.Tornado(1.25f, 0.1f, 70, 90, new WindRoad()), Weapon.Body!);
    }

    protected override void Begin()
    {
        base.Begin();
        if (Owner.Belly.Velocity.Y > -FallSpeed)
            return;
        Fly(new(0.7f * Owner.Belly.Velocity.X, UpdraftSpeed));
        Send(storm, Owner.Chest.Position - new Vector2(0, StormDepth));
    }

    protected override void Blow()
    {
        Play(Fan.Storm);
        Shoot(storm, Owner.Chest.Position + Aim * 2.5f, Aim * StormSpeed);
        var aim = Pose.Towards(Aim);
        leap = new()
        {
            Lean = 24,
            Arm = (aim + 22, aim + 10),
            OtherArm = (aim - 30, aim - 12),
            Leg = (-24, -52),
            OtherLeg = (-58, -88),
        };
        Dash(LeapSpeed, rise: 0.5f);
    }

    protected override void Dance() => Strike(leap, 25);
}
