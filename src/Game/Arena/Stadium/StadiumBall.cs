namespace Brivo.Arena;

/// <summary>A ball to be kicked and hit. After a goal, or out of the field, it comes back to the middle.</summary>
public sealed class StadiumBall : Component
{
    private const float Lowest = -12;

    private Vector2 spot;

    public static SceneObject Build(Vector2 spot) =>
        new("Ball", Layer.Loose, spot)
        {
            new Circle(0.6f) { Bounce = 0.7f, Friction = 0.3f },
            new Body
            {
                Mass = 0.5f,
                Drag = 0.15f,
                AngularDrag = 0.6f,
                Gravity = 1.6f,
                Continuous = true,
            },
            new Sprite("stadium-ball") { Order = 2 },
            new StadiumBall(),
        };

    /// <summary>Falls in from above the middle, a moment later.</summary>
    public void KickOff() => Later(Return, 0.8f);

    protected override void OnStart() => spot = Object.Position;

    protected override void OnStep()
    {
        if (Object.Position.Y < Lowest)
            Return();
    }

    private void Return()
    {
        var body = Object.Need<Body>();
        (body.Position, body.Velocity, body.AngularVelocity) = (spot + new Vector2(0, 14), Vector2.Zero, 0);
    }
}
