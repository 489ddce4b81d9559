using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>Goes around the station, out of reach until somebody floats; it bursts into sparks at a touch and throws off.</summary>
internal static class Mine
{
    private static readonly HitSounds Zap = new()
    {
        Hit = [new("mine zaps", s => s.Square(0.35f, 1500, 90).Drive(2).Tremble(43).Low(5000).And.Sine(0.4f, 140, 40).Drive(4))],
    };

    public static SceneObject Build(float begin)
    {
        var way = Ways.Around(new(0, 7.2f), new(22, 9), begin);
        var sparks = new Particles("ray")
        {
            Aligned = true,
            Speed = (10, 28),
            Size = (0.6f, 1.5f),
            Drag = 5,
            Tint = new(255, 110, 130),
            SortLayer = 10,
        };
        return new("Mine's way")
        {
            new SceneObject("Mine", Layer.Lava, way[0], tag: Tags.Hazard)
            {
                new Circle(1) { IsTrigger = true },
                new KillZone
                {
                    Speed = 28,
                    Harm = 0.1f,
                    HitSounds = Zap,
                    Spray = sparks,
                },
                new RingFollower { Waypoints = way, Speed = 3.4f },
                new Sprite("orbit-mine") { Order = -5 },
                new TurningScenery { Speed = 30 },
            },
            new SceneObject("Sparks") { sparks },
        };
    }
}
