namespace Brivo.Weapons;

/// <summary>Holds the shield, whose eye shows what comes next.</summary>
public sealed class HeldShield : HeldWeapon;
