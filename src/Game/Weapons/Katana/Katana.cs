using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A long blade in both hands. It cuts through whoever stands in its way, or breathes a dragon that its owner steers.</summary>
public sealed class Katana() : Weapon(WeaponKind.Katana, "katana", "KATANA", "KIẾM NHẬT")
{
    public static readonly Clip Draw = new(
        "katana drawn",
        s => s.Metal(0.7f, 3100).Rise(0.05f).Room(0.2f).And.Noise(0.35f).Band(3000, 7000, 5).Rise(0.2f).Volume(0.6f)
    );

    public static readonly Clip Cut = new(
        "katana cut",
        s =>
            s.Noise(0.3f)
                .Band(5200, 700, 3)
                .Drive(2)
                .And.Metal(0.9f, 2500)
                .Room(0.3f)
                .Volume(0.5f)
                .And.Sine(0.2f, 320, 70)
                .Drive(2)
                .Volume(0.6f)
    );

    public static readonly Clip Roar = new(
        "katana dragon",
        s =>
            s.Saw(1.1f, 75, 150)
                .Vibrato(23, 1)
                .Drive(4)
                .Low(1500, 400)
                .Rise(0.1f)
                .Hold(0.3f)
                .Room(0.3f)
                .And.Noise(1.1f)
                .Band(500, 1500, 2)
                .Rise(0.15f)
                .Hold(0.3f)
                .Tremble(27, 0.7f)
                .Volume(0.7f)
    );

