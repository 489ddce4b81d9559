namespace Brivo.Arena;

/// <summary>A layer of the background that follows the camera at its own rate and grows a little as the camera zooms out.</summary>
public class DefaultParallax : Component
{
    private Camera mainCamera = null!;
    private Vector2 cameraPos;
    private float referenceSize;

    /// <summary>0 stands still in the world, 1 moves with the camera.</summary>
    public float Speed { get; init; }

    public float sizeParallax { get; init; } = 0.2f;

    protected override void OnStart()
    {
        mainCamera = World.Stage.Camera!;
        referenceSize = mainCamera.Size;
    }

    protected override void OnLateFrame()
    {
        var lastCameraPos = cameraPos;
        cameraPos = mainCamera.Object.Position;
        Object.Position += (cameraPos - lastCameraPos) * Speed;
        Object.LocalScale = new Vector2(1 + sizeParallax * (mainCamera.Size / referenceSize - 1));
    }
}
