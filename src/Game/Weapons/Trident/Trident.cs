using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>The sea in both hands: it impales whom it is thrown at, sends a fish after the nearest enemy, or lets its owner ride a wave.</summary>
public sealed class Trident() : Weapon(WeaponKind.Trident, "trident", "TRIDENT", "ĐINH BA")
{
    public const float TipAt = 4.1f;

    public static readonly Clip Hurl = new(
        "trident throw",
        s =>
            s.Noise(0.4f)
                .Band(700, 2900, 3)
                .Rise(0.05f)
                .And.Metal(0.9f, 1480)
                .Room(0.3f)
                .Volume(0.45f)
                .And.Sine(0.25f, 260, 620)
                .Volume(0.4f)
    );

    public static readonly Clip Impale = new(
        "trident impales",
        s => s.Noise(0.1f).Band(2600, 600).Drive(3).And.Sine(0.3f, 190, 42).Drive(4).And.Metal(0.8f, 1180).Vibrato(14, 0.4f).Volume(0.5f)
    );

    public static readonly Clip Leap = new(
        "trident fish",
        s =>
            s.Sine(0.1f, 300, 900)
                .Drive(2)
                .And.Sine(0.12f, 420, 1250)
                .At(0.09f)
                .Drive(2)
                .And.Noise(0.5f)
                .Band(900, 3200, 2)
                .Rise(0.05f)
                .Volume(0.6f)
    );

    public static readonly Clip Surf = new(
        "trident wave",
        s =>
            s.Noise(1.5f)
                .Band(250, 1900, 2)
                .Rise(0.3f)
                .Hold(0.6f)
                .Tremble(5, 0.4f)
                .Drive(2)
                .And.Sine(0.9f, 60, 105)
                .Rise(0.2f)
                .Drive(3)
                .Volume(0.6f)
    );

    private static readonly HitSounds Stabs = new()
    {
        Clash =
        [
            new(
                "trident clash",
                s =>
                    s.Metal(0.9f, 1180)
                        .Room(0.25f)
                        .And.Metal(0.7f, 1770)
                        .Volume(0.6f)
                        .And.Metal(0.5f, 2360)
                        .Volume(0.4f)
                        .And.Noise(0.03f)
                        .High(2500)
                        .Volume(0.6f)
            ),
        ],
        Hit =
        [
            new(
                "trident stab",
                s => s.Noise(0.1f).Band(2500, 600).Drive(2).And.Sine(0.22f, 190, 50).Drive(3).And.Metal(0.4f, 1180).Volume(0.25f)
            ),
            new(
                "trident gash",
                s => s.Noise(0.13f).Band(2100, 500).Drive(2).And.Sine(0.22f, 160, 46).Drive(3).And.Metal(0.4f, 1480).Volume(0.25f)
            ),
        ],
    };

