using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Two steel rails with an arc of light between them. Its colour tells what it sends out: a wave that shoves, a ball that numbs, or the blade itself, which burns on in whom it meets.</summary>
public sealed class Lasersword() : Weapon(WeaponKind.Lasersword, "lasersword", "ARC BLADE", "KIẾM HỒ QUANG")
{
    public const float TipAt = 3.2f;

    private static readonly Clip Force = new(
        "arc blade wave",
        s =>
            s.Saw(0.5f, 520, 70)
                .Low(3500, 300)
                .Drive(3)
                .And.Noise(0.45f)
                .Band(900, 3600, 2)
                .Rise(0.06f)
                .Volume(0.8f)
                .Room(0.2f)
                .And.Sine(0.4f, 160, 45)
                .Drive(3)
    );

    private static readonly Clip Electric = new(
        "arc blade spark",
        s => s.Square(0.35f, 340, 1300).Tremble(42, 0.9f).Low(4200).Drive(2).And.Noise(0.3f).High(2800).Tremble(33, 0.9f).Volume(0.6f)
    );

    public static readonly Clip Throw = new(
        "arc blade thrown",
        s => s.Saw(0.9f, 210, 330).Tremble(13, 0.9f).Low(2600).Drive(2).And.Noise(0.7f).Band(1500, 4000, 4).Tremble(13, 0.9f).Volume(0.5f)
    );

    private static readonly Clip Numb = new(
        "arc blade numbs",
        s => s.Square(0.5f, 1600, 200).Tremble(36, 0.9f).Low(4000).Volume(0.7f).And.Noise(0.3f).High(2200).Tremble(45, 0.9f)
    );

    private static readonly HitSounds Sears = new()
    {
        Clash =
        [
            new(
                "arc blade clash",
                s =>
                    s.Saw(0.3f, 420, 180)
                        .Tremble(46, 0.7f)
                        .Drive(3)
                        .Low(4000)
                        .And.Noise(0.16f)
                        .High(2600)
                        .Volume(0.8f)
                        .And.Metal(0.4f, 1850)
                        .Volume(0.5f)
            ),
        ],
        Hit =
        [
            new("arc blade sears", s => s.Noise(0.14f).Band(3800, 900).Drive(3).And.Saw(0.16f, 330, 90).Drive(2).Low(2600)),
            new("arc blade scorches", s => s.Noise(0.18f).Band(3000, 700).Drive(3).And.Saw(0.18f, 260, 80).Drive(2).Low(2200)),
        ],
    };

    // By number: the wave, the ball, the blade itself.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [10, 10, 75],
        CooldownSteps = [150, 170, 190],
        ReadyColours = [new(0xb4, 0x8c, 0xff), new(0xff, 0xf0, 0x5a), new(0xff, 0x5c, 0x8a)],
        RestColour = Color.White,
        FiringHints = [new(0, 8), new(2, 12), new(3, 12)],
    };

    public override string Trick =>
        Texts.In("a wave shoves, a ball numbs, or the blade flies", "sóng đẩy lùi, cầu làm tê, hoặc lưỡi kiếm bay");

    public override SceneObject Build()
    {
        var (light, tip) = (new Sprite("lasersword-light") { At = new(0, 1.85f), Order = 1 }, new SceneObject("Tip", at: new(0, TipAt)));
        return new("Arc blade", Layer.Weapon0)
        {
            new Body { Mass = 0.08f, Continuous = true },
            new Box(0.5f, 2.7f) { At = new(0, 1.85f) },
            Wrist.Within(30),
            new Sprite("lasersword") { At = new(0, 1.2f), Order = 2 },
            light,
            new Trail
            {
                At = new(0, TipAt),
                Edge = new(0, 0.7f),
                Life = 0.14f,
                Colours = Trails.Air,
            },
            new WeaponDamage
            {
                Damage = 0.075f,
                LimbPush = 9,
                SmallLimbPush = 8,
                HeadPush = 8,
                WeaponPush = 7,
                BurstTemplate = static () => Burst.Build(1035, 1.07f),
                HitSounds = Sears,
            },
            new HeldWeapon
            {
                Data = Numbers,
                SteeringForce = 450,
                ReadySprite = light,
            },
            new SceneObject("Arc", at: new(0, 0.6f)) { new Arc { Length = TipAt - 0.6f } },
            new SingleShot
            {
                MakeShot = Wave,
                Pool = 1,
                SpawnPoint = tip,
                KeepsToAim = true,
                ShotSpeed = 24,
                Sound = Force,
                Volume = 0.8f,
            },
            new SingleShot
            {
                MakeShot = Ball,
                Pool = 1,
                SpawnPoint = tip,
                KeepsToAim = true,
                ShotSpeed = 13,
                Sound = Electric,
                Volume = 0.8f,
            },
            new LaserswordThrow(),
            tip,
        };
    }

    /// <summary>The wave: it hardly hurts, and takes along whom and what it meets.</summary>
    private static SceneObject Wave() =>
        new("Wave", Layer.Ability0)
        {
            new Body
            {
                Mass = 0.2f,
                Gravity = 0,
                Drag = 1.5f,
            },
            new Box(3, 1.1f) { IsTrigger = true },
            new AreaEffector
            {
                Angle = 90,
                Own = true,
                Force = 85,
                ByMass = true,
                Mask = Layer.Movable0,
            },
            new AreaDamage
            {
                Damage = 0.09f,
                Pause = 60,
                IsHeard = true,
            },
            new Heading(),
            new SceneObject("Front")
            {
                new Sprite("lasersword-wave") { Order = 2 },
                new Trail
                {
                    At = new(-1.3f, -0.2f),
                    Edge = new(1.3f, -0.2f),
                    Life = 0.16f,
                    Colours = Trails.Fading(0.55f),
                    Order = -2,
                },
                new TeamTint(),
            },
            new Lifetime { Steps = 26 },
        };

    /// <summary>The ball: whoever it passes is stiff for a moment.</summary>
    private static SceneObject Ball() =>
        new("Spark", Layer.Ability0)
        {
            new Body { Mass = 0.2f, Gravity = 0 },
            new Circle(0.8f) { IsTrigger = true },
            new ElectricField { HitSound = Numb, ParalysisSeconds = 0.8f },
            new AreaDamage { Damage = 0.085f, Pause = 60 },
            new Particles("ray")
            {
                Rate = 80,
                Life = (0.1f, 0.25f),
                Speed = (3, 9),
                Size = (0.2f, 0.5f),
                Radius = 0.4f,
                Aligned = true,
                Drag = 2,
                Tint = new(0xff, 0xf0, 0x5a),
            },
            new SceneObject("Look")
            {
                new Sprite("lasersword-spark") { Order = 3 },
                new Crackle(),
            },
            new Lifetime { Steps = 48 },
        };

    /// <summary>Flies off whom the blade burns.</summary>
    public static SceneObject Embers() =>
        new("Embers")
        {
            new Particles("ray")
            {
                Burst = 12,
                Life = (0.15f, 0.35f),
                Speed = (5, 13),
                Size = (0.25f, 0.55f),
                Aligned = true,
                Drag = 4,
                SortLayer = 10,
                HidesWhenDone = true,
            },
            new TeamTint(),
        };
}
