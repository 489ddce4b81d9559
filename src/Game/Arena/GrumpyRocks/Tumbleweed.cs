namespace Brivo.Arena;

/// <summary>A ball of dry twigs that the wind rolls over the mesa, again and again. Everybody may kick it.</summary>
public sealed class Tumbleweed : Component
{
    private const float Wind = 1.2f,
        WindSpeed = 6;
    private const float Lost = -15;

    private static readonly Vector2 Source = new(21, 15);

    private Body body = null!;

    public static SceneObject Build() =>
        new("Tumbleweed", Layer.Loose, Source)
        {
            new Body { Mass = 0.25f },
            new Circle(0.55f) { Bounce = 0.6f },
            new Sprite("tumbleweed") { Order = -70 },
            new Tumbleweed(),
        };

    protected override void OnCreate() => body = Object.Need<Body>();

    protected override void OnStep()
    {
        if (body.Velocity.X > -WindSpeed)
            body.Push(new(-Wind, 0));
        if (Object.Position.Y > Lost)
            return;
        Object.Position = Source;
        body.Velocity = Vector2.Zero;
    }
}
