using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>The machine itself: glass on all sides, a floor, and the chute beside it.</summary>
internal static class Cabinet
{
    private const float HalfWidth = 20,
        Bottom = -12,
        Top = 20.4f;

    /// <summary>Where the other machines stand.</summary>
    private const float Hall = 1;

    private static readonly HitSounds Rattle = new()
    {
        Hit =
        [
            new(
                "chute rattles",
                s =>
                    s.Noise(0.7f)
                        .Band(700, 1600)
                        .Tremble(19)
                        .Drive(2)
                        .And.Metal(0.6f, 300)
                        .Volume(0.5f)
                        .And.Square(0.25f, 660, 330)
                        .At(0.3f)
                        .Low(2600)
                        .Volume(0.6f)
            ),
        ],
    };

    public static SceneObject Build(float chute) =>
        new("Cabinet")
        {
            new Sprite("claw-arcade")
            {
                At = new(0, Hall + 12.5f),
                Size = new(220, 25),
                Tiled = true,
                Beyond = (40, 40),
                Order = -600,
            },
            new Sprite("claw-cabinet") { At = new(0, 4.5f), Order = -500 },
            new Sprite("claw-glass") { At = new(0, 4.5f), Order = 60 },
            Wall(new(-HalfWidth - 3, 4), new(6, 40)),
            Wall(new(HalfWidth + 3, 4), new(6, 40)),
            Wall(new(0, Top + 3), new(52, 6)),
            new SceneObject("Floor", Layer.Ground, tag: Tags.Ground)
            {
                new Box(HalfWidth + chute - 3, -Bottom) { At = new((chute - 3 - HalfWidth) / 2, Bottom / 2) },
                new Sprite("claw-toys") { At = new((chute - 3 - HalfWidth) / 2, -3.3f), Order = -3 },
            },
            Chute(new(chute, -5)),
            new Sprite("claw-sign") { At = new(chute, 4.6f), Order = -450 },
        };

    /// <summary>Nobody is a prize: a cushion at its bottom throws everybody out again.</summary>
    private static SceneObject Chute(Vector2 bottom)
    {
        var cushion = new SceneObject("Cushion")
        {
            new Sprite("claw-plate") { At = new(0, -0.5f), Order = -2 },
        };
        return new("Chute", Layer.Lava, bottom)
        {
            new Box(6, 6) { At = new(0, -3) },
            new KillZone
            {
                ThrowDirection = new(0, 0.01f),
                Harm = 0.2f,
                HitSounds = Rattle,
            },
            new Springy { Cap = cushion, Throw = new(3.5f, 17) },
            new Sprite("claw-chute") { At = new(0, 1.7f), Order = -10 },
            cushion,
        };
    }

    private static SceneObject Wall(Vector2 at, Vector2 size) => new("Glass", Layer.Ground, at, tag: Tags.Wall) { new Box(size.X, size.Y) };
}
