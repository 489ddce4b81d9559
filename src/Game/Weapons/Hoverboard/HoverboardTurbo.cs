namespace Brivo.Weapons;

/// <summary>The first moments of a ride, in which the board is faster.</summary>
public sealed class HoverboardTurbo : Ability
{
    /// <summary>The factor on its speed.</summary>
    public const float Boost = 1.5f;
}
