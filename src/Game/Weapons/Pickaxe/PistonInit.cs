namespace Brivo.Weapons;

/// <summary>Puts the ram back into the ground whenever the piston is set up.</summary>
public sealed class PistonInit : Component
{
    public required SceneObject PistonMovible { get; init; }

    protected override void OnEnable() => (PistonMovible.LocalPosition, PistonMovible.LocalRotation) = (Vector2.Zero, 0);
}
