using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>The ball. It rolls to the flippers, and hurts whom it hits in flight.</summary>
public sealed class SteelBall : Component
{
    private const float Slope = 2.2f,
        Dangerous = 9;

    /// <summary>Higher up the table has no slope: it would keep the ball dancing on the top bumper.</summary>
    private const float Level = 12;

    private const float DrainHeight = -2.7f,
        SecondsToServe = 1.2f;

    private Body body = null!;
    private Vector2 start;

    public required AreaDamage Danger { get; init; }

    public static SceneObject Build(Vector2 start)
    {
        var danger = new AreaDamage { Damage = 0.15f, IsHeard = true };
        return new("Steel ball", Layer.Loose, start, tag: Tags.Ground)
        {
            new Body { Mass = 4, Continuous = true },
            new Circle(1.1f) { Bounce = 0.55f, Friction = 0.2f },
            new Sprite("steel-ball") { Order = 3 },
            new Trail
            {
                Life = 0.25f,
                StartWidth = 1.7f,
                Colours = new((0, new(255, 240, 255, 150)), (1, new(255, 120, 210, 0))),
                Order = -2,
            },
            danger,
            new SteelBall { Danger = danger },
        };
    }

    protected override void OnCreate() => (body, start) = (Object.Need<Body>(), Object.Position);

    protected override void OnStep()
    {
        if (Object.Position.Y < Level)
            body.Push(new(-MathF.Sign(Object.Position.X) * Slope * body.Mass, 0));
        Danger.Enabled = body.Velocity.LengthSquared() > Dangerous * Dangerous;
        if (Object.Position.Y < DrainHeight && !IsPending(Serve))
            Later(Serve, SecondsToServe);
    }

    private void Serve()
    {
        (body.Position, body.Velocity) = (start, new(OwnRandom.Range(-6f, 6f), 0));
        Object.Need<Trail>().Clear();
    }
}
