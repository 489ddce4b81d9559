namespace Brivo.Weapons;

/// <summary>Holds the fans. While they rest only the first is white: the second still tells which wind they sent.</summary>
public sealed class HeldFans : HeldWeapon
{
    protected override void ShowCooldown() => ReadySprite!.Tint = CooldownTint;
}
