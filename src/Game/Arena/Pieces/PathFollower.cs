namespace Brivo.Arena;

/// <summary>Moves its object from waypoint to waypoint, over and over, starting on the first.</summary>
public sealed class PathFollower : Component
{
    private int next;

    /// <summary>Places in the world; at least one.</summary>
    public required Vector2[] Waypoints { get; init; }

    /// <summary>Units a second.</summary>
    public float Speed { get; init; } = 2;

    protected override void OnStart() => Object.Position = Waypoints[0];

    protected override void OnStep()
    {
        if (Object.TravelTowards(Waypoints[next], Speed))
            next = (next + 1) % Waypoints.Length;
    }
}
