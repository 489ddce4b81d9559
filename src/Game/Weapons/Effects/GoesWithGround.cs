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

    /// <summary>Its own shape, where it is solid ground itself: then it goes with what that touches.</summary>
    public Box? Shape { get; init; }

    /// <summary>It goes with what its owner rides on, wherever it is itself: else a vehicle would drive him against it, and lose him.</summary>
    public bool GoesWithOwner { get; init; }

    protected override void OnEnable()
    {
        var found =
            GoesWithOwner ? Object.Weapon().Owner.Ridden()
            : Shape != null ? FindTouched(Shape)
            : FindBelow();
        ground.StandOn(found, StaysOnTop ? Vector2.Zero : found?.ToLocal(Object.Position) ?? Vector2.Zero);
        carried = Vector2.Zero;
        // It would stop a vehicle, and press it down.
        if (Shape != null && found?.GetAbove<Body>() is { Kind: BodyKind.Dynamic } vehicle)
            foreach (var piece in vehicle.Object.GetAllBelow<Collider>())
                World.Physics.Ignore(Shape, piece);
    }

    protected override void OnStep()
    {
        if (ground.Piece == null)
            return;
        var way = ground.Way() ?? (ComesBack ? -carried : Vector2.Zero);
        carried += way;
        Object.Carry(way);
    }

    private SceneObject? FindBelow() =>
        World.Physics.Ray(Object.Position + Object.Up * Above, -Object.Up, Above + Depth, Layer.Mask(Layer.Ground))?.Collider.Object;

    /// <summary>What moves and touches it; none where ground that stays holds it.</summary>
    private SceneObject? FindTouched(Box shape)
    {
        var size = shape.Size + new Vector2(2 * Depth);
        var touched = World
            .Physics.InBox(Object.ToWorld(shape.At), size, Object.Rotation, Layer.Mask(Layer.Ground, Layer.Loose))
            .FindAll(other => other != shape && !other.Body.LiesAbout());
        return touched.Exists(static other => other.Body == null) ? null : touched.FirstOrDefault()?.Object;
    }
}
