using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A spade for both hands. It flings earth at the enemy, or its owner jumps onto it and hops from head to head.</summary>
public sealed class Shovel() : Weapon(WeaponKind.Shovel, "shovel", "SHOVEL", "XẺNG")
{
    public const float TreadAt = 2.55f,
        PointAt = 3.75f;

    public static readonly Clip Mount = new(
        "shovel mounted",
        s => s.Sine(0.35f, 170, 620).Drive(2).Vibrato(18, 1).And.Noise(0.2f).Band(900, 2600).Volume(0.5f)
    );
    public static readonly Clip Hop = new(
        "shovel hop",
        s => s.Metal(0.5f, 640).Drive(2).Volume(0.7f).And.Sine(0.3f, 120, 420).Drive(2).And.Noise(0.14f).Low(1300, 300).Drive(3)
    );
    public static readonly Clip Dig = new(
        "shovel digs",
        s =>
            s.Noise(0.22f)
                .Band(900, 3000, 2)
                .Drive(3)
                .Tremble(34, 0.6f)
                .And.Metal(0.3f, 980)
                .Volume(0.5f)
                .And.Noise(0.3f)
                .At(0.14f)
                .Band(1800, 500, 2)
    );

    private static readonly HitSounds Clangs = new()
    {
        Clash =
        [
            new("shovel clash", s => s.Metal(1, 560).Drive(2).Room(0.25f).And.Metal(0.6f, 890).Volume(0.6f).And.Noise(0.04f).Band(2200)),
        ],
        Hit =
        [
            new("shovel clang", s => s.Metal(0.9f, 470).Drive(2).Room(0.2f).And.Sine(0.22f, 190, 50).Drive(4)),
            new("shovel bong", s => s.Metal(0.9f, 395).Drive(2).Room(0.2f).And.Sine(0.24f, 170, 45).Drive(4)),
        ],
    };

    private static readonly HitSounds Earth = new()
    {
        Clash = [new("earth off steel", s => s.Noise(0.12f).Low(1500, 400).Drive(3).And.Metal(0.1f, 900).Volume(0.3f))],
        Hit = [new("earth hits", s => s.Noise(0.16f).Low(1700, 300).Drive(4).And.Sine(0.16f, 150, 55).Drive(3))],
    };

    // The ride, then the throw.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [120, 24],
        CooldownSteps = [170, 150],
        ReadyColours = [new(0x7d, 0xff, 0x6a), new(0xff, 0xa2, 0x3c)],
        RestColour = Color.White,
        FiringHints = [new(2, 13), new(2, 11)],
    };

    private static readonly Gradient Soil = new((0, new(0xa8, 0x6c, 0x40)), (1, new(0x7a, 0x4a, 0x2c, 0)));

    public override string Trick => Texts.In("it flings earth, or you hop about on it", "hất đất vào địch, hoặc nhún nhảy trên xẻng");

    public override SceneObject Build()
    {
        var second = new Hinge { Anchor = new(0, -0.55f) };
        var band = new Sprite("shovel-band") { At = new(0, 1.7f), Order = 1 };
        return new("Shovel", Layer.Weapon0)
        {
            new Body { Mass = 0.13f, Continuous = true },
            new Polygon(new(-0.62f, 2.6f), new(0.62f, 2.6f), new(0.5f, 3.15f), new(0, 3.8f), new(-0.5f, 3.15f)) { Friction = 0.1f },
            new Box(0.24f, 1.9f) { At = new(0, 1.6f) },
            Wrist.Within(30),
            second,
            new WeaponDamage
            {
                Damage = 0.107f,
                Recovery = 6,
                LimbPush = 26,
                SmallLimbPush = 14,
                HeadPush = 18,
                WeaponPush = 9,
                HitSounds = Clangs,
            },
            new Sprite("shovel") { At = new(0, 1.45f) },
            band,
            new Trail
            {
                At = new(0, 3.7f),
                Edge = new(0, 2.5f),
                Life = 0.13f,
                Colours = Trails.Air,
            },
            new HeldShovel
            {
                Takes = Limbs.Hands,
                SecondGripJoint = second,
                Data = Numbers,
                SteeringForce = 380,
                ReadySprite = band,
            },
            new ShovelRide(),
            new ShovelFling(),
        };
    }

    /// <summary>A lump of earth, which rolls on over the ground until it hits something.</summary>
    public static SceneObject Clod()
    {
        var crumbs = Crumbs(9, 6);
        return new("Clod", Layer.Ability0)
        {
            new Body
            {
                Mass = 0.25f,
                Gravity = 2.2f,
                AngularDrag = 1,
                Continuous = true,
            },
            new Circle(0.34f) { Friction = 0.6f, Bounce = 0.35f },
            new Sprite("shovel-clod") { Size = new(0.95f) },
            new Particles("puff")
            {
                Rate = 40,
                Life = (0.2f, 0.4f),
                Speed = (0, 1.5f),
                Size = (0.15f, 0.35f),
                Gravity = 0.6f,
                Colours = Soil,
                Order = -1,
            },
            new WeaponDamage
            {
                Damage = 0.12f,
                LimbPush = 40,
                SmallLimbPush = 20,
                HeadPush = 26,
                WeaponPush = 5,
                HitSounds = Earth,
            },
            new Clod { Crumbs = crumbs },
            new Lifetime { Steps = 70 },
            crumbs,
        };
    }

    /// <summary>Where the shovel comes down.</summary>
    public static SceneObject Landing() =>
        new("Landing")
        {
            new RenewsParts(),
            new Lifetime { Steps = 40 },
            Blast.Ring(0.4f, 2.4f, seconds: 0.25f),
            Crumbs(16, 11),
        };

    private static SceneObject Crumbs(int number, float speed) =>
        new SceneObject("Crumbs")
        {
            new Particles("shovel-clod")
            {
                Burst = number,
                Speed = (speed * 0.3f, speed),
                Gravity = 2.5f,
                Size = (0.15f, 0.4f),
                Life = (0.3f, 0.7f),
                Shrink = 0.5f,
                Colours = new((0, Color.White), (1, Color.White.Fade(0.4f))),
                HidesWhenDone = true,
            },
        }.Hidden();
}
