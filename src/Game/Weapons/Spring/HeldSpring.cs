namespace Brivo.Weapons;

/// <summary>Holds the spring, whose bumper shows what comes next.</summary>
public sealed class HeldSpring : HeldWeapon;
