namespace Brivo.Weapons;

/// <summary>Lets a wave curl, swirl and push to the side to which it rolls.</summary>
public sealed class waveCont : Component
{
    private Body rb = null!;

    /// <summary>What pushes.</summary>
    public required AreaEffector windEff { get; init; }

    public required Particles ps { get; init; }

    /// <summary>Its picture, made for the right.</summary>
    public required SceneObject Look { get; init; }

    protected override void OnCreate() => rb = Object.Need<Body>();

    protected override void OnStep()
    {
        var right = rb.Velocity.X > 0;
        (windEff.Angle, ps.Orbit) = (right ? 0 : 180, right ? -5 : 5);
        Look.LocalScale = new Vector2(right ? 1 : -1, 1 + 0.08f * MathF.Sin((float)World.Time.Now * 12));
    }
}
