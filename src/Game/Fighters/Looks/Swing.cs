namespace Brivo.Fighters;

/// <summary>Lets a piece of a look trail behind its wearer and spring back: scarves, tails, capes.</summary>
internal sealed class Swing : Component
{
    private const float MostDegrees = 55,
        DegreesPerSpeed = 5;

    /// <summary>By how much what hangs gives way where it would stand up, over somebody who lies on his face.</summary>
    private const float FallDegrees = 60;

    private const float Stiffness = 0.06f,
        Damping = 0.86f;

    /// <summary>Of the breeze that moves it while its wearer stands still.</summary>
    private const float BreezeDegrees = 7,
        SecondsPerWave = 2.6f;

    private FrozenPose ice = null!;

    private float turn,
        speed,
        phase;

    public required Body Wearer { get; init; }

    /// <summary>Where its middle is, seen from its hinge, while it hangs still.</summary>
    public required Vector2 Rest { get; init; }

    protected override void OnStart() => (ice, phase) = (Object.GetAbove<FrozenPose>()!, World.EffectRandom.Range(0, MathF.Tau));

    protected override void OnStep()
    {
        if (ice.Enabled)
            return;
        var way = (Wearer.Object.ToWorld(Rest * Object.LocalScale) - Wearer.Position).Unit();
        var wind = -Wearer.Velocity;
        var wanted = Math.Clamp(DegreesPerSpeed * (way.X * wind.Y - way.Y * wind.X), -MostDegrees, MostDegrees);
        if (Rest.Y < 0 && way.Y > 0)
            wanted -= FallDegrees * way.Y * MathF.Sign(way.X);
        wanted += BreezeDegrees * MathF.Sin(phase + (float)World.Time.Now * MathF.Tau / SecondsPerWave);
        speed = Damping * (speed + Stiffness * (wanted - turn));
        Object.LocalRotation = turn += speed;
    }
}
