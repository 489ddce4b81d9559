namespace Brivo.Weapons;

/// <summary>Holds the axe.</summary>
public sealed class AxeCont : WEAPON_CLASS;
