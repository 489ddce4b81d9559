namespace Brivo.Weapons;

/// <summary>Throws the card in front.</summary>
public sealed class CardThrow : Thrower;
