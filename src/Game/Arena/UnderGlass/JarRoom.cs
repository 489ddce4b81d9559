namespace Brivo.Arena;

/// <summary>The room around the jar: a window in the morning, with clouds that pass.</summary>
internal static class JarRoom
{
    public static SceneObject Window() =>
        new("Window")
        {
            new SceneObject("Clouds", at: new(10, 7.6f))
            {
                new BackgroundScroller { Speed = 0.35f },
                new Sprite("glass-clouds")
                {
                    Size = new(80, 3.2f),
                    Tiled = true,
                    Order = -500,
                },
            },
            new Sprite("glass-hills") { Order = -499 },
            new Sprite("glass-window") { Order = -498 },
            Wall(-1),
            Wall(1),
            Curtain(-1),
            Curtain(1),
        };

    /// <summary>Beside the window, for pictures that are wider than it.</summary>
    private static Sprite Wall(int side) =>
        new("white")
        {
            At = new(side * 62, 0),
            Size = new(80, 30),
            Tint = new(206, 178, 176),
            Order = -498,
        };

    private static SceneObject Curtain(int side) =>
        new("Curtain", at: new(side * 22, 12.6f))
        {
            new Sprite("glass-curtain")
            {
                At = new(-side * 2, -6.9f),
                FlipX = side > 0,
                Order = -497,
            },
            new Sway { Degrees = 1.2f, Seconds = 7 },
        };
}
