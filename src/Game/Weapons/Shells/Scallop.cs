namespace Brivo.Weapons;

/// <summary>Skips over the ground and bounces off walls, wherever that takes it.</summary>
public sealed class Scallop : FlyingShell;
