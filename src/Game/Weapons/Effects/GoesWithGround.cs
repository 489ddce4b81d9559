using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Takes its object along with the ground on which it is shown, wherever that goes.</summary>
public sealed class GoesWithGround : Component
{
    private const float Above = 0.5f;

    private readonly MovingGround ground = new();

    /// <summary>So far it has gone along.</summary>
    private Vector2 carried;

    /// <summary>So far below its own place the ground may be.</summary>
    public float Depth { get; init; } = 0.5f;

    /// <summary>Ground that turns on the spot, such as a cogwheel, leaves it where it is: it would come out below.</summary>
    public bool StaysOnTop { get; init; }

    /// <summary>Back where it was shown, once its ground is put elsewhere; else it stays where that has sunk.</summary>
    public bool ComesBack { get; init; }

    /// <summary>Goes with this from now on, where that isn't below it.</summary>
    public void Follow(SceneObject? thing)
    {
        ground.StandOn(thing, StaysOnTop ? Vector2.Zero : thing?.ToLocal(Object.Position) ?? Vector2.Zero);
        carried = Vector2.Zero;
    }

    protected override void OnEnable() =>
        Follow(
            World.Physics.Ray(Object.Position + Object.Up * Above, -Object.Up, Above + Depth, Layer.Mask(Layer.Ground))?.Collider.Object
        );

    protected override void OnStep()
    {
        if (ground.Piece == null)
            return;
        var way = ground.Way() ?? (ComesBack ? -carried : Vector2.Zero);
        carried += way;
        Object.Carry(way);
    }
}
