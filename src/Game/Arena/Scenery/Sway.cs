namespace Brivo.Arena;

/// <summary>Swings what hangs or grows a little, as in a light wind.</summary>
public sealed class Sway : Component
{
    private float home;

    /// <summary>Degrees to each side.</summary>
    public float Degrees { get; init; } = 4;

    /// <summary>For there and back.</summary>
    public float Seconds { get; init; } = 4;

    protected override void OnStart() => home = Object.LocalRotation;

    protected override void OnFrame() =>
        Object.LocalRotation = home + Degrees * MathF.Sin((float)World.Time.Now * MathF.Tau / Seconds + Object.Position.X);
}
