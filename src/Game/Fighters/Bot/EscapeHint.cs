namespace Brivo.Fighters;

/// <summary>Tells bots how to get out of a trigger area on the lava layer; without it they leave one to the side.</summary>
public sealed class EscapeHint : Component
{
    /// <summary>Where to push the stick.</summary>
    public required Vector2 WayOut { get; init; }
}
