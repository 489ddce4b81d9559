namespace Brivo.Arena;

/// <summary>Lets a scaled piece show more of its pattern, not a stretched one.</summary>
public sealed class KeepsPattern : Component
{
    private Vector2 patternSize;

    /// <summary>Tiled, with a size of its own.</summary>
    public required Sprite Pattern { get; init; }

    /// <summary>What is scaled.</summary>
    public required SceneObject Scaled { get; init; }

    public float SizeFactor { get; init; } = 1;

    protected override void OnStart() => patternSize = Pattern.Size ?? Vector2.One;

    protected override void OnFrame()
    {
        var scale = Scaled.LocalScale;
        if (scale.X == 0 || scale.Y == 0)
            return;
        Object.LocalScale = new(SizeFactor / scale.X, SizeFactor / scale.Y);
        Pattern.Size = patternSize * scale;
    }
}
