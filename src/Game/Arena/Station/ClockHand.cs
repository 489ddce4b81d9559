namespace Brivo.Arena;

/// <summary>Goes around once in so many seconds, with a little jump for each sixtieth.</summary>
public sealed class ClockHand : Component
{
    private const float Tick = 6;

    public required float Seconds { get; init; }

    protected override void OnFrame() => Object.LocalRotation = -Tick * MathF.Floor((float)World.Time.Now / Seconds * 60);
}
