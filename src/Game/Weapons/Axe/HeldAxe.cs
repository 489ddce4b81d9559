namespace Brivo.Weapons;

/// <summary>Holds the axe.</summary>
public sealed class HeldAxe : HeldWeapon;
