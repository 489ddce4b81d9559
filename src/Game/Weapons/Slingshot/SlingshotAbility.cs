namespace Brivo.Weapons;

/// <summary>Draws the band for a moment, in which its owner comes to a stand, or hangs in the air, and lets go of it.</summary>
public abstract class SlingshotAbility : Ability
{
    private const int ShotStep = 12;

    /// <summary>In each step of the draw.</summary>
    private const float SpeedKept = 0.7f;

    private Pose drawn = new(),
        loose = new();

    /// <summary>The band is drawn, and the hand holds its middle.</summary>
    public bool Draws => Enabled && Elapsed < ShotStep;

    /// <summary>The hand has let go of the band, and doesn't have it back yet.</summary>
    public bool HasShot => Enabled && Elapsed >= ShotStep;

    protected HeldSlingshot HeldSlingshot => (HeldSlingshot)Weapon;

    protected override void Begin()
    {
        Play(Slingshot.Draw, 0.6f);
        var aim = Pose.Towards(Aim);
        drawn = new()
        {
            Lean = -6,
            Arm = (aim, aim),
            OtherArm = (aim - 150, aim + 35),
            Leg = (28, 0),
            OtherLeg = (-22, -34),
            Weapon = aim + 90,
        };
        loose = drawn with { Lean = 10, OtherArm = (aim - 100, aim - 60) };
    }

    protected override void Step()
    {
        Strike(Draws ? drawn : loose, 30);
        if (Draws)
            Owner.Brake(SpeedKept, Owner.Health.Parts);
        if (Elapsed != ShotStep)
            return;
        Play(Slingshot.Snap);
        ShootOff(Owner.Aim);
    }

    /// <summary>Shoots along the aim, which may have changed since the band was drawn.</summary>
    protected abstract void ShootOff(Vector2 aim);
}
