namespace Brivo.Arena;

/// <summary>What stands around the pitch: tiers full of people, a roof with lamps, masts, boards with moving pictures, and a ring of light above.</summary>
internal static class Stands
{
    private const float Width = 400;

    private const float UpperTierHeight = 2.1f,
        LowerTierHeight = -2.3f;

    public static SceneObject Lights() =>
        new("Lights")
        {
            new Parallax { Speed = 0.95f },
            Mast(-15.5f, 9),
            Mast(15.5f, -9),
        };

    /// <summary>Comes down out of the night and lights up.</summary>
    public static SceneObject Ring()
    {
        var neon = new SceneObject("Neon", at: new(0, -1))
        {
            new Sprite("stadium-neon")
            {
                SortLayer = -10,
                Order = -938,
                Alpha = 0,
            },
        };
        neon.LocalScale = new(0, 1);
        var ring = new SceneObject("Ring", at: new(0, 18))
        {
            new Sprite("stadium-ring") { SortLayer = -10, Order = -939 },
            neon,
        };
        return new("Over the field", at: new(0, 14.2f))
        {
            new Parallax { Speed = 0.94f },
            new HoveringNeon { Ring = ring, Neon = neon },
            ring,
        };
    }

    public static SceneObject Tiers() =>
        new("Tiers")
        {
            new Parallax { Speed = 0.9f },
            Strip("stadium-roof", 2.6f, 4.2f, -910),
            Strip("stadium-tier", UpperTierHeight, 3.56f, -919, below: 8),
            Strip("stadium-balcony", UpperTierHeight - 0.8f, 0.9f, -917),
            Strip("stadium-tier", LowerTierHeight, 3.56f, -917),
        };

    public static SceneObject Crowd()
    {
        List<Sprite> groups = [];
        for (var x = -60; x <= 60; x += 8)
            foreach (var (foot, order) in ((float, int)[])[(UpperTierHeight, -918), (LowerTierHeight, -916)])
                for (var row = 0; row < 2; row++)
                    groups.Add(
                        new("stadium-crowd")
                        {
                            At = new(x + 3 * row, foot + 2.5f - 1.68f * row),
                            SortLayer = -10,
                            Order = order,
                        }
                    );
        return new("Crowd")
        {
            new Parallax { Speed = 0.9f },
            groups,
            new Crowd { Groups = [.. groups] },
        };
    }

    public static SceneObject Field() =>
        new("Field")
        {
            new Parallax { Speed = 0.88f },
            Strip("stadium-field", -18.4f, 15, -880, below: 30),
            new Sprite("stadium-lines")
            {
                At = new(0, -5.7f),
                SortLayer = -10,
                Order = -879,
            },
        };

    /// <summary>Slides in the world; what hangs on it follows the camera.</summary>
    public static SceneObject Boards() =>
        new("Boards", at: new(10, 0))
        {
            new BackgroundScroller { Speed = 2 },
            new SceneObject("Pictures")
            {
                new Parallax { Speed = 0.88f },
                Strip("stadium-boards", -3.6f, 1.3f, -878),
            },
        };

    private static SceneObject Mast(float x, float lean) =>
        new("Mast", at: new(x, 0))
        {
            new Sprite("stadium-mast")
            {
                At = new(0, 3.1f),
                SortLayer = -10,
                Order = -950,
            },
            new SceneObject("Beam", at: new(0, 9), turn: 180 + lean)
            {
                new Sprite("stadium-beam")
                {
                    At = new(0, 3),
                    SortLayer = -10,
                    Order = -949,
                },
                new Sway { Degrees = 7, Seconds = 9 },
            },
        };

    private static Sprite Strip(string drawing, float foot, float height, int order, float below = 0) =>
        new(drawing)
        {
            At = new(0, foot + height / 2),
            Size = new(Width, height),
            Tiled = true,
            Beyond = (0, below),
            SortLayer = -10,
            Order = order,
        };
}
