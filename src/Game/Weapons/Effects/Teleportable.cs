namespace Brivo.Weapons;

/// <summary>Marks what portals take by itself, and not with its owner.</summary>
public sealed class Teleportable : Component;
