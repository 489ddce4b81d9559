namespace Brivo.Arena;

/// <summary>Turns what is only looked at.</summary>
public sealed class TurningScenery : Component
{
    /// <summary>Degrees a second.</summary>
    public required float Speed { get; init; }

    protected override void OnFrame() => Object.LocalRotation += Speed * World.Time.Delta;
}
