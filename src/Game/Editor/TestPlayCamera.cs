namespace Brivo.Editor;

/// <summary>Follows the fighter of a test, and comes nearer where the board was seen from afar.</summary>
public sealed class TestPlayCamera : Component
{
    /// <summary>The share of its way that it makes in a second.</summary>
    private const float Rate = 4;

    /// <summary>Half the height that is seen once it has come nearer.</summary>
    private const float Near = 20;

    public required SceneObject Followed { get; init; }

    protected override void OnFrame()
    {
        if (!Followed.IsAlive())
            return;
        Object.Position += (Followed.Position - Object.Position) * Math.Min(1, Rate * World.Time.Delta);
        var camera = Object.Need<Camera>();
        if (camera.Size > Near)
            camera.Size -= camera.Size / 50 + 0.005f;
    }
}
