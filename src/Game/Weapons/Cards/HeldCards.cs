namespace Brivo.Weapons;

/// <summary>Holds the cards, the next one in front.</summary>
public sealed class HeldCards : HeldThrower;
