using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Takes its object along with the ground on which it is shown, wherever that goes.</summary>
public sealed class GoesWithGround : Component
{
    private const float Above = 0.5f,
        FootRoom = 1.6f;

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

    /// <summary>Solid as it is, it goes with what its owner stands on, wherever it is itself: else a vehicle would drive him against it, and lose him.</summary>
    public bool GoesWithOwner { get; init; }

    protected override void OnEnable()
    {
        var below = Shape != null ? FindTouched(Shape) : FindBelow();
        ground.StandOn(below, StaysOnTop ? Vector2.Zero : below?.ToLocal(Object.Position) ?? Vector2.Zero);
        carried = Vector2.Zero;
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

    private SceneObject? FindTouched(Box shape)
    {
        var mask = Layer.Mask(Layer.Ground, Layer.Loose);
        var near = GoesWithOwner
            ? World.Physics.InBox(Object.Weapon().Owner.AtFeet, new(FootRoom), mask: mask)
            : World.Physics.InBox(Object.ToWorld(shape.At), shape.Size + new Vector2(2 * Depth), Object.Rotation, mask);
        Collider? touched = null;
        foreach (var other in near)
            if (other != shape && !other.Body.LiesAbout())
            {
                // Ground that stays holds it.
                if (other.Body == null)
                    return null;
                touched ??= other;
            }
        // It would stop a vehicle, and press it down.
        if (touched?.Body is { Kind: BodyKind.Dynamic } vehicle)
            foreach (var piece in vehicle.Object.GetAllBelow<Collider>())
                World.Physics.Ignore(shape, piece);
        return touched?.Object;
    }
}
