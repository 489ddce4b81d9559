namespace Brivo.Editor;

/// <summary>Follows the fighter of a test, and comes nearer where the board was seen from afar.</summary>
public sealed class TestPlayCamera : Component
{
    private const float Speed = 4,
        Near = 20;

    public required SceneObject Followed { get; init; }

    protected override void OnFrame()
    {
        if (!Followed.IsAlive())
            return;
        Object.Position += (Followed.Position - Object.Position) * Math.Min(1, Speed * World.Time.Delta);
        var camera = Object.Need<Camera>();
        if (camera.Size > Near)
            camera.Size -= camera.Size / 50 + 0.005f;
    }
}
