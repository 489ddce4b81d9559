using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>What stands and hangs on the stage.</summary>
internal static class Props
{
    private static readonly HitSounds Rasp = new()
    {
        Hit = [new("magic saw", s => s.Saw(0.4f, 1100, 620).Thick(0.3f).Tremble(29).Drive(2).Low(4200).And.Metal(0.5f, 1480).Volume(0.5f))],
    };

    public static SceneObject Stage() =>
        new("Stage", Layer.Ground, tag: Tags.Ground)
        {
            new Polygon(
                new(-12.4f, -0.3f),
                new(-12, 0),
                new(12, 0),
                new(12.4f, -0.3f),
                new(12.4f, -1.7f),
                new(9, -4.6f),
                new(-9, -4.6f),
                new(-12.4f, -1.7f)
            ),
            new Sprite("trick-stage") { At = new(0, -2.6f) },
        };

    /// <summary>Half of a sawn box, with half of somebody in it.</summary>
    public static SceneObject Half(string drawing, float x, float top) =>
        Ground.Board(x, top, 5.6f, new Sprite(drawing) { At = new(0, -1.1f), Order = FighterTemplate.Behind }).Moved();

    /// <summary>Comes down between the halves while they are apart.</summary>
    public static SceneObject Saw()
    {
        var sparks = new Particles("trick-star")
        {
            Speed = (8, 20),
            Gravity = 1,
            Life = (0.5f, 1),
            Size = (0.3f, 0.8f),
            SortLayer = 10,
        };
        return new("Saw's place")
        {
            new SceneObject("Saw", Layer.Lava, new(0, 14), tag: Tags.Hazard)
            {
                new Circle(1.7f) { IsTrigger = true },
                new KillZone
                {
                    Speed = 22,
                    Harm = 0.12f,
                    HitSounds = Rasp,
                    Spray = sparks,
                },
                new Sprite("trick-saw") { Order = 6 },
                new TurningScenery { Speed = -320 },
                new Lift
                {
                    Low = 4,
                    High = 14,
                    Seconds = 5,
                },
            },
            new SceneObject("Sparks") { sparks },
        };
    }

    public static SceneObject Curtain(int side) =>
        new("Curtain", at: new(side * 27, 5))
        {
            new Parallax { Speed = 0.15f, ZoomShare = 0 },
            new Sprite("trick-curtain")
            {
                FlipX = side > 0,
                Tiled = true,
                Beyond = (60, 30),
                Order = -300,
            },
        };
}
