namespace Brivo.Arena;

/// <summary>Moves its object along a ring of waypoints, forwards or backwards, starting from where it stands.</summary>
public sealed class RingFollower : Component
{
    public int NextWaypoint { get; set; }

    /// <summary>Places in the world; at least one.</summary>
    public required Vector2[] Waypoints { get; init; }

    /// <summary>Units a second.</summary>
    public float Speed { get; init; } = 2;

    public bool GoesForward { get; init; } = true;

    protected override void OnStep()
    {
        if (Object.TravelTowards(Waypoints[NextWaypoint], Speed))
            NextWaypoint = (NextWaypoint + (GoesForward ? 1 : Waypoints.Length - 1)) % Waypoints.Length;
    }
}
