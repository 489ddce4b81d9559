namespace Brivo.Menus;

/// <summary>A sky as large as the window, and before it strips that drift by.</summary>
public sealed class Landscape : Component
{
    private readonly Sprite sky;
    private readonly (Sprite Strip, Vector2 Drift)[] strips;

    private Landscape(int number, string sky, (Sprite, Vector2)[] strips, params IEnumerable<Visual> lights)
    {
        (Number, this.strips) = (number, strips);
        this.sky = new(sky) { SortLayer = -10, Order = -10 };
        _ = new SceneObject("Landscape")
        {
            this,
            new SceneObject("Sky") { this.sky },
            lights.Select(static light => new SceneObject("Light") { light }),
            this.strips.Select(static one => new SceneObject(one.Strip.Drawing) { one.Strip }),
        };
    }

    public int Number { get; }

    public static Landscape Build(int number) => number == 0 ? Sunset() : NorthernNight();

    /// <summary>Fills a window that shows so much of the world.</summary>
    public void Fit(Vector2 size)
    {
        (sky.Size, sky.At) = (size * 1.01f, size / 2);
        foreach (var (strip, drift) in strips)
        {
            // What falls from the sky is everywhere.
            var height = drift.Y == 0 ? strip.Size!.Value.Y : size.Y + 1;
            strip.Size = new Vector2(size.X + 1, height);
            strip.Object.Position = new Vector2(size.X / 2, height / 2);
            strip.Scroll += drift * World.Time.RealDelta;
        }
    }

    private static Landscape Sunset() => new(0, "home-sky",
        [(Strip("home-ridge", -8, 4.2f), new(0.003f, 0)), (Strip("home-hills", -7, 4.2f), new(0.006f, 0)), (Strip("home-ground", -6, 1.4f), default)],
        new Sprite("home-sun") { SortLayer = -10, Order = -9, At = new(5.2f, 5.2f) });

    private static Landscape NorthernNight() => new(1, "night-sky",
        [
            (Strip("night-ridge", -7, 4.2f), new(0.003f, 0)), (Strip("night-woods", -6, 3.2f), default), (Strip("night-ground", -5, 1.4f), default),
            (Strip("night-snow", -4, 1), new(0.02f, -0.09f)), (new("night-flakes") { SortLayer = 10, Tiled = true, Size = Vector2.One }, new(0.04f, -0.16f)),
        ],
        new Sprite("night-moon") { SortLayer = -10, Order = -9, At = new(5.2f, 5.2f) }, new NorthernLights { SortLayer = -10, Order = -8 });

    private static Sprite Strip(string drawing, int order, float height) => new(drawing) { SortLayer = -10, Order = order, Tiled = true, Size = new(1, height) };
}
