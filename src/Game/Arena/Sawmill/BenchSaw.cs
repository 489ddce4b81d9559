using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A saw blade that comes up at one end of the bench, runs to the other and returns under it. It hurts and flings whoever is in its way.</summary>
internal static class BenchSaw
{
    private const float Radius = 1.75f,
        Hidden = -3.6f,
        Up = -0.2f;

    private static readonly HitSounds Rip = new()
    {
        Hit =
        [
            new(
                "bench saw bites",
                s => s.Saw(0.35f, 900, 420).Thick(0.4f).Drive(4).Tremble(38).And.Noise(0.3f).Band(2600, 1200).Volume(0.8f)
            ),
        ],
    };

    /// <param name="reach">How far from the middle it turns.</param>
    public static SceneObject Build(float reach)
    {
        Vector2[] way = [new(reach, Hidden), new(-reach, Hidden), new(-reach, Up), new(reach, Up)];
        var sparks = new Particles("ray")
        {
            Aligned = true,
            Speed = (12, 34),
            Size = (0.6f, 1.4f),
            Drag = 5,
            Gravity = 1,
            Tint = new(255, 210, 110),
            SortLayer = 10,
        };
        return new SceneObject("Saw", Layer.Lava, way[0], tag: Tags.Hazard)
        {
            new Circle(Radius),
            new Sprite("mill-saw") { Order = -1 },
            new RepellingSurface
            {
                Speed = 38,
                HitSounds = Rip,
                Spray = sparks,
            },
            new AreaDamage { Damage = 0.3f },
            new SawSpin(),
            new EitherEnd { Way = way },
            new SawDust(),
            new SceneObject("Sparks") { sparks },
        }.Moved(new RingFollower { Waypoints = way, Speed = 5.5f });
    }
}
