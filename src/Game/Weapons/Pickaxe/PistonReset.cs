namespace Brivo.Weapons;

/// <summary>Puts the ram back into the ground whenever the piston is set up.</summary>
public sealed class PistonReset : Component
{
    public required SceneObject Ram { get; init; }

    protected override void OnEnable() => (Ram.LocalPosition, Ram.LocalRotation) = (Vector2.Zero, 0);
}
