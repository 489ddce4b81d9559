namespace Brivo.Weapons;

/// <summary>Blows up behind the shooter, takes him along the aim, and rattles off bolts on the way.</summary>
public sealed class crossBowAb : ABILITY_CLASS
{
    /// <summary>Steps from one bolt to the next.</summary>
    private const int Pace = 13;

    private SceneObject explosion = null!;
    private Pose flung = new();

    /// <summary>How far behind him it blows up.</summary>
    public float Behind { get; init; } = 2.8f;

    /// <summary>How fast he is flung, in units a second.</summary>
    public float knockback { get; init; } = 15;

    /// <summary>How fast a bolt that is shot down throws him up, in units a second.</summary>
    public float dash { get; init; } = 7;

    protected override void Make() => explosion = Make(Crossbow.Blow(), weapon.Rb!);

    protected override void Begin()
    {
        Send(explosion, Owner.Chest.Position - PowerHit * Behind);
        var aim = Pose.Towards(PowerHit);
        flung = new() { Lean = 22, Arm = (aim - 14, aim), OtherArm = (aim + 10, aim), Leg = (-30, -55), OtherLeg = (-55, -95), Weapon = aim };
        Fly(new Vector2(PowerHit.X, Math.Max(PowerHit.Y, 0.35f)) * knockback);
    }

    protected override void Step()
    {
        Strike(flung, 25);
        if (Elapsed % Pace != 0)
            return;
        ((CrossBowCont)weapon).Loose();
        Owner.Belly.Velocity += new Vector2(0, Math.Max(0, -PowerHit.Y) * dash);
    }
}
