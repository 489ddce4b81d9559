using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Shines a beam that hurts and pushes, held in both hands; the stick goes on steering it.</summary>
public sealed class flashlightAb : ABILITY_CLASS
{
    /// <summary>Degrees by which the beam follows the stick in a step.</summary>
    private const float Swing = 7;

    private SceneObject eclair = null!;

    protected override void Make()
    {
        eclair = Make(Flashlight.Ray(), weapon.Rb!, weapon.Object);
        eclair.LocalPosition = new Vector2(0, Flashlight.Lens);
    }

    protected override void Begin()
    {
        Play(Flashlight.Glare, 0.8f);
        Changes.Set(Trait.Limits, (Hinge)weapon.hj!, null);
        eclair.Active = true;
    }

    protected override void Step()
    {
        foreach (var hand in Owner.Hands)
            WEAPON_CLASS.PointArm(hand, Owner.dirPower);
        weapon.Rb!.TurnTo(Owner.dirPower.Angle() - 90, Swing);
    }

    protected override void End() => eclair.Active = false;
}
