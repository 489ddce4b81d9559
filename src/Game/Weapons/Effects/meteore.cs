namespace Brivo.Weapons;

/// <summary>Marks what falls from the sky.</summary>
public sealed class meteore : Component;
