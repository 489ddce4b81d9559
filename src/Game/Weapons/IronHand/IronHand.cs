using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A steam engine with knuckles. It breathes fire, takes its owner up on a jet, or shoots a glowing rivet that bounces about.</summary>
public sealed class IronHand() : Weapon(WeaponKind.IronHand, "iron-hand", "STEAM FIST", "NẮM ĐẤM HƠI NƯỚC")
{
    public static readonly Clip Fire = new(
        "fist fire",
        s =>
            s.Noise(1.1f).Band(350, 1300, 2).Rise(0.08f).Hold(0.6f).Drive(3).And.Saw(1, 60, 90).Tremble(27).Low(700).Hold(0.5f).Volume(0.6f)
    );

    public static readonly Clip Rivet = new(
        "fist rivet",
        s => s.Sine(0.3f, 260, 45).Drive(5).And.Metal(0.6f, 840).Drive(2).Room(0.2f).And.Noise(0.3f).Band(3800, 1200).Volume(0.6f)
    );

    private static readonly Clip Bounce = new("rivet bounces", s => s.Metal(0.3f, 1900).And.Triangle(0.08f, 900, 500).Drive(2));

    private static readonly HitSounds Punches = new()
    {
        Clash = [new("fist clang", s => s.Metal(0.8f, 520).Drive(3).Room(0.2f).And.Sine(0.16f, 130, 60).Drive(2))],
        Hit =
        [
            new("fist pound", s => s.Sine(0.28f, 170, 38).Drive(5).And.Metal(0.3f, 430).Volume(0.5f).And.Noise(0.05f).Low(1500)),
            new("fist crunch", s => s.Sine(0.26f, 190, 42).Drive(5).And.Metal(0.3f, 560).Volume(0.4f).And.Noise(0.1f).Band(1200, 400)),
        ],
    };

    // By number: the fire, the jet, the rivet.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [70, 55, 10],
        CooldownSteps = [210, 180, 170],
        ReadyColours = [new(0xff, 0x8a, 0x2e), new(0x6a, 0xe8, 0xff), new(0xff, 0x4a, 0x56)],
        RestColour = Color.Transparent,
        FiringHints = [new(0, 7), FiringHint.Shield, new(2, 14)],
    };

    private static readonly Gradient Burning = new(
        (0, new(0xff, 0xf6, 0xc8)),
        (0.3f, new(0xff, 0xb8, 0x3a)),
        (0.7f, new(0xe8, 0x48, 0x2a)),
        (1, new(0x50, 0x30, 0x48, 0))
    );

    private static readonly Gradient Steam = new((0, new(0xf4, 0xf8, 0xff, 0xa0)), (1, new(0xf4, 0xf8, 0xff, 0)));

    public override string Trick => Texts.In("it breathes fire, lifts you, or shoots a rivet", "phun lửa, nâng bạn lên, hoặc bắn đinh tán");

    public override SceneObject Build()
    {
        var (furnace, knuckles) = (
            new Sprite("iron-hand-furnace") { At = new(0, 0.46f), Order = 1 },
            new SceneObject("Knuckles", at: new(0, 2.4f))
        );
        var look = new SceneObject("Look") { new Sprite("iron-hand") { At = new(0, 0.95f) } };
        return new("Iron hand", Layer.Weapon0)
        {
            new Body { Mass = 0.17f, Continuous = true },
            new Box(1.5f, 1.2f) { At = new(0, 1.75f) },
            new Box(1, 1.5f) { At = new(0, 0.4f) },
            Wrist.Within(12),
            new WeaponDamage
            {
                Damage = 0.106f,
                Recovery = 13,
                LimbPush = 75,
                SmallLimbPush = 34,
                HeadPush = 46,
                WeaponPush = 14,
                HitSounds = Punches,
            },
            new HeldWeapon
            {
                Data = Numbers,
                SteeringForce = 800,
                ReadySprite = furnace,
                Sides = [look],
            },
            new IronHandAbilities { Kinds = 3, Mouth = knuckles },
            look,
            furnace,
            new SceneObject("Chimneys", at: new(0, 0.9f))
            {
                new Particles("puff")
                {
                    Rate = 6,
                    Radius = 0.7f,
                    Speed = (0.3f, 1),
                    Gravity = -0.4f,
                    Life = (0.4f, 0.9f),
                    Size = (0.25f, 0.5f),
                    Shrink = 1.6f,
                    Colours = Steam,
                    Order = -3,
                },
            },
            knuckles,
        };
    }

    /// <summary>What comes out between the knuckles, and burns whoever is in it.</summary>
    public static SceneObject Flame() =>
        new SceneObject("Flame", Layer.Ability0)
        {
            new Box(1.5f, 3) { IsTrigger = true, At = new(0, 1.4f) },
            new AreaDamage { Damage = 0.043f, Pause = 11 },
            new AreaEffector
            {
                Force = 26,
                Angle = 90,
                Own = true,
                ByMass = true,
                Mask = Layer.Movable0,
            },
            new SceneObject("Tongue", turn: 90)
            {
                new Particles("iron-hand-fire")
                {
                    Rate = 90,
                    Spread = 24,
                    Speed = (10, 17),
                    Drag = 3,
                    Life = (0.2f, 0.4f),
                    Size = (0.5f, 0.9f),
                    Shrink = 1.8f,
                    Colours = Burning,
                    SortLayer = 10,
                },
            },
        }.Hidden();

    /// <summary>A ball of fire that the flame spits further.</summary>
    public static SceneObject Spark() => Shot.Build("iron-hand-fire", radius: 0.3f, damage: 0.034f, push: 12, life: 26);

    /// <summary>Red-hot, and in a hurry.</summary>
    public static SceneObject HotRivet() =>
        new("Rivet", Layer.Ability0)
        {
            new Body
            {
                Mass = 0.3f,
                Gravity = 0.5f,
                Continuous = true,
            },
            new Circle(0.32f) { Bounce = 0.95f, Friction = 0 },
            new Sprite("iron-hand-rivet") { Tint = new(0xff, 0xd8, 0x8a) },
            new Trail
            {
                Life = 0.25f,
                StartWidth = 0.6f,
                Colours = Burning,
                Order = -1,
            },
            new WeaponDamage
            {
                Damage = 0.097f,
                LimbPush = 60,
                SmallLimbPush = 30,
                HeadPush = 40,
                WeaponPush = 12,
                HitSounds = Punches,
            },
            new SoundOnBounce(Bounce),
            new Lifetime { Steps = 90 },
        };
}
