using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A jousting lance in both hands. Its point hurts, and nobody else reaches as far; its owner charges with it, or spins it with lightning at its tip.</summary>
public sealed class Lance() : Weapon(WeaponKind.Lance, "lance", "LANCE", "THƯƠNG KỴ SĨ")
{
    public const float TipAt = 4.7f,
        SecondGripAt = -0.9f;

    public static readonly Clip Gallop = new(
        "lance charge",
        s =>
            s.Sine(0.12f, 130, 60)
                .Drive(4)
                .And.Sine(0.12f, 150, 60)
                .At(0.11f)
                .Drive(4)
                .And.Sine(0.12f, 130, 60)
                .At(0.28f)
                .Drive(4)
                .And.Sine(0.12f, 150, 60)
                .At(0.39f)
                .Drive(4)
                .And.Noise(0.6f)
                .Band(300, 1400, 2)
                .Rise(0.4f)
                .Volume(0.5f)
                .And.Square(0.18f, 392)
                .Low(1800)
                .Volume(0.3f)
                .And.Square(0.3f, 587)
                .At(0.18f)
                .Low(2200)
                .Volume(0.3f)
    );

    public static readonly Clip Impact = new(
        "lance impact",
        s =>
            s.Noise(0.12f)
                .Band(1900, 500)
                .Drive(4)
                .And.Sine(0.45f, 150, 34)
                .Drive(5)
                .Room(0.25f)
                .And.Triangle(0.2f, 520, 180)
                .Drive(3)
                .Volume(0.6f)
    );

    public static readonly Clip Storm = new(
        "lance lightning",
        s =>
            s.Saw(1.3f, 95, 190)
                .Tremble(31, 0.8f)
                .Drive(3)
                .Low(3200)
                .Rise(0.1f)
                .Hold(0.7f)
                .Volume(0.6f)
                .And.Noise(1.3f)
                .Band(2500, 5500, 3)
                .Tremble(17, 0.9f)
                .Hold(0.7f)
                .Volume(0.5f)
    );

    public static readonly Clip Zap = new(
        "lance zap",
        s => s.Square(0.16f, 2100, 180).Drive(2).Low(5000).And.Noise(0.14f).High(2500).Tremble(60, 0.9f)
    );

    private static readonly HitSounds Thrusts = new()
    {
        Clash =
        [
            new(
                "lance clash",
                s => s.Triangle(0.14f, 360, 240).Drive(3).And.Metal(0.5f, 1120).Volume(0.6f).Room(0.2f).And.Noise(0.04f).Low(3000)
            ),
        ],
        Hit =
        [
            new(
                "lance thrust",
                s =>
                    s.Sine(0.26f, 150, 40)
                        .Drive(5)
                        .And.Noise(0.26f)
                        .At(0.02f)
                        .Band(2600, 1300, 3)
                        .Tremble(44, 1)
                        .Volume(0.6f)
                        .And.Triangle(0.08f, 360, 240)
            ),
            new(
                "lance stab",
                s =>
                    s.Sine(0.22f, 190, 50)
                        .Drive(4)
                        .And.Noise(0.2f)
                        .At(0.02f)
                        .Band(3400, 1900, 3)
                        .Tremble(53, 1)
                        .Volume(0.6f)
                        .And.Triangle(0.08f, 480, 300)
            ),
        ],
    };