    private static readonly HitSounds Bites = new()
    {
        Clash =
        [
            new(
                "katana clash",
                s => s.Metal(1, 2300).Room(0.25f).And.Metal(0.6f, 3650).Volume(0.5f).And.Noise(0.03f).High(3500).Volume(0.6f)
            ),
            new(
                "katana parry",
                s => s.Metal(0.8f, 1180).Room(0.25f).And.Metal(0.7f, 2750).Volume(0.6f).And.Noise(0.16f).Band(3600, 6000, 6).Volume(0.4f)
            ),
        ],
        Hit =
        [
            new("katana bite", s => s.Noise(0.1f).Band(4200, 1100).And.Sine(0.15f, 210, 60).Drive(2).And.Metal(0.3f, 3000).Volume(0.2f)),
        ],
    };

    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [20, 38],
        CooldownSteps = [420, 170],
        ReadyColours = [new(0xff, 0x8a, 0x2e), new(0x8f, 0xf2, 0xff)],
        RestColour = Color.White,
        FiringHints = [FiringHint.Hit, new(3, 12)],
    };

    private static readonly Gradient Embers = new((0, new(0xff, 0xf0, 0xa0)), (0.4f, new(0xff, 0x9d, 0x2e)), (1, new(0xe8, 0x30, 0x2a, 0)));

    public override bool IsForTwoDevices => true;

    public override string Trick =>
        Texts.In("you cut through whoever stands there, or free a dragon", "chém xuyên mọi kẻ cản đường, hoặc thả rồng");

    public override string OtherTrick => Texts.In("you free a dragon and steer it", "bạn thả rồng và điều khiển nó");

    public override SceneObject Build()
    {
        var edge = new Sprite("katana-edge") { At = new(-0.15f, 2.25f), Order = 1 };
        var second = new Hinge { Anchor = new(0, -0.55f) };
        var side = new SceneObject("Side", Layer.Weapon0)
        {
            new Polygon(new(-0.13f, 0.54f), new(0.15f, 0.54f), new(0.04f, 3.3f), new(-0.44f, 4), new(-0.22f, 2.3f)),
            new Sprite("katana") { At = new(0, 1.6f) },
            edge,
            new SceneObject("Ribbon", at: new(0.02f, -0.9f))
            {
                new Sprite("katana-ribbon") { At = new(0.25f, -0.5f), Order = -1 },
                new TeamTint(),
            },
        };
        var mouth = new SceneObject("Mouth", at: new(0, 2.5f));
        var trail = new Trail
        {
            At = new(0, 3.9f),
            Edge = new(0, 1.4f),
            Life = 0.14f,
            Colours = Trails.Air,
        };
        var katana = new SceneObject("Katana", Layer.Weapon0)
        {
            new Body { Mass = 0.09f, Continuous = true },
            Wrist.Within(30),
            second,
            new WeaponDamage
            {
                Damage = 0.084f,
                LimbPush = 8,
                SmallLimbPush = 8,
                HeadPush = 6,
                WeaponPush = 8,
                HitSounds = Bites,
            },
            side,
            trail,
            new HeldKatana
            {
                Takes = Limbs.Hands,
                SecondGripJoint = second,
                Sides = [side],
                Data = Numbers,
                ReadySprite = edge,
                Trail = trail,
            },
            mouth,
            new KatanaDragon { Mouth = mouth },
        };
        if (!HasOtherTricks)
            katana.Add(new KatanaCut());
        return katana;
    }

    /// <summary>Runs up the blade at every firing.</summary>
    public static SceneObject Fire() =>
        new("Fire", at: new(0, 0.8f))
        {
            new Particles("puff")
            {
                Burst = 10,
                Rate = 60,
                Duration = 0.25f,
                Spread = 30,
                Speed = (5, 13),
                Drag = 2,
                Life = (0.15f, 0.4f),
                Size = (0.25f, 0.6f),
                Shrink = 0.2f,
                Colours = Embers,
            },
            new Lifetime { Steps = 40 },
        };

    /// <summary>What a cut leaves in the air.</summary>
    public static SceneObject Slash() =>
        new("Slash")
        {
            new Sprite("katana-slash") { SortLayer = 10 },
            new TeamTint(),
            new Swell
            {
                From = 0.3f,
                To = 1.1f,
                Seconds = 0.32f,
            },
        };

    /// <summary>Flies where the stick points, and drags its body behind it.</summary>
    public static SceneObject Dragon()
    {
        var head = new SceneObject("Head")
        {
            new Sprite("katana-dragon") { Order = 3 },
            new Trail
            {
                At = new(-0.5f, 0),
                Life = 0.55f,
                StartWidth = 1.02f,
                EndWidth = 0.1f,
                Colours = new((0, Lettering.Ink), (1, Lettering.Ink)),
                Order = 1,
            },
        };
        var body = new SceneObject("Body")
        {
            new Trail
            {
                At = new(-0.5f, 0),
                Life = 0.53f,
                StartWidth = 0.8f,
                EndWidth = 0,
                Colours = new((0, Color.White), (1, Color.White)),
                Order = 2,
            },
            new TeamTint(),
        };
        head.Add(body);
        var dragon = new SceneObject("Dragon", Layer.Weapon0)
        {
            new Body
            {
                Mass = 0.7f,
                Gravity = 0,
                Continuous = true,
            },
            new Capsule(2, 0.9f),
            new Particles("puff")
            {
                Rate = 45,
                Life = (0.2f, 0.5f),
                Speed = (0, 2),
                Radius = 0.5f,
                Size = (0.25f, 0.55f),
                Shrink = 0.2f,
                Colours = Embers,
                Order = -1,
            },
            new WeaponDamage
            {
                Damage = 0.12f,
                Recovery = 20,
                LimbPush = 50,
                SmallLimbPush = 25,
                HeadPush = 30,
                WeaponPush = 8,
                HitSounds = Bites,
            },
            new MeetsWalls(),
            new SteeredShot { Picture = head, BreaksOnFighters = HasOtherTricks },
            head,
        };
        if (HasOtherTricks)
        {
            dragon.Add(new Lifetime { Steps = 150 });
            dragon.Add(new LeavesBehind { Remains = Ashes() });
        }
        return dragon;
    }

    /// <summary>What is left of a dragon.</summary>
    private static SceneObject Ashes() =>
        new("Ashes")
        {
            new Particles("puff")
            {
                Burst = 30,
                Radius = 0.8f,
                Speed = (3, 13),
                Drag = 3,
                Life = (0.25f, 0.6f),
                Size = (0.4f, 1),
                Shrink = 0.2f,
                Colours = Embers,
                SortLayer = 10,
                HidesWhenDone = true,
            },
        };
}
