using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Let go it is drawn and shoots what lies in its pouch: a star that bursts, a snowball that grows, a rocket that runs off with somebody, or two balls on a rubber band.</summary>
public sealed class Slingshot() : Weapon(WeaponKind.Slingshot, "slingshot", "SLINGSHOT", "NÁ CAO SU")
{
    /// <summary>The tips of the fork, from the grip.</summary>
    public static readonly Vector2 LeftTip = new(-0.7f, 1.5f),
        RightTip = new(0.7f, 1.5f);

    /// <summary>How hard each shot is pulled down, by number.</summary>
    public static readonly float[] Weights = [1.6f, 1.6f, 1.2f, 0];

    /// <summary>The number of the two balls.</summary>
    public const int Pair = 3;

    /// <summary>Of a shot that stays with somebody.</summary>
    private const int StepsBetweenHits = 45;

    public static readonly Clip Draw = new(
        "slingshot drawn",
        s => s.Saw(0.3f, 90, 260).Low(1400).Tremble(38, 0.6f).Rise(0.1f).And.Noise(0.25f).Band(900, 2200).Volume(0.3f)
    );
    public static readonly Clip Snap = new(
        "slingshot snap",
        s => s.String(0.3f, 196).Drive(4).And.Noise(0.2f).Band(4200, 900, 2).Drive(2).And.Sine(0.12f, 420, 90).Drive(3)
    );
    public static readonly Clip Ignite = new(
        "rocket lit",
        s => s.Noise(0.9f).Band(500, 2400, 2).Rise(0.05f).Hold(0.5f).Drive(2).And.Sine(0.8f, 900, 2300).Vibrato(12, 0.5f).Volume(0.35f)
    );
    public static readonly Clip Caught = new(
        "rubber catches",
        s => s.Sine(0.4f, 160, 480).Vibrato(16, 3).Drive(2).And.String(0.3f, 120).Drive(3)
    );

    private static readonly Clip Burst = new(
        "star bursts",
        s => s.Sine(0.6f, 140, 30).Drive(4).Room(0.3f).And.Noise(0.5f).Low(2800, 250).Drive(2).And.Metal(0.7f, 2100).At(0.04f).Volume(0.3f)
    );

    private static readonly HitSounds Knocks = new()
    {
        Clash = Materials.Wood.Clash,
        Hit =
        [
            new(
                "fork knock",
                s => s.Triangle(0.14f, 520, 190).Drive(3).And.Sine(0.2f, 200, 55).Drive(3).And.String(0.25f, 240).Volume(0.4f)
            ),
        ],
    };

    private static readonly HitSounds Pops = new()
    {
        Clash = [new("ball off", s => s.Sine(0.14f, 700, 260).Drive(2))],
        Hit =
        [
            new(
                "ball smacks",
                s =>
                    s.Sine(0.24f, 230, 430)
                        .Drive(2)
                        .And.Noise(0.04f)
                        .Band(1700, 700)
                        .Drive(2)
                        .And.Sine(0.14f, 190, 60)
                        .Drive(3)
                        .Volume(0.6f)
            ),
        ],
    };

    private static readonly HitSounds Snows = new()
    {
        Clash = [new("snow off", s => s.Noise(0.12f).Low(2400, 700))],
        Hit = [new("snow thump", s => s.Noise(0.25f).Low(2600, 400).Drive(2).And.Sine(0.25f, 130, 42).Drive(4))],
    };

