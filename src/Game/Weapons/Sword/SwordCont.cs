namespace Brivo.Weapons;

/// <summary>Holds the sword.</summary>
public sealed class SwordCont : WEAPON_CLASS;
