using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Shines a beam that hurts and pushes, held in both hands; the stick goes on steering it.</summary>
public sealed class flashlightAb : ABILITY_CLASS
{
    /// <summary>Degrees by which the beam follows the stick in a step: one leans on it like on a jet of water.</summary>
    private const float Follow = 2.5f;

    private SceneObject eclair = null!;

    /// <summary>Where the beam points, in degrees.</summary>
    private float aim;

    protected override void Make()
    {
        eclair = Make(Flashlight.Ray(), weapon.Rb!, weapon.Object);
        eclair.LocalPosition = new Vector2(0, Flashlight.Lens);
    }

    protected override void Begin()
    {
        Play(Flashlight.Glare, 0.8f);
        FreeWrist();
        eclair.Active = true;
        aim = PowerHit.Angle();
    }

    protected override void Step()
    {
        aim += Math.Clamp(MathF.IEEERemainder(Owner.dirPower.Angle() - aim, 360), -Follow, Follow);
        foreach (var hand in Owner.Hands)
            WEAPON_CLASS.PointArm(hand, Vector2.UnitX.Turned(aim));
        weapon.Rb!.TurnTo(aim - 90, WEAPON_CLASS.Swing);
    }

    protected override void End() => eclair.Active = false;
}
