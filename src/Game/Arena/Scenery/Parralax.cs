namespace Brivo.Arena;

/// <summary>A layer that drifts against the camera.</summary>
public sealed class Parralax : Component
{
    private SceneObject camera = null!;
    private Vector2 pastCamPos;

    public float Speed { get; init; }

    /// <summary>Its sprite takes the colour of the top of the sky.</summary>
    public bool AdaptColor { get; init; }

    protected override void OnStart()
    {
        camera = World.Stage.Camera!.Object;
        Later(Colorisation, 0.04f);
    }

    protected override void OnStep()
    {
        var actualCamPos = camera.Position;
        Object.Position += (pastCamPos - actualCamPos) * Speed * World.Time.Step;
        pastCamPos = actualCamPos;
    }

    private void Colorisation()
    {
        if (AdaptColor && World.Shared<Backdrop>() is { } backdrop)
            Object.Need<Sprite>().Tint = backdrop.Sky.StartColour;
    }
}
