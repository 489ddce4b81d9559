namespace Brivo.Arena;

/// <summary>A loose piece that has sunk, or flown off, for good: it is switched off, as it would go on for ever.</summary>
internal sealed class VanishesWhenLost : Component
{
    /// <summary>Deeper than any picture of the sea reaches.</summary>
    private const float Bottom = LevelSea.Surface - 100;

    protected override void OnStep()
    {
        if (Object.Position is var place && (place.Y < Bottom || place.Length() > 2 * TileData.Farthest))
            Object.Active = false;
    }
}
