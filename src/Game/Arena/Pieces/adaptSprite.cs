namespace Brivo.Arena;

/// <summary>Lets a scaled piece show more of its pattern, not a stretched one.</summary>
public sealed class adaptSprite : Component
{
    private Vector2 spriteSize;

    /// <summary>Tiled, with a size of its own.</summary>
    public required Sprite sprite { get; init; }

    /// <summary>What is scaled.</summary>
    public required SceneObject parent { get; init; }

    public float sizeMod { get; init; } = 1;

    protected override void OnStart() => spriteSize = sprite.Size ?? Vector2.One;

    protected override void OnFrame()
    {
        var scale = parent.LocalScale;
        if (scale.X == 0 || scale.Y == 0)
            return;
        Object.LocalScale = new(sizeMod / scale.X, sizeMod / scale.Y);
        sprite.Size = spriteSize * scale;
    }
}
