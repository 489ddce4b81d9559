namespace Brivo.Weapons;

/// <summary>Throws the seed of a portal.</summary>
public sealed class PortalGunShot : Thrower;
