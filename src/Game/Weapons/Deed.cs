namespace Brivo.Weapons;

/// <summary>A decision of whoever holds a weapon. A copy of it that follows the same deeds shows the same.</summary>
/// <param name="Number">Of the ability, or of the thing, among all that the weapon has.</param>
/// <param name="Way">The aim, or how fast the thing leaves; at rest it only appears.</param>
/// <param name="Turn">Of what only appears, in degrees.</param>
/// <param name="Seed">Sows the weapon's luck.</param>
public readonly record struct Deed(DeedKind What, int Number, Vector2 At = default, Vector2 Way = default, float Turn = 0, uint Seed = 0);

public enum DeedKind
{
    /// <summary>An ability is fired.</summary>
    Fire,

    /// <summary>The shot that repeats itself is fired.</summary>
    Shoot,

    /// <summary>A run ends before its time.</summary>
    Finish,

    /// <summary>A shot, a blast or an effect comes into the scene.</summary>
    Send,
}
