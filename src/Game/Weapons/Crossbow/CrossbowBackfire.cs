namespace Brivo.Weapons;

/// <summary>Blows up behind the shooter, takes him along the aim, and rattles off bolts on the way.</summary>
public sealed class CrossbowBackfire : Ability
{
    private const float FlingSpeed = 15;

    private const float BlastBehind = 2.8f;

    private SceneObject explosion = null!;
    private Pose flung = new();

    protected override void Make() => explosion = Make(Crossbow.Blow(), Weapon.Body!);

    protected override void Begin()
    {
        Send(explosion, Owner.Chest.Position - Aim * BlastBehind);
        var aim = Pose.Towards(Aim);
        flung = new()
        {
            Lean = 22,
            Arm = (aim - 14, aim),
            OtherArm = (aim + 10, aim),
            Leg = (-30, -55),
            OtherLeg = (-55, -95),
            Weapon = aim,
        };
        Fly(new Vector2(Aim.X, Math.Max(Aim.Y, 0.35f)) * FlingSpeed);
    }

    protected override void Step()
    {
        Strike(flung, 25);
        // The first leaves at once: a moment later he is past whoever stood before him.
        ((HeldCrossbow)Weapon).Rattle(Elapsed - 1);
    }
}
