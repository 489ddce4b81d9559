namespace Brivo.Arena;

/// <summary>A turtle that swims through the air with an island on its back.</summary>
internal static class Turtle
{
    /// <param name="x">The middle of the island; its ground is at height 0.</param>
    /// <param name="facing">1 right, −1 left.</param>
    public static SceneObject Build(float x, int facing)
    {
        var turtle = new SceneObject("Turtle", Layer.Ground, new(x, 0), tag: Tags.Ground)
        {
            new Polygon(
                new(-6.5f, -0.3f),
                new(-5.9f, 0),
                new(5.9f, 0),
                new(6.5f, -0.3f),
                new(6.5f, -1.7f),
                new(5.4f, -3.2f),
                new(0, -4),
                new(-5.4f, -3.2f),
                new(-6.5f, -1.7f)
            ),
            new Polygon(
                new(6.2f, -1),
                new(7.2f, -0.6f),
                new(9.4f, -0.6f),
                new(10.2f, -1.2f),
                new(10.3f, -2.4f),
                new(8.4f, -3.1f),
                new(6, -3)
            ),
            new Sprite("turtle") { At = new(1.5f, -2.5f) },
            new SceneObject("Tree", at: new(-4.3f, 0))
            {
                new Sprite("gold-tree") { Order = -100 },
                new Sway { Degrees = 2 },
            },
            new SceneObject("Small tree", at: new(4.2f, 0))
            {
                new Sprite("gold-tree") { Order = -100, Size = new(1.9f, 4.2f) },
                new Sway { Degrees = 3, Seconds = 3 },
            },
            new SceneObject("Eye", at: new(9.3f, -1.35f))
            {
                new Sprite("turtle-eye") { Order = 1 },
                new Blink(),
            },
            Flipper(new(4.6f, -2.9f), 1, order: 1),
            Flipper(new(5.4f, -2.5f), 0.9f, order: -2),
            Flipper(new(-4.2f, -3), 0.6f, order: 1),
        };
        turtle.LocalScale = new(facing, 1);
        return turtle.Moved();
    }

    private static SceneObject Flipper(Vector2 shoulder, float size, int order)
    {
        var flipper = new SceneObject("Flipper", at: shoulder)
        {
            new Sprite("turtle-flipper") { Order = order },
            new Sway { Degrees = 16, Seconds = 5 },
        };
        flipper.LocalScale = new(size);
        return flipper;
    }
}
