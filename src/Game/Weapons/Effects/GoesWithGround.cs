namespace Brivo.Weapons;

/// <summary>Takes its object along with the ground on which it is shown, wherever that goes.</summary>
public sealed class GoesWithGround : Component
{
    private const float Depth = 0.5f;

    private SceneObject? ground;

    /// <summary>On the ground, in its own units.</summary>
    private Vector2 place;

    protected override void OnEnable()
    {
        ground = World.Physics.Ray(Object.Position + Object.Up * Depth, -Object.Up, 2 * Depth, Layer.Mask(Layer.Ground))?.Collider.Object;
        place = ground?.ToLocal(Object.Position) ?? default;
    }

    protected override void OnStep()
    {
        if (ground.IsAlive())
            Object.Carry(ground.ToWorld(place) - Object.Position);
    }
}
