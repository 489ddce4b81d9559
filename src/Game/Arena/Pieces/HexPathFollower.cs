namespace Brivo.Arena;

/// <summary>Moves its object along a ring of waypoints, forwards or backwards, starting from where it stands.</summary>
public sealed class HexPathFollower : Component
{
    /// <summary>The waypoint that it is heading for.</summary>
    public int currentIndex { get; set; }

    /// <summary>Places in the world; at least one.</summary>
    public required Vector2[] waypoints { get; init; }

    /// <summary>Units a second.</summary>
    public float moveSpeed { get; init; } = 2;

    public bool movingForward { get; init; } = true;

    protected override void OnStep()
    {
        if (Object.TravelTowards(waypoints[currentIndex], moveSpeed))
            currentIndex = (currentIndex + (movingForward ? 1 : waypoints.Length - 1)) % waypoints.Length;
    }
}
