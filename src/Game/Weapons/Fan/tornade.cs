namespace Brivo.Weapons;

/// <summary>Winds up low, lets a storm go and leaps after it. The storm leaves a road of wind.</summary>
public sealed class tornade : fanDance
{
    /// <summary>Steps after which he is on his own feet again.</summary>
    private const int timeEndPos = 50;

    private static readonly Pose wound = new() { Lean = 28, Arm = (-48, -88), OtherArm = (-70, -104), Leg = (62, -22), OtherLeg = (-28, -66) };

    private SceneObject Grab = null!;
    private Pose leap = new();

    /// <summary>Of the storm, and of the leap after it, in units a second.</summary>
    public float speedAirStart { get; init; } = 20;

    public float knockback { get; init; } = 12;

    protected override Pose Gather => wound;

    protected override void Make()
    {
        base.Make();
        Grab = Make(Fan.Tornado(1.25f, 0.12f, 70, 90, new WindRoad()), weapon.Rb!);
    }

    protected override void Blow()
    {
        Play(Fan.Storm);
        Shoot(Grab, Owner.Chest.Position + PowerHit * 2.5f, PowerHit * speedAirStart);
        var aim = Pose.Towards(PowerHit);
        leap = new() { Lean = 24, Arm = (aim + 22, aim + 10), OtherArm = (aim - 30, aim - 12), Leg = (-24, -52), OtherLeg = (-58, -88) };
        Dash(knockback, rise: 0.3f);
    }

    protected override void Dance()
    {
        Strike(leap, 25);
        if (Elapsed == timeEndPos)
            Finish();
    }
}
