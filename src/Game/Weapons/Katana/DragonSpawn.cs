namespace Brivo.Weapons;

/// <summary>Marks where the dragon leaves the blade.</summary>
public sealed class DragonSpawn : Component;
