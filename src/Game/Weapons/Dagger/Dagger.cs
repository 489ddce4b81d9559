using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A short wavy blade that makes its owner quick. It darts twice in a row: first up to an enemy, then as a shadow through him.</summary>
public sealed class Dagger() : Weapon(WeaponKind.Dagger, "dagger", "DAGGER", "DAO GĂM")
{
    public static readonly Clip Dart = new(
        "dagger dart",
        s => s.Noise(0.16f).Band(2400, 6200, 3).Rise(0.02f).And.Metal(0.25f, 3900).Volume(0.2f)
    );

    public static readonly Clip Shadow = new(
        "dagger shadow",
        s =>
            s.Noise(0.5f)
                .Band(5200, 500, 3)
                .Rise(0.02f)
                .Room(0.35f)
                .And.Sine(0.45f, 620, 70)
                .Vibrato(13, 1)
                .Volume(0.6f)
                .And.Sine(0.3f, 90, 40)
                .Drive(3)
                .Volume(0.6f)
    );

    private static readonly HitSounds Stabs = new()
    {
        Clash =
        [
            new("dagger parry", s => s.Metal(0.35f, 1640).Room(0.15f).And.Metal(0.25f, 3300).Volume(0.6f)),
            new("dagger slide", s => s.Noise(0.14f).Band(4200, 7000, 6).And.Metal(0.3f, 3700).Volume(0.5f)),
        ],
        Hit =
        [
            new("stab", s => s.Noise(0.04f).High(5000).And.Sine(0.1f, 340, 90).Drive(3).And.Metal(0.2f, 2900).At(0.02f).Volume(0.25f)),
            new("quick cut", s => s.Noise(0.08f).Band(6200, 2400).And.Sine(0.09f, 260, 80).Drive(2).Volume(0.8f)),
        ],
    };

    // The dart, then the shadow, whose rest counts from its second brake.
    private static WeaponData Numbers =>
        new()
        {
            RunSteps = [20],
            CooldownSteps = [45, HasOtherTricks ? 215 : 130],
            ReadyColours = [new(0x7d, 0xff, 0xc4), new(0xb8, 0x6c, 0xff)],
            FiringHints = [FiringHint.Hit, new(0, 10)],
        };

    private static readonly Gradient Smoke = new(
        (0, new(0xb8, 0x6c, 0xff, 0xd0)),
        (0.4f, new(0x5a, 0x2e, 0x9c, 0xb0)),
        (1, new(0x1b, 0x1d, 0x2e, 0))
    );

    public override bool IsForTwoDevices => true;

    public override string Trick => Texts.In("you dart at an enemy, then right through him", "bạn lao tới địch, rồi xuyên qua hắn");

    public override SceneObject Build()
    {
        var blade = new Sprite("dagger-blade") { At = new(0, 1.4f), Order = -1 };
        var side = new SceneObject("Side")
        {
            blade,
            new Sprite("dagger") { At = new(0, -0.1f) },
            new SceneObject("Tassel", at: new(0, -0.6f))
            {
                new Sprite("dagger-tassel") { At = new(0.05f, -0.4f), Order = -2 },
                new TeamTint(),
            },
        };
        return new("Dagger", Layer.Weapon0)
        {
            new Body { Mass = 0.05f, Continuous = true },
            new Box(0.42f, 2.1f) { At = new(0, 1.4f) },
            Wrist.Within(15),
            new WeaponDamage
            {
                Damage = 0.074f,
                LimbPush = 5,
                SmallLimbPush = 5,
                HeadPush = 4,
                WeaponPush = 6,
                HitSounds = Stabs,
                BurstTemplate = static () => Burst.Build(1006, 1.2f),
            },
            new HeldDagger
            {
                Sides = [side],
                Data = Numbers,
                SteeringForce = 200,
                ReadySprite = blade,
            },
            new DaggerDash { Kinds = 2 },
            side,
            new Trail
            {
                At = new(0, 2.4f),
                Edge = new(0, 0.7f),
                Life = 0.1f,
                Colours = Trails.Air,
            },
        };
    }

    /// <summary>What a dart leaves behind it.</summary>
    public static SceneObject Flow() =>
        new("Flow", at: new(0, 0.5f))
        {
            new Trail
            {
                At = new(0, 1.6f),
                Life = 0.3f,
                StartWidth = 0.5f,
                Colours = Trails.Fading(0.8f),
                Order = -3,
            },
            new TeamTint(),
        };

    /// <summary>The smoke that a shadow drags behind it; it goes with the chest.</summary>
    public static SceneObject Haze() =>
        new("Haze")
        {
            new Trail
            {
                Life = 0.45f,
                StartWidth = 2.6f,
                EndWidth = 0.2f,
                Colours = Smoke,
                Order = FighterTemplate.Behind,
            },
            new Trail
            {
                At = new(0, -1.5f),
                Life = 0.35f,
                StartWidth = 1.8f,
                EndWidth = 0.1f,
                Colours = Smoke,
                Order = FighterTemplate.Behind,
            },
            new Particles("puff")
            {
                Rate = 130,
                Radius = 1.1f,
                Life = (0.25f, 0.6f),
                Speed = (0.5f, 2),
                Size = (0.3f, 0.8f),
                Shrink = 0.2f,
                Colours = Smoke,
                Order = FighterTemplate.Behind,
            },
        };
}
