namespace Brivo.Arena;

/// <summary>What is only looked at. Layers of the background move with the camera, the far ones almost as fast as it.</summary>
internal static class Scenery
{
    private const float Width = 400;

    /// <summary>A row of silhouettes from side to side, in the colours of the sky.</summary>
    /// <param name="drawing">White and greys, with ends that fit each other.</param>
    /// <param name="foot">The height of its lower edge; below it all is filled.</param>
    /// <param name="speed">0 stands in the arena, 1 moves with the camera.</param>
    /// <param name="dark">2 is the mean of the sky's colours; more is darker.</param>
    public static SceneObject Ridge(string drawing, float foot, float height, float speed, float dark) => new(drawing)
    {
        new ParralaxTree { Speed = speed, ratioColor = dark },
        new Sprite(drawing) { At = new(0, foot + height / 2), Size = new(Width, height), Tiled = true, SortLayer = -10, Order = Order(speed) },
        new Sprite("white") { At = new(0, foot - 49.9f), Size = new(Width, 100), SortLayer = -10, Order = Order(speed) },
    };

    /// <summary>A glow over the horizon, strongest at its foot.</summary>
    public static SceneObject Haze(Color colour, float foot, float height, float speed) => new("Haze")
    {
        new DefaultParallax { Speed = speed },
        new Sprite("haze") { At = new(0, foot + height / 2), Size = new(Width, height), Tint = colour, SortLayer = -10, Order = Order(speed) + 1 },
        new Sprite("white") { At = new(0, foot - 49.9f), Size = new(Width, 100), Tint = colour, SortLayer = -10, Order = Order(speed) + 1 },
    };

    /// <summary>A single thing in the background, in its own colours.</summary>
    public static SceneObject Distant(string drawing, Vector2 at, float speed) =>
        new(drawing, at: at) { new DefaultParallax { Speed = speed }, new Sprite(drawing) { SortLayer = -10, Order = Order(speed) } };

    /// <summary>A small thing that stands on the ground: the middle of its drawing is its foot.</summary>
    public static SceneObject On(string drawing, float x, float ground) => new(drawing, at: new(x, ground)) { new Sprite(drawing) { Order = -1 } };

    private static int Order(float speed) => (int)(speed * -1000);
}
