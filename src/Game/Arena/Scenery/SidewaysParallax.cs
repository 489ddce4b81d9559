namespace Brivo.Arena;

/// <summary>A layer that drifts sideways with the camera.</summary>
public sealed class SidewaysParallax : Component
{
    private SceneObject camera = null!;
    private float cameraPlace;

    public float Speed { get; init; }

    protected override void OnStart() => camera = World.Stage.Camera!.Object;

    protected override void OnFrame()
    {
        var place = camera.Position.X;
        Object.Position += new Vector2((place - cameraPlace) * Speed * World.Time.Delta, 0);
        cameraPlace = place;
    }
}
