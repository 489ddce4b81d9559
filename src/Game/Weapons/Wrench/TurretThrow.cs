namespace Brivo.Weapons;

/// <summary>Throws a turret along the aim. One too many takes the place of the oldest.</summary>
public sealed class TurretThrow : ShotsInTurn;
