namespace Brivo.Arena;

/// <summary>Marks what portals carry and electricity spares.</summary>
public sealed class teleportable : Component;
