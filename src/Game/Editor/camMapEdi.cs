namespace Brivo.Editor;

/// <summary>Follows the fighter of a test, and comes nearer where the board was seen from afar.</summary>
public sealed class camMapEdi : Component
{
    private const float speed = 4, Near = 20;

    public required SceneObject player { get; init; }

    protected override void OnFrame()
    {
        if (!player.IsAlive())
            return;
        Object.Position += (player.Position - Object.Position) * Math.Min(1, speed * World.Time.Delta);
        var cam = Object.Need<Camera>();
        if (cam.Size > Near)
            cam.Size -= cam.Size / 50 + 0.005f;
    }
}