    // The star, the snowball, the rocket, the pair.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [26],
        CooldownSteps = [110, 120, 140, 140],
        ReadyColours = [new(0xff, 0x6a, 0x3c), new(0xbf, 0xea, 0xff), new(0xff, 0x5a, 0xa8), new(0xc0, 0x7a, 0xff)],
        FiringHints = [new(0, 9)],
    };

    private static readonly Gradient Fire = new((0, new(0xff, 0xf4, 0xb0)), (0.4f, new(0xff, 0x9d, 0x2e)), (1, new(0xe8, 0x30, 0x6a, 0)));

    public override string Trick =>
        Texts.In("a star, a snowball, a rocket, or two tied balls", "ngôi sao, bóng tuyết, tên lửa, hoặc bóng đôi");

    public override SceneObject Build()
    {
        var next = Floating.Sign("sling-stone", new(0.8f)).Hidden();
        return new("Slingshot", Layer.Weapon0)
        {
            new Body { Mass = 0.08f, Continuous = true },
            new Polygon(new(-0.2f, -0.6f), new(0.2f, -0.6f), new(0.85f, 1.5f), new(-0.85f, 1.5f)),
            new Hinge { Limited = true, Reference = 90 },
            new Sprite("slingshot") { At = new(0, 0.4f) },
            new WeaponDamage
            {
                Damage = 0.061f,
                Recovery = 6,
                LimbPush = 22,
                SmallLimbPush = 12,
                HeadPush = 16,
                WeaponPush = 6,
                HitSounds = Knocks,
            },
            new HeldSlingshot
            {
                Takes = Limbs.Hands,
                FiresByStick = true,
                Data = Numbers,
                SteeringForce = 240,
                Next = next,
                Looks = ["sling-stone", "sling-snow", "sling-rocket", "sling-pair"],
            },
            new SlingshotShot { Kinds = 3 },
            new SlingshotPair(),
            SlingshotBand.Build(),
            next,
        };
    }

    /// <summary>Bursts a moment after its first touch.</summary>
    public static SceneObject Star()
    {
        var star = Shot("Star", "sling-stone", Pops, 0.3f, 0.08f, 60, gravity: Weights[0]);
        star.Add(new EndsAfterTouch());
        star.Add(new LeavesBehind { Remains = Blast.Build(2.9f, 0.08f, 330, Burst), KeepsRotation = false });
        star.Add(
            new Particles("ray")
            {
                Rate = 60,
                Life = (0.15f, 0.35f),
                Speed = (1, 3),
                Size = (0.2f, 0.45f),
                Colours = Fire,
                Order = -1,
            }
        );
        return star;
    }

    /// <summary>Rolls on, and grows.</summary>
    public static SceneObject Snow()
    {
        var snow = Shot("Snowball", "sling-snow", Snows, 0.3f, 0.1f, 70, gravity: Weights[1], life: 130);
        snow.Add(new SlingshotSnowball());
        snow.Add(
            new LeavesBehind
            {
                Remains = new("Flakes")
                {
                    new Particles("sling-snow")
                    {
                        Burst = 22,
                        Speed = (3, 13),
                        Drag = 2,
                        Gravity = 1.5f,
                        Radius = 0.7f,
                        Size = (0.2f, 0.6f),
                        Shrink = 0.3f,
                        Life = (0.3f, 0.8f),
                        HidesWhenDone = true,
                    },
                },
                KeepsRotation = false,
            }
        );
        return snow;
    }

    /// <summary>Lit by the first touch, it hooks whom it meets.</summary>
    public static SceneObject Rocket()
    {
        var fire = new SceneObject("Fire", at: new(0, -0.7f))
        {
            new Particles("puff")
            {
                Rate = 90,
                Life = (0.2f, 0.5f),
                Speed = (0, 2),
                Size = (0.3f, 0.7f),
                Shrink = 0.2f,
                Colours = Fire,
                Order = -1,
            },
        }.Hidden();
        var line = Cord.Build(0.1f, new(0xff, 0xc2, 0x1a));
        var rocket = Shot("Rocket", "sling-rocket", Pops, 0.32f, 0.1f, 20, gravity: Weights[2], life: 120);
        rocket.Add(new SlingshotRocket { Flame = fire, Tether = line });
        rocket.Add(new LeavesBehind { Remains = Weapons.Shot.Flash("blast-core", 0.5f, 1.6f, 0.2f) });
        rocket.Add(fire);
        rocket.Add(line);
        return rocket;
    }

    /// <summary>One of the two balls; the first of them spans the band.</summary>
    public static SceneObject Ball() =>
        Shot("Ball", "sling-ball", Pops, 0.3f, 0.09f, 30, gravity: Weights[Pair], life: RubberBand.LifeSteps);

    private static SceneObject Shot(
        string name,
        string drawing,
        HitSounds sounds,
        float radius,
        float damage,
        float push,
        float gravity,
        int life = 100
    ) =>
        new(name, Layer.Ability0)
        {
            new Body
            {
                Mass = 0.2f,
                Gravity = gravity,
                Continuous = true,
            },
            new Circle(radius) { Bounce = 0.4f },
            new Sprite(drawing),
            new Trail
            {
                Life = 0.18f,
                StartWidth = radius * 1.6f,
                Colours = Trails.Fading(0.6f),
                Order = -2,
            },
            new WeaponDamage
            {
                HitsOnlyBodies = true,
                Damage = damage,
                Recovery = StepsBetweenHits,
                LimbPush = push,
                SmallLimbPush = push / 2,
                HeadPush = push * 0.6f,
                HitSounds = sounds,
            },
            new Lifetime { Steps = life },
        };
}
