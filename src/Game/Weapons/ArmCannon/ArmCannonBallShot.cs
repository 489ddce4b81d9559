namespace Brivo.Weapons;

/// <summary>Fires the only ball that there is; one that still bounces is called back.</summary>
public sealed class ArmCannonBallShot : ShotsInTurn;
