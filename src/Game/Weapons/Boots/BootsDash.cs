namespace Brivo.Weapons;

/// <summary>Shoots its owner feet first along the aim, and blows up under the boot that lands, however far he flies on by himself.</summary>
public sealed class BootsDash : Ability
{
    private const float DashSpeed = 22;

    /// <summary>So long the boots push, and only graze the ground from which they set out.</summary>
    private const int PushingSteps = 16;

    /// <summary>Whoever has met nothing by then steers himself again.</summary>
    private const int KickingSteps = 45;

    private const float LeastRise = 0.3f;

    /// <summary>Farther away he aims at nothing that a boot touches.</summary>
    private const float Sight = 15;

    /// <summary>By which two pieces of the same ground may differ in height.</summary>
    private const float Unevenness = 1;

    private SceneObject[] jets = [];
    private SceneObject landing = null!;
    private Pose kick = new();

    /// <summary>Nothing blows up under whoever has won.</summary>
    protected override bool EndsWithFight => true;

    private bool Stomps => Aim.Y < -0.5f;

    /// <summary>A boot touches something. Aimed at the ground it lands there, also where it has stood before, and so it does on a ceiling.</summary>
    public void Land(in Contact contact, bool isNew)
    {
        if (!Enabled)
            return;
        // A copy may be some steps behind, and its owner decides.
        var isAimedAt = contact.Normal.Y * Aim.Y < -0.5f && (!Decides || IsAhead(contact));
        var grazes = Decides && contact.OtherObject.Layer == Layer.Ground && Elapsed <= PushingSteps;
        if (!isAimedAt && (!isNew || grazes))
            return;
        Send(landing, contact.Point);
        Finish();
    }

    protected override void Make()
    {
        jets = [.. Weapon.GripJoints.Select(boot => Make(Boots.Jet(), Weapon.Body!, boot.Object))];
        landing = Make(Boots.Landing(), Weapon.Body!);
    }

    protected override void Begin()
    {
        Play(Boots.Ignite, 0.8f);
        Stream(true);
        var aim = Pose.Towards(Aim);
        kick = new()
        {
            Lean = -0.55f * aim,
            Leg = (aim, aim),
            OtherLeg = (aim - 35, aim - 60),
            Arm = (aim - 150, aim - 120),
            OtherArm = (aim + 130, aim + 100),
        };
    }

    protected override void Step()
    {
        if (Elapsed < KickingSteps)
            Strike(kick, swing: 30);
        else if (Elapsed == KickingSteps)
            PutBack();
        if (Elapsed <= PushingSteps)
            Fly((Stomps ? Aim : new Vector2(Aim.X, Math.Max(Aim.Y, LeastRise))) * DashSpeed);
        else if (Elapsed == PushingSteps + 1)
            Stream(false);
    }

    protected override void End() => Stream(false);

    /// <summary>He doesn't aim past its edge, at somebody below. It may go on in another piece.</summary>
    private bool IsAhead(in Contact ground) =>
        World.Physics.Ray(Owner.Chest.Position, Aim, Sight, Layer.Mask(Layer.Ground, Layer.Loose)) is { } aimedAt
        && (aimedAt.Collider == ground.Other || MathF.Abs(aimedAt.Point.Y - ground.Point.Y) < Unevenness);

    private void Stream(bool on)
    {
        foreach (var jet in jets)
            jet.Stream(on);
    }
}
