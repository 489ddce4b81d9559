namespace Brivo.Arena;

/// <summary>A tight line with the washing on it.</summary>
internal static class WashingLine
{
    /// <param name="throws">Units a second with which it throws up.</param>
    public static SceneObject Build(string drawing, Vector2 at, float width, float throws)
    {
        var washing = new SceneObject("Washing")
        {
            new Sprite(drawing) { At = new(0, -1.1f), Order = 2 },
        };
        return new("Washing line", Layer.Ground, at, tag: Tags.Ground)
        {
            new Box(width, 0.4f) { At = new(0, -0.2f) },
            new OneWay(),
            new Springy { Cap = washing, Throw = new(1.5f, throws) },
            washing,
        };
    }
}
