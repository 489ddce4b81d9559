namespace Brivo.Weapons;

/// <summary>Holds the magnet, whose colour tells what it does next.</summary>
public sealed class HeldMagnet : HeldWeapon;