    // By number: the throw, the fish, the wave.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [60, 16, 72],
        CooldownSteps = [170, 190, 200],
        ReadyColours = [new(0xff, 0x5a, 0x46), new(0x7c, 0xff, 0x8a), new(0x4a, 0xe4, 0xff)],
        RestColour = Color.White,
        FiringHints = [new(2, 12), new(0, 14, Aimed: false), new(3, 11)],
    };

    private static readonly Gradient Water = new((0, new(0xf0, 0xff, 0xff)), (0.4f, new(0x5c, 0xdc, 0xff)), (1, new(0x2a, 0x70, 0xe0, 0)));

    public override string Trick =>
        Texts.In("it impales, sends a fish, or lets you ride a wave", "xiên địch, gọi cá, hoặc cho bạn cưỡi sóng");

    public override SceneObject Build()
    {
        var pearl = new Sprite("trident-pearl") { At = new(0, 3.25f), Order = 1 };
        var second = new Hinge { Anchor = new(0, -0.75f) };
        return new("Trident", Layer.Weapon0)
        {
            new Body { Mass = 0.12f, Continuous = true },
            new Hinge(),
            second,
            new Polygon(new(-0.12f, 0.6f), new(0.12f, 0.6f), new(0.7f, 3), new(0.6f, 4), new(0, TipAt), new(-0.6f, 4), new(-0.7f, 3)),
            new Sprite("trident") { At = new(0, 1.4f) },
            pearl,
            new SceneObject("Weed", at: new(0, 2.3f))
            {
                new Sprite("trident-weed") { At = new(0.35f, -0.4f), Order = -1 },
                new TeamTint(),
            },
            new WeaponDamage
            {
                Damage = 0.083f,
                Recovery = 4,
                LimbPush = 16,
                SmallLimbPush = 9,
                HeadPush = 12,
                WeaponPush = 9,
                HitSounds = Stabs,
            },
            new Trail
            {
                At = new(0, 4),
                Edge = new(0, 1.2f),
                Life = 0.14f,
                Colours = Trails.Air,
            },
            new HeldTrident
            {
                Takes = Limbs.Hands,
                FiresByStick = true,
                SecondGripJoint = second,
                Data = Numbers,
                SteeringForce = 800,
                ReadySprite = pearl,
            },
            new TridentThrow(),
            new FishAttack(),
            new TridentWave(),
        };
    }

    /// <summary>What a flying trident draws behind it.</summary>
    public static SceneObject Spray() =>
        new("Spray", at: new(0, 3))
        {
            new Particles("puff")
            {
                Rate = 70,
                Life = (0.2f, 0.45f),
                Speed = (0.5f, 3),
                Radius = 0.4f,
                Size = (0.2f, 0.45f),
                Shrink = 0.2f,
                Gravity = 0.6f,
                Colours = Water,
                Order = -2,
            },
            new Trail
            {
                Life = 0.25f,
                StartWidth = 1.1f,
                Colours = Water,
                Order = -3,
            },
        };

    public static SceneObject Splash() =>
        new("Splash")
        {
            new Particles("puff")
            {
                Burst = 26,
                Spread = 130,
                Speed = (4, 13),
                Gravity = 2.2f,
                Life = (0.3f, 0.7f),
                Size = (0.2f, 0.55f),
                Shrink = 0.3f,
                Colours = Water,
                SortLayer = 10,
            },
            new Lifetime { Steps = 40 },
        };

    /// <summary>Leaps up, takes friends along who are in the air, and goes for the nearest enemy.</summary>
    public static SceneObject Fish()
    {
        var look = new SceneObject("Look")
        {
            new Sprite("trident-fish") { Order = 2 },
            new TeamTint(),
        };
        return new("Fish", Layer.Ability0)
        {
            new Body
            {
                Mass = 0.5f,
                Gravity = 0,
                Continuous = true,
            },
            new Capsule(0.8f, 2) { Friction = 0, Bounce = 0.4f },
            look,
            new Particles("puff")
            {
                Rate = 55,
                Life = (0.2f, 0.5f),
                Speed = (0.5f, 2.5f),
                Radius = 0.35f,
                Size = (0.18f, 0.4f),
                Shrink = 0.2f,
                Gravity = 0.8f,
                Colours = Water,
                Order = -1,
            },
            new WeaponDamage
            {
                Damage = 0.122f,
                Recovery = 20,
                LimbPush = 45,
                SmallLimbPush = 22,
                HeadPush = 28,
                WeaponPush = 8,
                HitSounds = Materials.Soft,
            },
            new HuntingFish { Look = look },
            new Lifetime { Steps = 200 },
        };
    }

    /// <summary>Carries its rider, and pushes enemies before it.</summary>
    public static SceneObject Wave()
    {
        var swirl = new Particles("puff")
        {
            Rate = 60,
            Life = (0.3f, 0.6f),
            Speed = (1, 4),
            Radius = 1.2f,
            Size = (0.25f, 0.6f),
            Shrink = 0.2f,
            Gravity = 0.8f,
            Colours = Water,
            Order = 4,
        };
        var wind = new AreaEffector
        {
            Force = 60,
            Drag = 2,
            ByMass = true,
            Mask = Layer.Movable0,
        };
        var look = new SceneObject("Look") { new Sprite("trident-wave") { Order = 3 } };
        return new("Wave", Layer.Passing)
        {
            new Body
            {
                Mass = 2,
                Gravity = 0,
                Continuous = true,
            },
            new Capsule(3, 1.1f) { Friction = 0 },
            look,
            swirl,
            new SceneObject("Surge", Layer.Ability0)
            {
                new Box(4.6f, 2.8f) { IsTrigger = true, At = new(0, 0.5f) },
                wind,
                new AreaDamage { Damage = 0.053f, Pause = 20 },
            },
            new RollingWave
            {
                Wind = wind,
                Swirl = swirl,
                Look = look,
            },
        };
    }
}
