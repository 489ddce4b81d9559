using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Lets its owner float with crossed legs wherever the stick points, while the atom runs around him.</summary>
public sealed class createGraviton : ABILITY_CLASS
{
    /// <summary>Crossed legs, and arms that rest on the knees.</summary>
    private static readonly Pose Lotus = new() { Arm = (48, 78), OtherArm = (-48, -78), Leg = (82, -70), OtherLeg = (-82, 70) };

    /// <summary>By how much he takes over his way in each step.</summary>
    private const float Ease = 0.08f;

    /// <summary>How quickly the atom gets to its place, for each unit that it is away.</summary>
    private const float Haste = 12;

    private SceneObject champ = null!;
    private Vector2 rotating;
    private float speedRotDir;

    /// <summary>In units a second.</summary>
    public float speed { get; init; } = 7;

    /// <summary>The radius of the atom's way.</summary>
    public float dist { get; init; } = 3.4f;

    /// <summary>In degrees a step.</summary>
    public float SPEED_ROT { get; init; } = 8;

    protected override void Make() => champ = Make(Atom.Field(), weapon.Rb!);

    protected override void Begin()
    {
        Play(Atom.Float);
        Send(champ, Owner.Belly.Position);
        Throw(Vector2.Zero);
        Changes.Set(Trait.Gravity, weapon.Rb!, 0);
        Changes.Set(Trait.Mass, weapon.Rb!, 0.6f);
        Changes.Scale(Trait.Damage, weapon.colWeap[0], 1.2f);
        Changes.Set(Trait.Tint, (Visual)weapon.sp!, weapon.ReadyTint);
        Changes.Rest(Owner, Owner.Ability);
        Changes.Float(Owner);
        foreach (var part in Owner.Health.Parts)
            Changes.Set(Trait.Gravity, part, 0);
        (rotating, speedRotDir) = (-PowerHit, PowerHit.X > 0 ? -SPEED_ROT : SPEED_ROT);
    }

    protected override void Step()
    {
        Strike(Lotus);
        // At rest he still rises a little at first, off the ground.
        Owner.Health.Sweep(Owner.direction * speed + new Vector2(0, Elapsed < 20 ? 4 : 0), Ease);
        rotating = rotating.Turned(speedRotDir);
        weapon.Rb!.Velocity = Owner.Belly.Velocity + (Owner.Belly.Position + rotating * dist - weapon.Rb.Position) * Haste;
    }

    protected override void End()
    {
        champ.Active = false;
        SlowDown();
    }
}
