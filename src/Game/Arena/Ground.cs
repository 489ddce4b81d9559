namespace Brivo.Arena;

/// <summary>Solid blocks to stand on, in any size.</summary>
public static class Ground
{
    /// <summary>A block with grass on it.</summary>
    /// <param name="x">Its middle.</param>
    /// <param name="top">The height on which feet stand.</param>
    public static SceneObject Grass(float x, float top, float width, float height = 0.8f) =>
        new("Ground", Layer.Ground, new(x, top - height / 2), tag: Tags.Ground)
        {
            new Box(width, height),
        };
}
