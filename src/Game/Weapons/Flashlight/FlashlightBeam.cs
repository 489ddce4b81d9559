namespace Brivo.Weapons;

/// <summary>Shines a beam that hurts and pushes, held in both hands; the stick goes on steering it.</summary>
public sealed class FlashlightBeam : Ability
{
    /// <summary>Degrees by which the beam follows the stick in a step: one leans on it like on a jet of water.</summary>
    private const float Follow = 2.5f;

    private SceneObject beam = null!;

    /// <summary>Where the beam points, in degrees.</summary>
    private float aim;

    protected override void Make()
    {
        beam = Make(Flashlight.Ray(), Weapon.Body!, Weapon.Object);
        beam.LocalPosition = new Vector2(0, Flashlight.LensAt);
    }

    protected override void Begin()
    {
        Play(Flashlight.Glare, 0.8f);
        FreeWrist();
        beam.Active = true;
        aim = Aim.Angle();
    }

    protected override void Step()
    {
        aim += Math.Clamp(MathF.IEEERemainder(Owner.Aim.Angle() - aim, 360), -Follow, Follow);
        foreach (var hand in Owner.Hands)
            HeldWeapon.PointArm(hand, Vector2.UnitX.Turned(aim));
        Weapon.Body!.TurnTo(aim - 90, HeldWeapon.Swing);
    }

    protected override void End() => beam.Active = false;
}
