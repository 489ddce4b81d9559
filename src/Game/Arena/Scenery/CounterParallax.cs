namespace Brivo.Arena;

/// <summary>A layer that drifts against the camera.</summary>
public sealed class CounterParallax : Component
{
    private SceneObject camera = null!;
    private Vector2 cameraPlace;

    public float Speed { get; init; }

    /// <summary>Its sprite takes the colour of the top of the sky.</summary>
    public bool TakesSkyColour { get; init; }

    protected override void OnStart()
    {
        camera = World.Stage.Camera!.Object;
        Later(TakeSkyColour, 0.04f);
    }

    protected override void OnStep()
    {
        var actualCamPos = camera.Position;
        Object.Position += (cameraPlace - actualCamPos) * Speed * World.Time.Step;
        cameraPlace = actualCamPos;
    }

    private void TakeSkyColour()
    {
        if (TakesSkyColour && World.Shared<Backdrop>() is { } backdrop)
            Object.Need<Sprite>().Tint = backdrop.Gradient.StartColour;
    }
}
