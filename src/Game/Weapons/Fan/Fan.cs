using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A dancer's pair of fans. Every swing blows, and out of a dance come a whirlwind that lifts enemies, or a storm that leaves a road of wind behind it.</summary>
public sealed class Fan() : Weapon(WeaponKind.Fan, "fan", "STORM FANS", "QUẠT BÃO")
{
    public static readonly Clip Unfold = new(
        "fans unfold",
        s => s.Noise(0.14f).Band(2200, 5200, 3).Tremble(60, 0.9f).Drive(2).And.Triangle(0.1f, 900, 1300).At(0.1f).Volume(0.4f)
    );

    public static readonly Clip Gust = new(
        "fan gust",
        s => s.Noise(0.8f).Band(400, 1900, 3).Rise(0.08f).Drive(2).Room(0.2f).And.Sine(0.6f, 260, 620).Vibrato(9, 1).Volume(0.3f)
    );

    public static readonly Clip Storm = new(
        "fan storm",
        s =>
            s.Noise(1.6f)
                .Band(220, 1100, 2)
                .Rise(0.15f)
                .Hold(0.6f)
                .Tremble(6, 0.7f)
                .Drive(3)
                .Room(0.3f)
                .And.Sine(1.2f, 70, 130)
                .Drive(2)
                .Volume(0.6f)
    );

    private static readonly HitSounds Slaps = new()
    {
        Clash = [new("fans clatter", s => s.Noise(0.12f).Band(2600, 1300).Tremble(70, 0.9f).Drive(2).And.Triangle(0.1f, 820, 560))],
        Hit =
        [
            new(
                "fan slap",
                s =>
                    s.Noise(0.09f)
                        .Band(2100, 800)
                        .Drive(2)
                        .And.Sine(0.15f, 230, 70)
                        .Drive(2)
                        .And.Noise(0.3f)
                        .Band(600, 1500, 2)
                        .Volume(0.5f)
            ),
        ],
    };

    // The whirlwind, then the storm.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [64, 70],
        CooldownSteps = [190, 260],
        ReadyColours = [new(0x86, 0xff, 0xe2), new(0xff, 0x9a, 0xd6)],
        RestColour = Color.White,
        FiringHints = [new(0, 15), new(3, 18)],
    };

    public override string Trick =>
        Texts.In("a whirlwind lifts enemies, or a storm carries you", "gió xoáy nhấc địch, hoặc cơn bão đưa bạn đi");

    public override SceneObject Build()
    {
        var (first, second) = (Half("Fan"), Half("Second fan"));
        first.Add(
            new HeldFans
            {
                Takes = Limbs.Hands,
                FiresByStick = true,
                SecondGripJoint = second.Need<Hinge>(),
                Data = Numbers,
                SteeringForce = 300,
                ReadySprite = Silk(first),
                Lights = [Silk(second)],
            }
        );
        first.Add(new FanWhirlwind());
        first.Add(new FanStorm());
        first.Add(second);
        return first;
    }

    /// <summary>A whirlwind that takes enemies up and along.</summary>
    /// <param name="steps">After which it is gone, wherever it got to.</param>
    /// <param name="wind">More that is special about it.</param>
    public static SceneObject Tornado(float size, float damage, float force, int steps, params Component[] wind)
    {
        var funnel = new SceneObject("Funnel")
        {
            new Swirl(),
            new Sprite("wind-funnel") { Size = new Vector2(2.5f, 3.6f) * size, SortLayer = 10 },
            new TeamTint(),
        };
        for (var i = 0; i < 7; i++)
            funnel.Add(
                new SceneObject("Ring", at: new(0, (i - 3) * 0.5f * size))
                {
                    new Sprite("wind-ring")
                    {
                        Size = new Vector2(0.6f + 0.32f * i, 0.45f + 0.05f * i) * size,
                        SortLayer = 10,
                        Order = 1,
                    },
                    new TeamTint(),
                }
            );
        return new("Tornado", Layer.Ability0)
        {
            new Body { Mass = 0.3f, Gravity = 0 },
            new Circle(1.5f * size) { IsTrigger = true },
            new AreaEffector
            {
                Angle = 90,
                Force = force,
                Drag = 4,
                AngularDrag = 1,
                ByMass = true,
                Mask = Layer.Movable0,
            },
            new AreaDamage
            {
                Damage = damage,
                Pause = 25,
                IsHeard = true,
            },
            new Particles("puff")
            {
                Rate = 30,
                Radius = size,
                Life = (0.3f, 0.6f),
                Speed = (1, 4),
                Orbit = 400,
                Size = (0.2f, 0.5f),
                Shrink = 0.2f,
                Order = 20,
            },
            new TornadoWind(),
            new Lifetime { Steps = steps },
            wind,
            funnel,
        };
    }

    /// <summary>A piece of the road that a storm leaves: whoever gets in is blown along it.</summary>
    public static SceneObject RoadPiece()
    {
        var track = new Line
        {
            InWorld = false,
            Width = 0.14f,
            Colour = Color.White.Fade(0.7f),
            Order = 19,
        };
        track.Points.AddRange([new(0, -WindRoad.PieceDistance / 2), new(0, WindRoad.PieceDistance / 2)]);
        return new("Road piece", Layer.Ability0)
        {
            track,
            new TeamTint(),
            new Box(3.2f, 2.8f) { IsTrigger = true },
            new AreaEffector
            {
                Own = true,
                Angle = 90,
                Force = 55,
                Drag = 2,
                ByMass = true,
                Mask = Layer.Movable0,
            },
            new Lifetime { Steps = 110 },
            new SceneObject("Streaks", at: new(0, -1), turn: 90)
            {
                new Particles("wind-streak")
                {
                    Rate = 16,
                    Spread = 8,
                    Radius = 1.3f,
                    Speed = (7, 12),
                    Life = (0.25f, 0.45f),
                    Size = (0.8f, 1.5f),
                    Aligned = true,
                    Order = 20,
                },
                new TeamTint(),
            },
        };
    }

    private static Sprite Silk(SceneObject fan) => fan.Find("Leaf")!.Need<Sprite>();

    private static SceneObject Half(string name) =>
        new(name, Layer.Weapon0)
        {
            new Body { Mass = 0.06f, Continuous = true },
            new Polygon(new(0, 0.3f), new(1.5f, 0.7f), new(1, 1.45f), new(0, 1.78f), new(-1, 1.45f), new(-1.5f, 0.7f)),
            Wrist.Within(15),
            new SceneObject("Leaf")
            {
                new Sprite("fan-leaf") { At = new(0, 1.05f), Order = -1 },
            },
            new Sprite("fan") { At = new(0, 0.55f) },
            new Trail
            {
                At = new(-1.2f, 1.2f),
                Edge = new(1.2f, 1.2f),
                Life = 0.16f,
                Colours = Trails.Air,
            },
            new WeaponDamage
            {
                Damage = 0.049f,
                Recovery = 3,
                LimbPush = 30,
                SmallLimbPush = 14,
                HeadPush = 18,
                WeaponPush = 9,
                HitSounds = Slaps,
                BurstTemplate = static () => Burst.Build(1010, 1.5f, "wind-streak"),
            },
        };
}
