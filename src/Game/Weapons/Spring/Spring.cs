using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A bumper on a steel spring. By turns everything bounces off it, it shoots springs, or it shoots out itself and kicks its owner off a wall.</summary>
public sealed class Spring() : Weapon(WeaponKind.Spring, "spring", "SPRING", "LÒ XO")
{
    public static readonly Vector2 BumperAt = new(0, 2.2f);

    public static readonly Clip Boing = new(
        "spring boing",
        s => s.Triangle(0.7f, 130, 340).Vibrato(21, 5).Drive(2).And.Sine(0.5f, 260, 620).Vibrato(21, 5).Volume(0.6f)
    );

    public static readonly Clip Charge = new(
        "spring wound up",
        s => s.Triangle(0.5f, 220, 880).Tremble(32, 0.9f).Rise(0.1f).And.Noise(0.4f).Band(1800, 3800, 4).Tremble(32, 1).Volume(0.6f)
    );

    public static readonly Clip Shot = new(
        "spring shot",
        s => s.Triangle(0.45f, 420, 160).Vibrato(26, 4).Drive(2).And.Noise(0.08f).Band(1800, 700).Drive(2)
    );

    private static readonly Clip Hop = new("spring hops", s => s.Triangle(0.3f, 300, 640).Vibrato(24, 4));

    private static readonly HitSounds Bumps = new()
    {
        Clash = [new("spring clang", s => s.Metal(0.4f, 1150).And.Triangle(0.4f, 240, 460).Vibrato(23, 4).Volume(0.8f))],
        Hit =
        [
            new("spring bump", s => s.Sine(0.2f, 220, 60).Drive(3).And.Triangle(0.4f, 170, 390).Vibrato(22, 4).Volume(0.7f)),
            new("spring knock", s => s.Sine(0.2f, 190, 52).Drive(3).And.Triangle(0.4f, 150, 330).Vibrato(20, 4).Volume(0.7f)),
        ],
    };

    // By number: the green bumper, the purple shot, the red punch.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [110, 10, 60],
        CooldownSteps = [230, 150, 180],
        ReadyColours = [new(0x6c, 0xf0, 0x5a), new(0xb8, 0x7a, 0xff), new(0xff, 0x4a, 0x56)],
        RestColour = Color.White,
        FiringHints = [new(0, 6, Aimed: false), new(2, 13), new(1, 8)],
    };

    public override string Trick => Texts.In("all bounces off it, it shoots, or it punches", "bật mọi thứ, bắn lò xo, hoặc đấm xa");

    public override string Picture => "spring-whole";

    public override SceneObject Build()
    {
        var (plate, tip) = (new Sprite("spring-head") { Order = 1 }, new SceneObject("Tip", at: BumperAt));
        return new("Spring", Layer.Weapon0)
        {
            new Body { Mass = 0.13f, Continuous = true },
            new Box(1.15f, 0.6f) { At = BumperAt },
            new Box(0.5f, 1.7f) { At = new(0, 1.05f) },
            Wrist.Within(20),
            new Sprite("spring") { At = new(0, 0.05f) },
            new WeaponDamage
            {
                Damage = 0.104f,
                Recovery = 7,
                LimbPush = 48,
                SmallLimbPush = 22,
                HeadPush = 30,
                WeaponPush = 16,
                HitSounds = Bumps,
            },
            new HeldWeapon
            {
                Data = Numbers,
                SteeringForce = 480,
                ReadySprite = plate,
            },
            new Wobble(),
            new SpringBumper { Enabled = false },
            new SpringBounce(),
            new SingleShot
            {
                MakeShot = Bullet,
                Pool = 3,
                SpawnPoint = tip,
                KeepsToAim = true,
                ShotSpeed = 25,
                Recoil = 14,
                Sound = Shot,
            },
            new SpringPunch(),
            new SceneObject("Head", at: BumperAt)
            {
                plate,
                new Trail
                {
                    At = new(0.5f, 0),
                    Edge = new(-0.5f, 0),
                    Life = 0.14f,
                    Colours = Trails.Air,
                },
            },
            tip,
        };
    }

    /// <summary>Hops about, and kicks away whom it hits.</summary>
    private static SceneObject Bullet() =>
        new("Spring bullet", Layer.Ability0)
        {
            new Body
            {
                Mass = 0.3f,
                Gravity = 1,
                Continuous = true,
            },
            new Circle(0.5f) { Bounce = 1, Friction = 0 },
            new Sprite("spring-shot"),
            new Trail
            {
                Life = 0.2f,
                StartWidth = 0.7f,
                Colours = new((0, Numbers.ReadyColours[1].Fade(0.6f)), (1, Color.Transparent)),
                Order = -1,
            },
            new WeaponDamage
            {
                Damage = 0.09f,
                LimbPush = 20,
                SmallLimbPush = 10,
                HeadPush = 14,
                WeaponPush = 18,
                HitSounds = Bumps,
            },
            new Heading(),
            new SpringBullet(),
            new SoundOnBounce(Hop),
            new Lifetime { Steps = 100 },
        };
}
