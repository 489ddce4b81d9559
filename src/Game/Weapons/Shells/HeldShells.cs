namespace Brivo.Weapons;

/// <summary>Holds the coral, a shell in its fork.</summary>
public sealed class HeldShells : HeldThrower;
