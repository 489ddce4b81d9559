namespace Brivo.Arena;

/// <summary>Turns with another piece, as wheels in a clock do.</summary>
public sealed class MeshedWheel : Component
{
    private float start;

    public required SceneObject Driver { get; init; }

    /// <summary>Its own turns for one of the driver's; negative against it.</summary>
    public required float Ratio { get; init; }

    protected override void OnStart() => start = Object.Rotation - Ratio * Driver.Rotation;

    protected override void OnStep() => Object.TravelTurn(start + Ratio * Driver.Rotation);
}
