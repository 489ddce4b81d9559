namespace Brivo.Arena;

/// <summary>What of the house the ball leaves alone.</summary>
internal static class Ruin
{
    public static SceneObject Street() =>
        new("Street", Layer.Ground, tag: Tags.Ground)
        {
            new Polygon(new(-27, 0), new(27, 0), new(27, -2), new(24, -4), new(-24, -4), new(-27, -2)),
            new Sprite("wreck-street") { At = new(0, -2.9f) },
        };

    /// <summary>The back of the rooms, with their wallpaper.</summary>
    public static SceneObject Wall(int side) =>
        new("Wall", at: new(side * 13, 9.6f))
        {
            new Sprite("wreck-rooms") { FlipX = side > 0, Order = -200 },
        };
}
