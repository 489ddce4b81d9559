namespace Brivo.Menus;

/// <summary>A sky as large as the window, and before it strips that drift by.</summary>
public sealed class Landscape : Component
{
    private const float EarthDepth = 8;

    /// <summary>How much of the lowest strip the earth below covers.</summary>
    private const float EarthOverlap = 0.16f;

    private readonly Sprite sky,
        earth;
    private readonly (Sprite Strip, Vector2 Drift)[] strips;

    private Landscape(string sky, uint earth, (Sprite, Vector2)[] strips, params IEnumerable<SceneObject> things)
    {
        this.strips = strips;
        this.sky = new(sky) { SortLayer = -10, Order = -10 };
        this.earth = new("white")
        {
            SortLayer = -10,
            Order = -4,
            Tint = Colours.Hex(earth),
        };
        _ = new SceneObject("Landscape")
        {
            this,
            new SceneObject("Sky") { this.sky },
            new SceneObject("Earth") { this.earth },
            things,
            this.strips.Select(static one => new SceneObject(one.Strip.Drawing) { one.Strip }),
        };
    }

    /// <summary>All that can lie behind the menu, by number. The first is everybody's; a new one comes last, as players keep theirs by its number.</summary>
    public static IReadOnlyList<(string English, string Vietnamese, Func<Landscape> Build)> All { get; } =
    [("HILLS AT SUNSET", "ĐỒI HOÀNG HÔN", Sunset), ("NORTHERN LIGHTS", "BẮC CỰC QUANG", NorthernNight)];

    /// <summary>One of them; the first in place of one that only a newer game has.</summary>
    public static Landscape Build(int number) => All[number < All.Count ? number : 0].Build();

    /// <summary>Fills a window that shows so much of the world.</summary>
    public void Fit(Vector2 size)
    {
        (sky.Size, sky.At) = (size * 1.01f, size / 2);
        (earth.Size, earth.At) = (new(size.X + 1, EarthDepth), new(size.X / 2, EarthOverlap - EarthDepth / 2));
        foreach (var (strip, drift) in strips)
        {
            // What falls from the sky is everywhere.
            var height = drift.Y == 0 ? strip.Size!.Value.Y : size.Y + 1;
            strip.Size = new Vector2(size.X + 1, height);
            strip.Object.Position = new Vector2(size.X / 2, height / 2);
            strip.Scroll += drift * World.Time.RealDelta;
        }
    }

    private static Landscape Sunset() =>
        new(
            "home-sky",
            0x1d1838,
            [
                (Strip("home-ridge", -8, 4.2f), new(0.003f, 0)),
                (Strip("home-hills", -7, 4.2f), new(0.006f, 0)),
                (Strip("home-ground", -6, 1.4f), default),
            ],
            Disc("home-sun")
        );

    private static Landscape NorthernNight() =>
        new(
            "night-sky",
            0x1b2a55,
            [
                (Strip("night-ridge", -7, 4.2f), new(0.003f, 0)),
                (Strip("night-woods", -6, 3.2f), default),
                (Strip("night-ground", -5, 1.4f), default),
                (Strip("night-snow", -4, 1), new(0.02f, -0.09f)),
                (
                    new("night-flakes")
                    {
                        SortLayer = 10,
                        Tiled = true,
                        Size = Vector2.One,
                    },
                    new(0.04f, -0.16f)
                ),
            ],
            Disc("night-moon"),
            new("Northern lights")
            {
                new NorthernLights { SortLayer = -10, Order = -8 },
            },
            new("Shooting stars", at: new(17, 3), turn: -32)
            {
                new Particles("night-puff")
                {
                    Rate = 0.2f,
                    Radius = -15,
                    Spread = 34,
                    Speed = (11, 16),
                    Life = (0.5f, 0.9f),
                    Size = (0.09f, 0.14f),
                    Tail = 0.16f,
                    SortLayer = -10,
                    Order = -8,
                },
            },
            new("Chimney", at: new(9.07f, 2.6f), turn: 80)
            {
                new Particles("night-puff")
                {
                    Rate = 1.8f,
                    Spread = 16,
                    Speed = (0.3f, 0.5f),
                    Life = (3, 4.5f),
                    Size = (0.16f, 0.24f),
                    Shrink = 3.4f,
                    Tint = new(205, 220, 245, 150),
                    SortLayer = -10,
                    Order = -5,
                },
            }
        );

    /// <summary>Sun or moon, behind whoever stands on the left.</summary>
    private static SceneObject Disc(string drawing) =>
        new(drawing)
        {
            new Sprite(drawing)
            {
                SortLayer = -10,
                Order = -9,
                At = new(5.2f, 5.2f),
            },
        };

    private static Sprite Strip(string drawing, int order, float height) =>
        new(drawing)
        {
            SortLayer = -10,
            Order = order,
            Tiled = true,
            Size = new(1, height),
        };
}
