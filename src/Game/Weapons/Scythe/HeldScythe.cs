namespace Brivo.Weapons;

/// <summary>Holds the scythe, which only follows the hand and turns its blade to the side of the stick.</summary>
public sealed class HeldScythe : HeldWeapon;
