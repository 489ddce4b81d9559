namespace Brivo.Weapons;

/// <summary>Slings the shell out of the fork.</summary>
public sealed class ShellThrow : Thrower;
