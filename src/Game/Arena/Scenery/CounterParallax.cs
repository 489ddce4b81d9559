/*
 * Each step moves the object against the way the camera has gone since the step before, scaled by
 * Speed and the length of the step.
 */
namespace Brivo.Arena;

/// <summary>A layer that drifts against the camera.</summary>
public sealed class CounterParallax : Component
{
    private SceneObject camera = null!;
    private Vector2 cameraPlace;

    public float Speed { get; init; }

    protected override void OnStart() => camera = World.Stage.Camera!.Object;

    protected override void OnStep()
    {
        var place = camera.Position;
        Object.Position += (cameraPlace - place) * Speed * World.Time.Step;
        cameraPlace = place;
    }
}
