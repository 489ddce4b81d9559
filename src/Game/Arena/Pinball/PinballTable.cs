using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>The table itself: its field, the frame with its lamps, the floor, and the drain between the flippers.</summary>
internal static class PinballTable
{
    private const float Bottom = -14;
    private const int Bulbs = 30;

    private static readonly Vector2 Middle = new(0, 9);
    private static readonly Vault Frame = new(Half: 24, Bottom, Shoulder: 17, Rise: 12) { Bounce = 0.3f };

    private static readonly HitSounds Lost = new()
    {
        Hit =
        [
            new(
                "pinball lost",
                s =>
                    s.Square(0.16f, 520, 390)
                        .Low(3000)
                        .And.Square(0.16f, 390, 260)
                        .At(0.16f)
                        .Low(3000)
                        .And.Square(0.3f, 260, 110)
                        .At(0.32f)
                        .Low(3000)
            ),
        ],
    };

    public static SceneObject Build()
    {
        List<Sprite> bulbs = [];
        for (var i = 0; i < Bulbs; i++)
            bulbs.Add(new("pinball-bulb") { At = Frame.OnArch(i / (Bulbs - 1f), 1.3f), Order = 22 });
        return new("Table")
        {
            new Sprite("pinball-field") { At = Middle, Order = -400 },
            new Sprite("pinball-frame") { At = Middle, Order = 20 },
            bulbs,
            new RunningLight { Lamps = [.. bulbs] },
            Frame.Build(),
            Floor(-1),
            Floor(1),
            Drain(new(0, -7), width: 14),
        };
    }

    private static SceneObject Floor(int side) =>
        new("Floor", Layer.Ground, tag: Tags.Ground)
        {
            new Polygon(
                new(side * 19.4f, 0),
                new(side * 9.5f, 0),
                new(side * 9.1f, -0.3f),
                new(side * 6, -8.4f),
                new(side * 6, Bottom),
                new(side * 19.4f, Bottom)
            ),
            new Sprite("pinball-floor") { At = new(side * 15.1f, -6.9f), FlipX = side > 0 },
        };

    private static SceneObject Drain(Vector2 at, float width)
    {
        var sparks = new Particles("pinball-spark")
        {
            Speed = (8, 22),
            Gravity = 1,
            Life = (0.5f, 1),
            Size = (0.4f, 0.9f),
            Tint = new(255, 150, 220),
            SortLayer = 10,
        };
        return new("Drain", Layer.Lava, at)
        {
            new Box(width, 7) { At = new(0, -3.5f) },
            new KillZone
            {
                ThrowsToGround = true,
                Harm = 0.2f,
                HitSounds = Lost,
                Spray = sparks,
            },
            new Sprite("pinball-drain")
            {
                At = new(0, -3.3f),
                Size = new(width, 7),
                Tiled = true,
                Order = -5,
            },
            new SceneObject("Sparks") { sparks },
        };
    }
}
