namespace Brivo.Weapons;

/// <summary>Marks what portals carry and electricity spares.</summary>
public sealed class Teleportable : Component;
