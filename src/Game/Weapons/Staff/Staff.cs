using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A cane of bamboo in both hands that still grows: it shoots up to more than twice its length, and lifts its owner where it meets the ground.</summary>
public sealed class Staff() : Weapon(WeaponKind.Staff, "staff", "STAFF", "GẬY TRE")
{
    /// <summary>The ends, from the grip.</summary>
    public const float Top = 2.55f,
        Bottom = -1.85f;

    public static readonly Clip Grow = new(
        "staff grows",
        s =>
            s.Triangle(1.2f, 140, 620)
                .Tremble(19, 0.8f)
                .Drive(3)
                .Rise(0.05f)
                .Hold(0.8f)
                .Volume(0.6f)
                .And.Noise(1.2f)
                .Band(500, 2600, 4)
                .Tremble(19, 0.9f)
                .Hold(0.8f)
                .Volume(0.5f)
    );

    private static readonly HitSounds Bamboo = new()
    {
        Clash =
        [
            new("bamboo clack", s => s.Triangle(0.13f, 780, 640).Drive(2).Room(0.2f).And.Sine(0.18f, 390, 330).And.Noise(0.02f).Band(2600)),
            new("bamboo tock", s => s.Triangle(0.12f, 930, 760).Drive(2).Room(0.2f).And.Sine(0.18f, 465, 400).And.Noise(0.02f).Band(2900)),
        ],
        Hit =
        [
            new(
                "bamboo whack",
                s =>
                    s.Sine(0.18f, 540, 510)
                        .Hold(0.02f)
                        .Drive(2)
                        .And.Sine(0.1f, 1420)
                        .Volume(0.5f)
                        .And.Sine(0.16f, 200, 55)
                        .Drive(3)
                        .Volume(0.7f)
            ),
            new(
                "bamboo thwack",
                s =>
                    s.Sine(0.16f, 690, 650)
                        .Hold(0.02f)
                        .Drive(2)
                        .And.Sine(0.09f, 1810)
                        .Volume(0.5f)
                        .And.Sine(0.15f, 220, 60)
                        .Drive(3)
                        .Volume(0.7f)
            ),
        ],
    };

    /// <summary>On the ground; one of them is heard.</summary>
    public static readonly Clip[] Plants =
    [
        new("staff planted", s => s.Triangle(0.16f, 260, 130).Drive(4).And.Sine(0.22f, 140, 60).Drive(3).And.Noise(0.05f).Band(1400, 700)),
        .. Bamboo.Clash,
    ];

    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [StaffGrowth.AllSteps],
        CooldownSteps = [170],
        ReadyColours = [new(0x9c, 0xff, 0x4a)],
        RestColour = new(0.8f, 0.8f, 0.8f),
        FiringHints = [new(0, 8)],
    };

    public override string Trick => Texts.In("it shoots up to twice its length, and lifts you", "gậy mọc dài gấp đôi và đẩy bạn lên");

    public override SceneObject Build()
    {
        var leaf = new Sprite("staff-leaf") { At = new(0.5f, 0.15f), Order = -1 };
        var second = new Hinge { Anchor = new(0, -0.75f) };
        return new("Staff", Layer.Weapon0)
        {
            new Body { Mass = 0.1f, Continuous = true },
            new Box(0.3f, Top - Bottom) { At = new(0, (Top + Bottom) / 2), Friction = 0.9f },
            new Hinge(),
            second,
            new Sprite("staff") { At = new(0, 0.2f) },
            new SceneObject("Cap", at: new(0, 2.4f))
            {
                new Sprite("staff-cap") { Order = 1 },
                new TeamTint(),
            },
            new SceneObject("Foot", at: new(0, -1.85f), turn: 180)
            {
                new Sprite("staff-cap") { Order = 1 },
                new TeamTint(),
            },
            new SceneObject("Leaf", at: new(0.08f, 1.5f)) { leaf },
            new WeaponDamage
            {
                Damage = 0.076f,
                Recovery = 4,
                LimbPush = 12,
                SmallLimbPush = 9,
                HeadPush = 11,
                WeaponPush = 12,
                HitSounds = Bamboo,
            },
            new Trail
            {
                At = new(0, 2.4f),
                Edge = new(0, 1),
                Life = 0.14f,
                Colours = Trails.Air,
            },
            new Trail
            {
                At = new(0, -1.8f),
                Edge = new(0, -0.9f),
                Life = 0.1f,
                Colours = Trails.Air,
            },
            new HeldStaff
            {
                Takes = Limbs.Hands,
                SecondGripJoint = second,
                Data = Numbers,
                SteeringForce = 500,
                ReadySprite = leaf,
            },
            new StaffGrowth(),
        };
    }

    /// <summary>What flies off a cane that grows.</summary>
    public static SceneObject Leaves() =>
        new("Leaves", at: new(0, 1))
        {
            new Particles("staff-leaf")
            {
                Rate = 26,
                Radius = 0.8f,
                Life = (0.3f, 0.7f),
                Speed = (1, 5),
                Size = (0.25f, 0.5f),
                Gravity = 0.4f,
                Drag = 1,
                Order = 2,
                Colours = new((0, new(0xc8, 0xff, 0x70)), (0.7f, new(0x6c, 0xd0, 0x40)), (1, new(0x6c, 0xd0, 0x40, 0))),
            },
        };
}
