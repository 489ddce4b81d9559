using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Lets its owner float with crossed legs wherever the stick points, while the atom runs around him.</summary>
public sealed class AtomLevitation : Ability
{
    private const float DegreesPerStep = 8;

    /// <summary>Crossed legs, and arms that rest on the knees.</summary>
    private static readonly Pose Lotus = new()
    {
        Arm = (48, 78),
        OtherArm = (-48, -78),
        Leg = (82, -70),
        OtherLeg = (-82, 70),
    };

    /// <summary>Of what is missing to his speed, in a step.</summary>
    private const float SpeedShare = 0.08f;

    /// <summary>How quickly the atom gets to its place, for each unit that it is away.</summary>
    private const float Haste = 12;

    private const float Speed = 7,
        OrbitRadius = 3.4f;

    private SceneObject shrinkingField = null!;
    private Vector2 towardsAtom;
    private float turn;

    protected override bool EndsWithFight => true;

    protected override void Make() => shrinkingField = Make(Atom.Field(), Weapon.Body!);

    protected override void Begin()
    {
        Play(Atom.Float);
        Send(shrinkingField, Owner.Belly.Position);
        Release(Vector2.Zero);
        Changes.Set(Trait.Gravity, Weapon.Body!, 0);
        Changes.Set(Trait.Mass, Weapon.Body!, 0.6f);
        Changes.Scale(Trait.Damage, Weapon.HurtingPieces[0], 1.15f);
        Changes.Set(Trait.Tint, Weapon.ReadySprite!, Weapon.ReadyTint);
        Changes.Rest(Owner, Owner.JumpAndShield);
        Changes.Float(Owner);
        foreach (var part in Owner.Health.Parts)
            Changes.Set(Trait.Gravity, part, 0);
        (towardsAtom, turn) = (-Aim, Aim.X > 0 ? -DegreesPerStep : DegreesPerStep);
    }

    protected override void Step()
    {
        Strike(Lotus);
        // At rest he still rises a little at first, off the ground.
        Float(Owner.Direction * Speed + new Vector2(0, Elapsed < 20 ? 4 : 0), SpeedShare);
        towardsAtom = towardsAtom.Turned(turn);
        Weapon.Body!.Velocity = Owner.Belly.Velocity + (Owner.Belly.Position + towardsAtom * OrbitRadius - Weapon.Body.Position) * Haste;
    }

    protected override void End() => shrinkingField.Active = false;
}
