namespace Brivo.Weapons;

/// <summary>A bar on a weapon: it empties while the ability runs, fills while it rests, and lights up when it is ready.</summary>
/// <remarks>It stretches its object upwards, so the drawing stands on the object's place.</remarks>
public sealed class ChargeBar : Component
{
    private HeldWeapon weapon = null!;
    private Sprite bar = null!;

    protected override void OnCreate()
    {
        weapon = Object.GetAbove<HeldWeapon>()!;
        bar = Object.Need<Sprite>();
    }

    protected override void OnFrame()
    {
        Object.LocalScale = new Vector2(1, weapon.Charge);
        bar.Tint = weapon.Charge == 1 ? weapon.ReadyTint : weapon.CooldownTint;
    }
}
