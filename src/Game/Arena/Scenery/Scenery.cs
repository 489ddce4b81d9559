namespace Brivo.Arena;

/// <summary>What is only looked at. Layers of the background move with the camera, the far ones almost as fast as it.</summary>
internal static class Scenery
{
    private const float Width = 400;
    private const float Depth = 100;

    /// <summary>A row of silhouettes from side to side, in the colours of the sky. What is at its foot goes on below.</summary>
    /// <param name="drawing">White and greys, with ends that fit each other.</param>
    /// <param name="foot">The height of its lower edge.</param>
    /// <param name="height">The drawing's own (a hundredth of its viewBox); any other cuts or repeats it.</param>
    /// <param name="speed">0 stands in the arena, 1 moves with the camera.</param>
    /// <param name="colour">Of its own, in place of the sky's.</param>
    public static SceneObject Ridge(string drawing, float foot, float height, float speed, Color? colour = null) =>
        new(drawing)
        {
            new TintedParallax { Speed = speed, TakesSkyColour = colour == null },
            Strip(drawing, foot, height, speed, colour, (0, Depth)),
        };

    /// <summary>Fills the background: above, too, it goes on.</summary>
    public static SceneObject Wall(string drawing, float foot, float height, float speed) =>
        new(drawing)
        {
            new Parallax { Speed = speed },
            Strip(drawing, foot, height, speed, Color.White, (Depth, Depth)),
        };

    /// <summary>A glow over the horizon, strongest at its foot and all below.</summary>
    public static SceneObject Haze(Color colour, float foot, float height, float speed) =>
        new("Haze")
        {
            new Parallax { Speed = speed },
            Strip("haze", foot - 3 * height, 4 * height, speed, colour),
        };

    /// <summary>What lies under a row of silhouettes, and thins out towards its foot.</summary>
    public static SceneObject Fade(Color colour, float foot, float height, float speed) =>
        new("Fade")
        {
            new Parallax { Speed = speed },
            Strip("fade", foot, height, speed, colour),
        };

    /// <summary>What never ends under a row of silhouettes.</summary>
    public static SceneObject Under(Color colour, float top, float speed) =>
        new("Under")
        {
            new Parallax { Speed = speed },
            Strip("white", top - Depth, Depth, speed, colour),
        };

    /// <summary>A darkness that begins over the horizon and never ends above.</summary>
    public static SceneObject Night(Color colour, float foot, float height)
    {
        var night = Fade(colour, foot, height, 1);
        night.Add(new SceneObject("Above") { Strip("white", foot + height - 0.1f, Depth, 1, colour) });
        return night;
    }

    /// <summary>Drifts under an arena and hides the feet of everything, and whoever falls.</summary>
    public static SceneObject Mist(Color colour, float top)
    {
        var shade = Darker(colour);
        return new("Mist", at: new(0, top))
        {
            new SceneObject("Far")
            {
                new BackgroundScroller { Speed = 0.8f },
                MistRow(colour, 30),
            },
            new SceneObject("Near", at: new(0, -1.6f))
            {
                new CounterParallax { Speed = 6 },
                MistRow(shade, 31),
                new Sprite("white")
                {
                    At = new(0, -2.9f - Depth / 2),
                    Size = new(Width, Depth),
                    Tint = Darker(shade),
                    Order = 31,
                },
            },
        };
    }

    /// <summary>A single thing in the background, in its own colours.</summary>
    /// <param name="below">For how many units it goes on under its foot.</param>
    public static SceneObject Distant(string drawing, Vector2 at, float speed, float below = 0) =>
        new(drawing, at: at)
        {
            new Parallax { Speed = speed },
            new Sprite(drawing)
            {
                Tiled = below > 0,
                Beyond = (0, below),
                SortLayer = -10,
                Order = Order(speed),
            },
        };

    /// <summary>Small things that float through the air: petals, snow, sparks.</summary>
    /// <param name="angle">Degrees, into which they drift.</param>
    /// <param name="speed">Units a second of the fastest: 1 hovers, 4 is a breeze, 8 a storm.</param>
    public static SceneObject Drift(string drawing, float size, float angle, float speed) =>
        new(drawing, at: new(0, 8), turn: angle)
        {
            new Particles(drawing)
            {
                Rate = 2.5f,
                Radius = -26,
                Spread = 40,
                Life = (9, 18),
                Speed = (speed / 2, speed),
                Size = (size / 2, size),
                Order = -3,
                Colours = new((0, Color.Transparent), (0.2f, Color.White), (0.8f, Color.White), (1, Color.Transparent)),
            },
        };

    /// <summary>
    /// A small thing that stands on the ground: the middle of its drawing is its foot. Fighters wade through grass and flowers;
    /// whatever would hide more of them than their feet stands behind.
    /// </summary>
    /// <param name="sway">For what the wind moves.</param>
    public static SceneObject On(string drawing, float x, float ground, Sway? sway = null)
    {
        var thing = new SceneObject(drawing, at: new(x, ground))
        {
            new Sprite(drawing) { Order = Drawings.SizeOf(drawing).Y > 3 ? -100 : -1 },
        };
        if (sway != null)
            thing.Add(sway);
        return thing;
    }

    private static Color Darker(Color mist) => new(mist.ToVector4() * new Vector4(0.7f, 0.7f, 0.77f, 1));

    private static Sprite MistRow(Color colour, int order) =>
        new("mist")
        {
            At = new(0, -1.5f),
            Size = new(Width, 3),
            Tiled = true,
            Tint = colour,
            Order = order,
        };

    private static Sprite Strip(
        string drawing,
        float foot,
        float height,
        float speed,
        Color? colour,
        (float Above, float Below) beyond = default
    ) =>
        new(drawing)
        {
            At = new(0, foot + height / 2),
            Size = new(Width, height),
            Tiled = beyond != default,
            Beyond = beyond,
            Tint = colour ?? Color.White,
            SortLayer = -10,
            Order = Order(speed),
        };

    private static int Order(float speed) => (int)(speed * -1000);
}
