namespace Brivo.Weapons;

/// <summary>Shoots its owner feet first along the aim, and blows up under the boot that lands.</summary>
public sealed class BootsDash : ABILITY_CLASS
{
    /// <summary>Steps in which the boots leave the ground, and in which they push.</summary>
    private const int Start = 4, Push = 20;

    private SceneObject[] jets = [];
    private SceneObject landing = null!;
    private Pose kick = new();

    /// <summary>In units a second.</summary>
    public float speedDash { get; init; } = 24;

    /// <summary>A boot has touched something.</summary>
    public void Land(Vector2 at)
    {
        if (!Enabled || Elapsed < Start)
            return;
        Send(landing, at);
        Finish();
    }

    protected override void Make()
    {
        jets = [.. new[] { weapon.hj!, weapon.Second! }.Select(boot => Make(Boots.Jet(), weapon.Rb!, boot.Object))];
        landing = Make(Boots.Landing(), weapon.Rb!);
    }

    protected override void Begin()
    {
        Play(Boots.Ignite, 0.8f);
        Stream(true);
        var aim = Pose.Towards(PowerHit);
        kick = new() { Lean = -0.55f * aim, Leg = (aim, aim), OtherLeg = (aim - 35, aim - 60), Arm = (aim - 150, aim - 120), OtherArm = (aim + 130, aim + 100) };
    }

    protected override void Step()
    {
        Strike(kick);
        if (Elapsed <= Push)
            Fly(speedDash);
        else
            Stream(false);
    }

    protected override void End() => Stream(false);

    private void Stream(bool on)
    {
        foreach (var jet in jets)
            jet.Stream(on);
    }
}
