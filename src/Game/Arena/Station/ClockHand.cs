namespace Brivo.Arena;

/// <summary>Goes around once in so many seconds, with a little jump for each sixtieth. It counts physics steps, as trains do: so two devices read the same.</summary>
public sealed class ClockHand : Component
{
    private const float Tick = 6;

    /// <summary>Seconds for which the arena has been there.</summary>
    private double passed;

    public required float Seconds { get; init; }

    protected override void OnStep()
    {
        passed += World.Time.Step;
        Object.LocalRotation = -Tick * (float)Math.Floor(passed / Seconds * 60);
    }
}
