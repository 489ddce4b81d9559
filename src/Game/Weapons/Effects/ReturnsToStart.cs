namespace Brivo.Weapons;

/// <summary>Puts its object back where it was when it was switched on.</summary>
public sealed class ReturnsToStart : Component
{
    private Vector2 position;
    private float rotation;

    protected override void OnEnable() => (position, rotation) = (Object.Position, Object.Rotation);

    protected override void OnDisable() => (Object.Position, Object.Rotation) = (position, rotation);
}
