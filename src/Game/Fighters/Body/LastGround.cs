namespace Brivo.Fighters;

/// <summary>What a fighter has trodden on last, and how fast that goes: also while he is stunned, or has won.</summary>
public sealed class LastGround : Component
{
    private readonly MovingGround ground = new();

    /// <summary>None where it is gone, or only lies about.</summary>
    public SceneObject? Piece => ground.Piece is { Layer: not Layer.Loose } piece ? piece : null;

    /// <summary>Also of a crate or a ball.</summary>
    public Vector2 Velocity { get; private set; }

    /// <summary>How fast a belt takes him along, which is always in the same place.</summary>
    public float BeltSpeed => Piece?.Get<Body>() is { Kind: BodyKind.Kinematic } belt ? belt.Velocity.X : 0;

    /// <summary>He stands, runs or hops on something, a vehicle as a whole.</summary>
    public void TreadOn(Collider piece)
    {
        var thing = piece.Body?.Object ?? piece.Object;
        if (ground.Piece != thing)
            ground.StandOn(thing);
    }

    protected override void OnStep() => Velocity = ground.Velocity();
}
