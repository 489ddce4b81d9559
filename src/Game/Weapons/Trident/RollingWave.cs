namespace Brivo.Weapons;

/// <summary>Lets a wave curl, swirl and push to the side to which it rolls.</summary>
public sealed class RollingWave : Component
{
    private Body body = null!;

    /// <summary>What pushes.</summary>
    public required AreaEffector Wind { get; init; }

    public required Particles Swirl { get; init; }

    /// <summary>Its picture, made for the right.</summary>
    public required SceneObject Look { get; init; }

    protected override void OnCreate() => body = Object.Need<Body>();

    protected override void OnStep()
    {
        var right = body.Velocity.X > 0;
        (Wind.Angle, Swirl.Orbit) = (right ? 0 : 180, right ? -5 : 5);
        Look.LocalScale = new Vector2(right ? 1 : -1, 1 + 0.08f * MathF.Sin((float)World.Time.Now * 12));
    }
}
