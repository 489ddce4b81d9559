using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Flings the yo-yo out along the aim; the string brings it back.</summary>
public sealed class YoyoFling : Ability
{
    private const float FlingSpeed = 27;

    public const int OutwardSteps = 30;

    protected override void Begin()
    {
        Play(Yoyo.Fling, 0.5f);
        ((HeldYoyo)Weapon).FreeLength = 7;
        Changes.Set(Trait.Gravity, Weapon.Body!, 0);
        Weapon.Body!.Velocity = Aim * FlingSpeed;
    }

    protected override void Step() => HeldWeapon.PointArm(Weapon.HoldingLimb, Aim);

    protected override void End() => ((HeldYoyo)Weapon).FreeLength = 0;
}
