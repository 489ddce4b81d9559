using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A round bronze sun that stops every blow. It grows into a wall that rams, flies off and bounces home, or throws weapons back with its burning rim.</summary>
public sealed class Shield() : Weapon(WeaponKind.Shield, "buckler", "SHIELD", "KHIÊN")
{
    private static readonly Vector2 MiddleAt = new(0, 0.95f);

    public static readonly Clip Swells = new(
        "shield grows",
        s =>
            s.Sine(0.7f, 70, 210)
                .Drive(3)
                .Rise(0.05f)
                .And.Metal(1.2f, 410)
                .Room(0.35f)
                .And.Noise(0.5f)
                .Low(600, 2400)
                .Rise(0.2f)
                .Volume(0.5f)
    );

    public static readonly Clip Flies = new(
        "shield thrown",
        s => s.Noise(0.7f).Band(900, 2600, 4).Rise(0.04f).Tremble(19, 0.7f).And.Metal(0.8f, 1240).Tremble(19, 0.6f).Volume(0.4f)
    );

    public static readonly Clip Burns = new(
        "shield burns",
        s =>
            s.Noise(1).Band(700, 3600, 2).Rise(0.08f).Hold(0.4f).Tremble(33, 0.6f).And.Saw(0.9f, 110, 165).Low(1500).Rise(0.1f).Volume(0.6f)
    );

    private static readonly Clip Sear = new(
        "shield sears",
        s => s.Noise(0.3f).High(3200).Tremble(40, 0.8f).And.Sine(0.2f, 260, 70).Drive(4)
    );

    private static readonly HitSounds Gong = new()
    {
        Clash =
        [
            new("shield gong", s => s.Metal(1.3f, 520).Room(0.3f).And.Metal(0.8f, 830).Volume(0.5f).And.Sine(0.2f, 140, 70).Drive(3)),
            new("shield clang", s => s.Metal(1.1f, 610).Room(0.3f).And.Metal(0.6f, 1270).Volume(0.5f).And.Noise(0.03f).Low(2800)),
        ],
        Hit =
        [
            new(
                "shield bash",
                s => s.Sine(0.24f, 170, 42).Drive(4).And.Metal(0.8f, 262).Room(0.15f).Volume(0.6f).And.Noise(0.05f).Low(1600).Volume(0.7f)
            ),
        ],
    };

    // The ram, the throw, the burning rim.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [70, 110, 120],
        CooldownSteps = [210, 220, 230],
        ReadyColours = [new(0x7d, 0xff, 0xa8), new(0x6c, 0xd4, 0xff), new(0xff, 0x6a, 0x2e)],
        RestColour = Color.White,
        FiringHints = [new(0, 8), new(2, 14), FiringHint.Shield],
    };

    public override string Trick => Texts.In("it grows and rams, flies, or burns", "khiên lớn lên húc, bay đi, hoặc bốc cháy");

    public override SceneObject Build()
    {
        var eye = new Sprite("buckler-eye") { At = MiddleAt, Order = 2 };
        return new("Shield", Layer.Weapon0)
        {
            new Body { Mass = 0.16f, Continuous = true },
            new Circle(1.15f)
            {
                At = MiddleAt,
                Bounce = 0.9f,
                Friction = 0.1f,
            },
            Wrist.Within(10),
            new Sprite("buckler") { At = MiddleAt },
            eye,
            new Trail
            {
                At = new(0, 2.1f),
                Edge = new(0, 0.4f),
                Life = 0.14f,
                Colours = Trails.Air,
            },
            new WeaponDamage
            {
                Damage = 0.089f,
                Recovery = 6,
                LimbPush = 45,
                SmallLimbPush = 20,
                HeadPush = 26,
                WeaponPush = 16,
                HitSounds = Gong,
            },
            new HeldWeapon
            {
                Data = Numbers,
                SteeringForce = 500,
                ReadySprite = eye,
            },
            new ShieldGrowth(),
            new ShieldThrow(),
            new ShieldBurn(),
        };
    }

    /// <summary>The burning rim: it sears whom it touches, and what strikes it is thrown back.</summary>
    public static SceneObject Rim()
    {
        var flash = Shot.Flash("flash", 0.8f, 2.4f);
        return new("Rim", Layer.Ability0, MiddleAt)
        {
            new Circle(1.6f) { IsTrigger = true },
            new Particles("buckler-flame")
            {
                Rate = 90,
                Radius = 1.25f,
                Speed = (0.5f, 3),
                Life = (0.2f, 0.45f),
                Size = (0.45f, 0.9f),
                Shrink = 0.2f,
                Gravity = -1.5f,
                Order = -1,
                Colours = Flames,
            },
            new ElectricBlade
            {
                Damage = 0.146f,
                HitSound = Sear,
                HitEffect = flash,
            },
            new SceneObject("Corona")
            {
                new Sprite("buckler-corona") { Order = -1 },
                new Turning(160),
            },
            flash,
        };
    }

    private static readonly Gradient Flames = new((0, new(0xff, 0xf4, 0xb0)), (0.4f, new(0xff, 0xa0, 0x2e)), (1, new(0xe8, 0x30, 0x2a, 0)));
}
