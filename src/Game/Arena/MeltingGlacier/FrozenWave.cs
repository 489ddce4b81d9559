namespace Brivo.Arena;

/// <summary>A breaker that froze as it broke; its crest is a ledge.</summary>
internal static class FrozenWave
{
    /// <param name="side">Breaks to the right with 1, to the left with −1.</param>
    public static SceneObject Build(float x, float crest, int side)
    {
        var wave = new SceneObject("Frozen wave", Layer.Ground, new(x, 0), tag: Tags.Ground)
        {
            new Polygon(
                new(-3.9f, crest - 0.4f),
                new(-3.3f, crest),
                new(1.2f, crest),
                new(2.6f, crest - 0.4f),
                new(3.7f, crest - 1.4f),
                new(1.2f, crest - 1.6f),
                new(-3.4f, crest - 1.4f)
            ),
            new Sprite("frozen-wave") { At = new(0, crest - 4.4f), Order = -100 },
        };
        wave.LocalScale = new(side, 1);
        return wave;
    }
}
