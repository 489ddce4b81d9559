namespace Brivo.Weapons;

/// <summary>Holds the lollipop, whose candy has its owner's colour while it is sticky.</summary>
public sealed class HeldLollipop : HeldWeapon;
