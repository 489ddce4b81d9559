namespace Brivo.Weapons;

/// <summary>Leaves a great explosion wherever its shot ends.</summary>
public sealed class LeavesExplosion : LeavesBehind;