    // By number: the charge, the lightning.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [36, 75],
        CooldownSteps = [190, 230],
        ReadyColours = [new(0xff, 0xb0, 0x3a), new(0x6c, 0xf4, 0xff)],
        RestColour = Color.Black,
        FiringHints = [new(4, 13), FiringHint.Shield],
    };

    public override string Trick =>
        Texts.In("you charge, or spin it with lightning at its tip", "bạn xung phong, hoặc xoay thương với tia sét");

    public override SceneObject Build()
    {
        var point = new Sprite("lance-point") { At = new(0, -0.25f), Order = 2 };
        var second = new Hinge { Anchor = new(0, SecondGripAt) };
        var spark = new SceneObject("Spark", at: new(0, TipAt))
        {
            new Particles("ray")
            {
                Rate = 26,
                Life = (0.08f, 0.2f),
                Speed = (2, 6),
                Size = (0.15f, 0.3f),
                Aligned = true,
                Tint = new(0x6c, 0xf4, 0xff),
                Order = 3,
            },
        };
        return new("Lance", Layer.Weapon0)
        {
            new Body
            {
                Mass = 0.16f,
                Continuous = true,
                AngularDrag = 2,
            },
            new Hinge(),
            second,
            new Sprite("lance") { At = new(0, 1.6f) },
            new SceneObject("Pennant", at: new(0, 2.9f))
            {
                new Sprite("lance-pennant") { At = new(-0.62f, -0.1f), Order = -1 },
                new TeamTint(),
            },
            new HeldLance
            {
                Takes = Limbs.Hands,
                SecondGripJoint = second,
                Data = Numbers,
                ReadySprite = point,
                Sparks = spark,
            },
            new LanceCharge(),
            new LanceWhirl(),
            new SceneObject("Shaft", Layer.Weapon0)
            {
                new Polygon(new(-0.3f, 0.55f), new(0.3f, 0.55f), new(0.1f, 4.1f), new(-0.1f, 4.1f)),
                new WeaponDamage
                {
                    Damage = 0.04f,
                    LimbPush = 10,
                    SmallLimbPush = 6,
                    HeadPush = 8,
                    WeaponPush = 8,
                    HitSounds = Materials.Wood,
                },
            },
            new SceneObject("Point", Layer.Weapon0, new(0, TipAt))
            {
                new Polygon(new(-0.14f, -0.7f), new(0.14f, -0.7f), new(0, 0)),
                point,
                new WeaponDamage
                {
                    Damage = 0.081f,
                    Recovery = 9,
                    LimbPush = 36,
                    SmallLimbPush = 18,
                    HeadPush = 24,
                    WeaponPush = 9,
                    HitSounds = Thrusts,
                },
                new Trail
                {
                    Edge = new(0, -1.2f),
                    Life = 0.12f,
                    Colours = Trails.Air,
                },
            },
            spark,
        };
    }

    /// <summary>The wind before the point in a charge.</summary>
    public static SceneObject Wind() =>
        new("Wind", at: new(0, TipAt))
        {
            new Particles("ray")
            {
                Rate = 70,
                Life = (0.15f, 0.3f),
                Speed = (8, 16),
                Spread = 50,
                Size = (0.3f, 0.7f),
                Radius = 0.5f,
                Aligned = true,
                Drag = 2,
            },
            new Trail
            {
                Life = 0.3f,
                StartWidth = 0.9f,
                Colours = Trails.Fading(0.7f),
                Order = -3,
            },
            new TeamTint(),
        };

    /// <summary>What a charge ends in.</summary>
    public static SceneObject Clash() => Blast.Build(1.9f, 0.11f, 200, Impact, "flash");

    /// <summary>Lightning at the tip: it stiffens whom it touches, and throws weapons back.</summary>
    public static SceneObject Orb()
    {
        var flash = Shot.Flash("lance-orb", 0.5f, 1.7f, seconds: 0.25f);
        return new("Orb", Layer.Ability0, new(0, TipAt))
        {
            new Circle(0.95f) { IsTrigger = true },
            new ElectricBlade
            {
                Damage = 0.064f,
                HitSound = Zap,
                HitEffect = flash,
            },
            new Particles("ray")
            {
                Rate = 90,
                Life = (0.1f, 0.25f),
                Speed = (3, 11),
                Size = (0.25f, 0.55f),
                Radius = 0.5f,
                Aligned = true,
                Drag = 2,
                Tint = new(0x9c, 0xf8, 0xff),
            },
            new Trail
            {
                Life = 0.28f,
                StartWidth = 1.1f,
                EndWidth = 0.1f,
                Colours = new((0, new(0xd8, 0xff, 0xff, 0xd0)), (0.5f, new(0x40, 0xc8, 0xff, 0x90)), (1, new(0x40, 0x60, 0xff, 0))),
                Order = -3,
            },
            new SceneObject("Ball")
            {
                new Sprite("lance-orb") { Order = 4 },
                new Crackle(),
            },
            flash,
        };
    }
}
