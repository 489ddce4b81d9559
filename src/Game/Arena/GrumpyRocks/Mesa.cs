namespace Brivo.Arena;

/// <summary>A table of red stone with old signs in it.</summary>
internal static class Mesa
{
    public static SceneObject Build() =>
        new("Mesa", Layer.Ground, new(0, -8), tag: Tags.Ground)
        {
            new Polygon(
                new(-22, 7.74f),
                new(-21.74f, 8),
                new(21.74f, 8),
                new(22, 7.74f),
                new(21.7f, 6.2f),
                new(20.9f, 4.7f),
                new(21.1f, 2.8f),
                new(20.1f, 1),
                new(19.4f, -3.6f),
                new(19.7f, -8),
                new(-19.7f, -8),
                new(-19.4f, -3.8f),
                new(-20.1f, 0.8f),
                new(-21.2f, 2.6f),
                new(-20.9f, 4.8f),
                new(-21.74f, 6.1f)
            ),
            new Sprite("mesa"),
        };

    /// <summary>The thorns that wait where the world ends below.</summary>
    public static SceneObject Foot() =>
        new("Thorns", at: new(0, -14.6f))
        {
            new Sprite("cactus-field")
            {
                At = new(9, 0.3f),
                Size = new(Sea.Width, 4),
                Tiled = true,
                Tint = new(180, 170, 190),
                Order = -201,
            },
            new Sprite("cactus-field")
            {
                Size = new(Sea.Width, 4),
                Tiled = true,
                Order = -200,
            },
            new Sprite("white")
            {
                At = new(0, -16.9f),
                Size = new(Sea.Width, 30),
                Tint = new(232, 147, 92),
                Order = -200,
            },
        };

    public static SceneObject Cactus(float x, float ground) => new("Cactus", at: new(x, ground)) { new Sprite("cactus") { Order = -100 } };
}
