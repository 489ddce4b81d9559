namespace Brivo.Duel;

/// <summary>Marks a trigger area on the lava layer in which something is about to strike. Bots leave it.</summary>
public sealed class Peril : Component
{
    /// <summary>Where to push the stick to get out; zero: to the side, away from its middle.</summary>
    public Vector2 WayOut { get; init; }
}
