namespace Brivo.Arena;

/// <summary>A layer of the background that follows the camera at its own rate and grows a little as the camera zooms out.</summary>
public class Parallax : Component
{
    private Camera camera = null!;
    private Vector2 cameraPlace;
    private float referenceSize;

    /// <summary>0 stands still in the world, 1 moves with the camera.</summary>
    public float Speed { get; init; }

    public float ZoomShare { get; init; } = 0.2f;

    protected override void OnStart()
    {
        camera = World.Stage.Camera!;
        referenceSize = camera.Size;
    }

    protected override void OnLateFrame()
    {
        var before = cameraPlace;
        cameraPlace = camera.Object.Position;
        Object.Position += (cameraPlace - before) * Speed;
        Object.LocalScale = new Vector2(1 + ZoomShare * (camera.Size / referenceSize - 1));
    }
}
