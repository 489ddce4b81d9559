using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Flings the yo-yo out along the aim; the string brings it back.</summary>
public sealed class yoyoBaseAttack : ABILITY_CLASS
{
    /// <summary>Steps until it turns back.</summary>
    public const int Flight = 13;

    /// <summary>In units a second.</summary>
    public float speedLaunch { get; init; } = 27;

    protected override void Begin()
    {
        Play(Yoyo.Fling, 0.5f);
        ((YoyoCont)weapon).Free = 7;
        Changes.Set(Trait.Gravity, weapon.Rb!, 0);
        weapon.Rb!.Velocity = PowerHit * speedLaunch;
    }

    protected override void Step() => WEAPON_CLASS.PointArm(weapon.rbAttached, PowerHit);

    protected override void End() => ((YoyoCont)weapon).Free = 0;
}
