using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A large wheel that begins to turn by itself, and two small ones that it drives.</summary>
internal static class ClockWheels
{
    private const int LargeTeeth = 20,
        SmallTeeth = 12;

    /// <summary>From its middle to where its teeth meet those of a small wheel.</summary>
    private const float LargeRadius = 6.5f;

    private static readonly Vector2 Middle = new(0, -6.5f),
        Side = new(9.8f, 3.5f);

    private static readonly HitSounds Bite = new()
    {
        Hit = [new("gears bite", s => s.Metal(0.35f, 420).Drive(2).And.Noise(0.15f).Band(2400, 700).Drive(3).And.Triangle(0.2f, 220, 70))],
    };

    public static SceneObject Build()
    {
        var large = Wheel("gear-large", Middle, LargeTeeth, 7, 5.95f).Moved(new DelayedTurn { DegreesPerStep = 0.4f });
        return new("Wheels")
        {
            large,
            Driven(large, 1),
            Driven(large, -1),
            BetweenWheels(1),
            BetweenWheels(-1),
            Gap(new(14, -1.3f), 1),
            Gap(new(-14, -1.3f), -1),
        };
    }

    /// <summary>One in the background, which drives nothing.</summary>
    public static SceneObject Idle(Vector2 at, int way) =>
        new("Idle wheel", at: at)
        {
            new Sprite("gear-far") { Order = -300 },
            new TurningScenery { Speed = 14 * way },
        };

    private static SceneObject Wheel(string drawing, Vector2 at, int teeth, float outer, float root)
    {
        var wheel = new SceneObject("Wheel", Layer.Ground, at, tag: Tags.Ground) { new Circle(root), new Sprite(drawing) };
        var width = MathF.Tau * outer / teeth;
        for (var i = 0; i < teeth; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / teeth);
            var middle = (outer + root - 0.4f) / 2;
            wheel.Add(new Box(outer - root + 0.4f, width * 0.46f) { At = new(middle * cos, middle * sin), Angle = i * 360f / teeth });
        }
        return wheel;
    }

    private static SceneObject Driven(SceneObject large, int side)
    {
        var ratio = (float)LargeTeeth / SmallTeeth;
        var angle = new Vector2(side * Side.X, Side.Y).Angle();
        // Where a tooth of the large wheel points, the small one has a gap.
        var start = angle * (1 + ratio) + 180 - 180f / SmallTeeth;
        var small = Wheel("gear-small", Middle + new Vector2(side * Side.X, Side.Y), SmallTeeth, 4.4f, 3.35f);
        small.LocalRotation = start;
        return small.Moved(new MeshedWheel { Driver = large, Ratio = -ratio });
    }

    /// <summary>Over the place where the teeth of two wheels meet.</summary>
    private static SceneObject BetweenWheels(int side)
    {
        var along = Vector2.Normalize(Side);
        return Gap(Middle + new Vector2(side * (along.X * LargeRadius - along.Y * 1.3f), along.Y * LargeRadius + along.X * 1.3f), side);
    }

    /// <summary>It hurts whoever slips in, and throws him out again.</summary>
    private static SceneObject Gap(Vector2 at, int side)
    {
        var sparks = new Particles("ray")
        {
            Aligned = true,
            Speed = (8, 24),
            Size = (0.5f, 1.2f),
            Gravity = 1,
            Tint = new(255, 214, 110),
            SortLayer = 10,
        };
        return new("Gap", Layer.Lava, at)
        {
            new Circle(0.65f) { IsTrigger = true },
            new KillZone
            {
                ThrowDirection = new(-0.04f * side, 0.24f),
                Harm = 0.12f,
                HitSounds = Bite,
                Spray = sparks,
            },
            new SceneObject("Sparks") { sparks },
        };
    }
}
