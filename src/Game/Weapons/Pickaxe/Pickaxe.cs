using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A miner's pickaxe that wakes the mountain: a piston out of the ground, a row of spikes, or a rock from above. A sign over its owner's head tells which.</summary>
public sealed class Pickaxe() : Weapon(WeaponKind.Pickaxe, "pickaxe", "PICKAXE", "CUỐC CHIM")
{
    private const float HeadAt = 2.55f;

    public static readonly Clip Strike = new(
        "pickaxe strikes the ground",
        s => s.Metal(0.5f, 1450).Drive(2).Room(0.2f).And.Noise(0.3f).Low(1500, 250).Drive(3).And.Sine(0.4f, 95, 36).Drive(4)
    );

    public static readonly Clip Whistle = new(
        "pickaxe rock falls",
        s =>
            s.Triangle(0.8f, 1300, 330)
                .Volume(0.5f)
                .And.Metal(0.4f, 1450)
                .Drive(2)
                .And.Noise(0.8f)
                .Band(1800, 500, 4)
                .Rise(0.6f)
                .Volume(0.6f)
    );

    public static readonly Clip Thump = new(
        "pickaxe piston",
        s => s.Noise(0.2f).Band(2600, 700).Drive(3).And.Metal(0.35f, 300).Drive(3).And.Sine(0.2f, 170, 60).Drive(4)
    );

    private static readonly Clip Crack = new(
        "pickaxe spike",
        s => s.Noise(0.14f).Band(1700, 400).Drive(4).And.Triangle(0.16f, 420, 110).Drive(3)
    );

    private static readonly HitSounds Picks = new()
    {
        Clash = [new("pickaxe clink", s => s.Metal(0.7f, 1620).Room(0.2f).And.Metal(0.5f, 2480).Volume(0.5f).And.Noise(0.03f).High(2600))],
        Hit =
        [
            new(
                "pickaxe hacks",
                s => s.Metal(0.22f, 1850).Volume(0.5f).And.Noise(0.09f).Band(2300, 600).Drive(3).And.Sine(0.2f, 180, 45).Drive(4)
            ),
            new(
                "pickaxe digs",
                s =>
                    s.Noise(0.1f)
                        .Band(1500, 400)
                        .Drive(3)
                        .And.Sine(0.2f, 150, 40)
                        .Drive(4)
                        .And.Noise(0.3f)
                        .At(0.06f)
                        .Band(2400, 1300, 4)
                        .Tremble(37, 1)
                        .Volume(0.4f)
            ),
        ],
    };

    // By number: the piston, the spikes, the rock.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [10, 34, 10],
        CooldownSteps = [180, 170, 230],
        RestColour = new(0xa4, 0xa8, 0xc4),
        FiringHints = [new(2, 8), new(0, 8), new(2, 10)],
    };

    public override string Trick => Texts.In("a piston, a row of spikes, or a falling rock", "cột đá, hàng gai, hoặc tảng đá rơi");

    public override SceneObject Build()
    {
        var steel = new Sprite("pickaxe-head") { Order = 1 };
        return new("Pickaxe", Layer.Weapon0)
        {
            new Body { Mass = 0.17f, Continuous = true },
            Wrist.Within(45),
            new Sprite("pickaxe") { At = new(0, 1.1f) },
            new HeldPickaxe
            {
                Data = Numbers,
                SteeringForce = 800,
                ReadySprite = steel,
            },
            new PickaxeAbilities { Kinds = 3 },
            new SceneObject("Handle", Layer.Weapon0)
            {
                new Box(0.24f, 2.2f) { At = new(0, 1.05f) },
                new WeaponDamage { HitSounds = Materials.Wood },
            },
            new SceneObject("Head", Layer.Weapon0, new(0, HeadAt))
            {
                new Polygon(
                    new(-1.45f, -0.5f),
                    new(-0.7f, 0.05f),
                    new(0.7f, 0.05f),
                    new(1.45f, -0.5f),
                    new(0.75f, 0.38f),
                    new(-0.75f, 0.38f)
                ),
                steel,
                new WeaponDamage
                {
                    Damage = 0.122f,
                    Recovery = 10,
                    LimbPush = 55,
                    SmallLimbPush = 24,
                    HeadPush = 34,
                    WeaponPush = 11,
                    HitSounds = Picks,
                    BurstTemplate = static () => Burst.Build(1035, 1.1f),
                },
                new Trail
                {
                    At = new(0, 0.4f),
                    Edge = new(0, -0.4f),
                    Life = 0.15f,
                    Colours = Trails.Air,
                },
            },
        };
    }

    /// <summary>A ram that comes out of the ground again and again, and throws up whoever stands over it.</summary>
    public static SceneObject Piston()
    {
        // It comes out of the ground, and would lift a vehicle with all who are on it.
        var ram = new SceneObject("Ram", Layer.Weapon0)
        {
            new Body { Kind = BodyKind.Kinematic },
            new Box(1.5f, 1.9f) { At = new(0, -0.95f) },
            new Sprite("pickaxe-ram") { At = new(0, -0.95f), Order = -12 },
            new WeaponDamage
            {
                Damage = 0.15f,
                Recovery = 20,
                LimbPush = 20,
                SmallLimbPush = 10,
                HeadPush = 16,
                HitSounds = Materials.Heavy,
            },
            new PistonMove(),
        };
        return new("Piston")
        {
            new SceneObject("Plate")
            {
                new Sprite("pickaxe-plate") { Order = -11 },
                new TeamTint(),
            },
            ram,
            Rubble(),
            new GoesWithGround(),
            new Lifetime { Steps = 235 },
        };
    }

    /// <summary>A spike of rock that shoots out of the ground.</summary>
    public static SceneObject Spike() =>
        new("Spike", Layer.Weapon0)
        {
            new Body { Kind = BodyKind.Kinematic },
            new Polygon(new(-0.62f, -0.2f), new(0.62f, -0.2f), new(0.1f, 2.5f), new(-0.1f, 2.5f)),
            new Sprite("pickaxe-spike") { At = new(0, 1.1f), Order = -10 },
            new RockSpike { Damage = 0.16f, HitSounds = [Crack, .. Picks.Hit] },
            Rubble(),
            new GoesWithGround(),
            new Lifetime { Steps = 62 },
        };

    private static SceneObject Rubble() =>
        new("Rubble")
        {
            new Particles("pickaxe-stone")
            {
                Burst = 9,
                Speed = (3, 9),
                Radius = 0.5f,
                Gravity = 2,
                Size = (0.2f, 0.45f),
                Life = (0.4f, 0.8f),
                Shrink = 0.6f,
                Colours = new((0, Color.White), (0.7f, Color.White), (1, Color.Transparent)),
            },
        };
}
