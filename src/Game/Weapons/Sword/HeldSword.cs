namespace Brivo.Weapons;

/// <summary>Holds the sword.</summary>
public sealed class HeldSword : HeldWeapon;
