namespace Brivo.Arena;

/// <summary>What stands still around the works.</summary>
internal static class ClockTower
{
    /// <summary>The top of a tower, with a parapet on its far side.</summary>
    public static SceneObject Balcony(float x, float top) =>
        new("Balcony", Layer.Ground, new(x, top), tag: Tags.Ground)
        {
            new Box(0.75f, 2.6f) { At = new(3.4f * MathF.Sign(x), 1.3f) },
            new Sprite("clock-parapet") { At = new(3.4f * MathF.Sign(x), 0), Order = -1 },
            new Polygon(
                new(-3.9f, 0),
                new(3.9f, 0),
                new(3.9f, -0.9f),
                new(3.5f, -1.3f),
                new(3.5f, -14.8f),
                new(-3.5f, -14.8f),
                new(-3.5f, -1.3f),
                new(-3.9f, -0.9f)
            ),
            new Sprite("clock-balcony") { At = new(0, -7.4f) },
        };

    public static SceneObject Bracket(float x, float top) =>
        new("Bracket", Layer.Ground, new(x, top), tag: Tags.Ground)
        {
            new Box(4.8f, 0.6f) { At = new(0, -0.3f) },
            new Sprite("clock-bracket") { At = new(0, -1.2f) },
        };
}
