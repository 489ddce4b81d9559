namespace Brivo.Weapons;

/// <summary>The first moments of a ride, in which the board is faster.</summary>
public sealed class obTurbo : ABILITY_CLASS
{
    /// <summary>The factor on its speed.</summary>
    public const float Boost = 1.5f;
}
