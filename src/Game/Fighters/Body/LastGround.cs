namespace Brivo.Fighters;

/// <summary>What a fighter has trodden on last, and how fast that goes: also while he is stunned, or has won.</summary>
public sealed class LastGround : Component
{
    private readonly MovingGround ground = new();
    private Vector2 velocity;

    /// <summary>None where it is gone, or only lies about.</summary>
    public SceneObject? Piece => ground.Piece is { Layer: not Layer.Loose } piece ? piece : null;

    /// <summary>How fast it takes him along. What only lies about doesn't: a ball would sling him off, and a blow throws both.</summary>
    public Vector2 Velocity => Piece == null ? Vector2.Zero : velocity;

    /// <summary>How fast that goes on which he stands, be it a ball, or a belt, which is always in the same place.</summary>
    public Vector2 SurfaceVelocity =>
        Piece?.Get<Body>() is { Kind: BodyKind.Kinematic } belt ? velocity + new Vector2(belt.Velocity.X, 0) : velocity;

    /// <summary>He stands, runs or hops on something, a vehicle as a whole.</summary>
    public void TreadOn(Collider piece)
    {
        var thing = piece.Body?.Object ?? piece.Object;
        if (ground.Piece != thing)
            ground.StandOn(thing);
    }

    protected override void OnStep() => velocity = ground.Velocity();
}
