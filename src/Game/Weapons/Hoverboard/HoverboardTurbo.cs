namespace Brivo.Weapons;

/// <summary>The first moments of a ride, in which the board is faster.</summary>
public sealed class HoverboardTurbo : Ability
{
    public const float SpeedFactor = 1.5f;
}
