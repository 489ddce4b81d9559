namespace Brivo.Arena;

/// <summary>Moves its object from waypoint to waypoint, over and over, starting on the first.</summary>
public sealed class PlatformPathFollow : Component
{
    private int currentIndex;

    /// <summary>Places in the world; at least one.</summary>
    public required Vector2[] waypoints { get; init; }

    /// <summary>Units a second.</summary>
    public float moveSpeed { get; init; } = 2;

    protected override void OnStart() => Object.Position = waypoints[0];

    protected override void OnStep()
    {
        if (Object.TravelTowards(waypoints[currentIndex], moveSpeed))
            currentIndex = (currentIndex + 1) % waypoints.Length;
    }
}
