namespace Brivo.Arena;

/// <summary>What else lies about in the casino.</summary>
internal static class Casino
{
    /// <summary>The tray of the machine, on which the fight is.</summary>
    public static SceneObject Counter() =>
        new("Counter", Layer.Ground, tag: Tags.Ground)
        {
            new Polygon(
                new(-18.6f, -0.4f),
                new(-18.2f, 0),
                new(18.2f, 0),
                new(18.6f, -0.4f),
                new(18.6f, -1.8f),
                new(15, -6),
                new(-15, -6),
                new(-18.6f, -1.8f)
            ),
            new Sprite("jackpot-counter") { At = new(0, -4.4f) },
        };

    /// <summary>A pile of chips that reaches down out of sight.</summary>
    public static SceneObject Chips(float x, float top) =>
        new("Chips", Layer.Ground, new(x, top), tag: Tags.Ground)
        {
            new Box(5, 14) { At = new(0, -7) },
            new Sprite("jackpot-chips")
            {
                // From out of sight.
                At = new(0, -20),
                Size = new(5.12f, 40),
                Tiled = true,
            },
        };

    public static SceneObject Card(string drawing, float x, float top) =>
        Ground.Board(x, top, 7.2f, new Sprite(drawing) { At = new(0, -0.62f), Order = -10 });
}
