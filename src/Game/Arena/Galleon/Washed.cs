namespace Brivo.Arena;

/// <summary>What the sea swallows, it throws back from above a moment later.</summary>
public sealed class Washed : Component
{
    private const float Height = 16, Reach = 9;

    private Body body = null!;

    public required float Surface { get; init; }

    protected override void OnCreate() => body = Object.Need<Body>();

    protected override void OnStep()
    {
        if (Object.Position.Y > Surface - 5)
            return;
        (body.Position, body.Velocity) = (new(World.Random.Range(-Reach, Reach), Height), Vector2.Zero);
    }
}
