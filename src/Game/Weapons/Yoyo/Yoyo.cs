using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Rolls out as it is swung, and up again. It guards its owner against all that comes near, or pulls him foot first to what it has caught.</summary>
public sealed class Yoyo() : Weapon(WeaponKind.Yoyo, "yoyo", "YO-YO", "YÔ-YÔ")
{
    public static readonly Clip Fling = new(
        "yoyo flung",
        s => s.Triangle(0.35f, 300, 900).Vibrato(30, 1).Volume(0.7f).And.Noise(0.3f).Band(1600, 3800, 4).Rise(0.05f)
    );

    public static readonly Clip Guarding = new(
        "yoyo guard",
        s => s.Triangle(0.9f, 330, 495).Vibrato(12, 1).Room(0.3f).And.Noise(0.9f).Band(700, 2600, 3).Rise(0.3f).Tremble(14, 0.6f)
    );

    public static readonly Clip Swat = new("yoyo swat", s => s.Triangle(0.14f, 1100, 420).Drive(2).And.Noise(0.09f).Band(2600, 1200));

    public static readonly Clip Latch = new(
        "yoyo catches",
        s => s.String(0.5f, 520).Drive(2).And.Triangle(0.2f, 260, 780).Vibrato(24, 2).Volume(0.7f)
    );

    private static readonly Clip Land = new(
        "yoyo kick lands",
        s => s.Sine(0.45f, 190, 32).Drive(5).Room(0.2f).And.Triangle(0.12f, 700, 180).Drive(3).And.Noise(0.1f).Band(1800, 500)
    );

    private static readonly HitSounds Taps = new()
    {
        Clash =
        [
            new(
                "yoyo clack",
                s => s.Triangle(0.1f, 980, 720).Drive(3).And.Triangle(0.08f, 1460, 1200).At(0.03f).Volume(0.6f).And.Noise(0.02f).High(2500)
            ),
        ],
        Hit =
        [
            new("yoyo bonk", s => s.Triangle(0.12f, 620, 240).Drive(3).And.Sine(0.18f, 210, 60).Drive(3)),
            new("yoyo knock", s => s.Triangle(0.12f, 540, 210).Drive(3).And.Sine(0.2f, 190, 52).Drive(3)),
        ],
    };

    // The guard, then the kick.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [150, 75],
        CooldownSteps = [260, 190],
        ReadyColours = [new(0x5c, 0xf2, 0xd0), new(0xff, 0xa0, 0x2e)],
        RestColour = Color.White,
        FiringHints = [new(0, 7, Aimed: false), new(2, 10)],
    };

    public override string Trick =>
        Texts.In("it strikes, guards you, or pulls you to an enemy", "đánh ra, che chắn, hoặc kéo bạn tới địch");

    public override string Picture => "yoyo-whole";

    public override SceneObject Build()
    {
        var face = new Sprite("yoyo-face") { Order = 1 };
        return new("Yoyo", Layer.Weapon0)
        {
            new Body { Mass = 0.14f, Continuous = true },
            new Circle(0.62f) { Bounce = 0.4f },
            new Rod
            {
                Slack = true,
                Length = HeldYoyo.RestLength,
                OtherAnchor = HeldWeapon.Palm,
            },
            new Sprite("yoyo"),
            face,
            new Trail
            {
                Life = 0.18f,
                StartWidth = 1,
                Colours = Trails.Air,
                Order = -1,
            },
            new WeaponDamage
            {
                Damage = 0.096f,
                Recovery = 6,
                LimbPush = 30,
                SmallLimbPush = 14,
                HeadPush = 22,
                WeaponPush = 8,
                HitSounds = Taps,
            },
            new HeldYoyo
            {
                Takes = Limbs.Hands,
                Data = Numbers,
                SteeringForce = 1050,
                ReadySprite = face,
                Range = 4.4f,
            },
            new YoyoGuard(),
            new YoyoKick(),
            new YoyoFling { Kinds = 0 },
        };
    }

    /// <summary>The wind around its owner, in which nothing goes unnoticed.</summary>
    public static SceneObject Guard() =>
        new("Guard", Layer.Ability0)
        {
            new Circle(3.4f) { IsTrigger = true },
            new Particles("wind-streak")
            {
                Rate = 26,
                Radius = 3,
                Speed = (0.5f, 1.5f),
                Orbit = 260,
                Life = (0.3f, 0.6f),
                Size = (0.7f, 1.4f),
                Aligned = true,
                Order = 20,
            },
            new YoyoGuardArea(),
            new SceneObject("Ring")
            {
                new Sprite("yoyo-wind") { Size = new(6.8f), Order = -5 },
                new TeamTint(),
                new Turning(220),
            },
        };

    /// <summary>What it draws behind it once it has leapt at something.</summary>
    public static SceneObject Draught() =>
        new("Draught")
        {
            new Trail
            {
                Life = 0.35f,
                StartWidth = 1.5f,
                EndWidth = 0.2f,
                Colours = Trails.Fading(0.8f),
                Order = -2,
            },
            new TeamTint(),
        };

    public static SceneObject Kick() => Blast.Build(1.7f, 0.165f, 260, Land);
}
