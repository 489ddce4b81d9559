using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A sticky lollipop that its owner flies after. Whoever it catches is slammed to and fro over his head; a weapon in its way makes it spit gum.</summary>
public sealed class Lollipop() : Weapon(WeaponKind.Lollipop, "lollipop", "LOLLIPOP", "KẸO MÚT")
{
    public const float CandyAt = 2.35f;

    public static readonly Clip Dash = new(
        "lollipop dash",
        s => s.Sine(0.5f, 220, 980).Vibrato(14, 1.2f).Drive(2).And.Noise(0.5f).Band(700, 3200, 3).Rise(0.08f).Volume(0.6f)
    );

    public static readonly Clip Stick = new(
        "lollipop sticks",
        s => s.Noise(0.14f).Band(900, 2600).Drive(3).And.Sine(0.3f, 180, 620).Vibrato(20, 2).Drive(2)
    );

    public static readonly Clip Charge = new(
        "lollipop chews",
        s => s.Sine(0.8f, 160, 560).Vibrato(11, 2).Rise(0.5f).Drive(2).And.Noise(0.8f).Band(400, 1400, 3).Tremble(11, 0.9f).Volume(0.5f)
    );

    public static readonly Clip Spit = new(
        "lollipop spits",
        s => s.Noise(0.12f).Band(1800, 400).Drive(4).And.Sine(0.3f, 700, 90).Drive(3).Room(0.15f)
    );

    private static readonly Clip Slam = new(
        "lollipop slams",
        s =>
            s.Sine(0.45f, 150, 32)
                .Drive(5)
                .And.Noise(0.2f)
                .Low(1800, 300)
                .Drive(2)
                .And.Sine(0.3f, 900, 240)
                .At(0.05f)
                .Vibrato(16, 1.5f)
                .Volume(0.35f)
    );

    private static readonly HitSounds Smacks = new()
    {
        Clash =
        [
            new(
                "lollipop clack",
                s => s.Triangle(0.12f, 980, 700).Drive(2).And.Sine(0.1f, 520, 400).And.Noise(0.03f).High(2500).Volume(0.5f)
            ),
        ],
        Hit =
        [
            new(
                "lollipop smack",
                s =>
                    s.Sine(0.2f, 620, 560)
                        .Ring(1.5f, 0.3f)
                        .Drive(2)
                        .Volume(0.8f)
                        .And.Sine(0.2f, 240, 58)
                        .Drive(4)
                        .Volume(0.8f)
                        .And.Noise(0.04f)
                        .Band(2600, 1400)
            ),
            new(
                "lollipop bonk",
                s =>
                    s.Sine(0.22f, 460, 415)
                        .Ring(1.5f, 0.3f)
                        .Drive(2)
                        .Volume(0.8f)
                        .And.Sine(0.2f, 220, 52)
                        .Drive(4)
                        .Volume(0.8f)
                        .And.Noise(0.04f)
                        .Band(2200, 1200)
            ),
        ],
    };

    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [135],
        CooldownSteps = [300],
        FiringHints = [new(3, 11)],
    };

    public override string Trick => Texts.In("you fly after it and slam whom it catches", "bạn bay theo kẹo và quật kẻ bị dính");

    public override SceneObject Build()
    {
        var (candy, swirl) = (new Sprite("lollipop-candy") { Order = 1 }, new Sprite("lollipop-swirl") { Order = 2 });
        var body = new Body { Mass = 0.14f, Continuous = true };
        var head = new SceneObject("Head", Layer.Weapon0, new(0, CandyAt))
        {
            new Circle(0.86f),
            candy,
            new WeaponDamage
            {
                Damage = 0.113f,
                Recovery = 7,
                LimbPush = 40,
                SmallLimbPush = 18,
                HeadPush = 26,
                WeaponPush = 10,
                HitSounds = Smacks,
            },
            new Trail
            {
                At = new(0, 0.75f),
                Edge = new(0, -0.75f),
                Life = 0.14f,
                Colours = Trails.Air,
            },
            new SceneObject("Swirl") { swirl },
            new SceneObject("Gum", Layer.Weapon0)
            {
                new Circle(0.95f) { IsTrigger = true },
                new FlingsWeapons { Head = body, Recoil = 0.4f },
            },
        };
        return new("Lollipop", Layer.Weapon0)
        {
            body,
            Wrist.Within(35),
            new Sprite("lollipop") { At = new(0, 0.65f) },
            new HeldWeapon
            {
                Data = Numbers,
                SteeringForce = 600,
                ReadySprite = candy,
                Darkens = (swirl, new(0.2f, 0.2f, 0.2f)),
            },
            new LollipopGrab { Head = head },
            head,
        };
    }

    /// <summary>Sugar behind the candy in a dash.</summary>
    public static SceneObject Sugar() =>
        new("Sugar", at: new(0, CandyAt))
        {
            new Particles("lollipop-sugar")
            {
                Rate = 60,
                Life = (0.3f, 0.6f),
                Speed = (1, 5),
                Radius = 0.7f,
                Gravity = 0.6f,
                Size = (0.2f, 0.42f),
                Shrink = 0.4f,
                Colours = new((0, Color.White), (0.7f, Color.White), (1, Color.Transparent)),
                Order = -2,
            },
            new Trail
            {
                Life = 0.3f,
                StartWidth = 1.4f,
                EndWidth = 0.2f,
                Colours = Trails.Fading(0.6f),
                Order = -3,
            },
            new TeamTint(),
        };

    /// <summary>Goes off where somebody is slammed down.</summary>
    public static SceneObject Thud() => Blast.Build(1.8f, 0.2f, 60, Slam, "lollipop-star");

    /// <summary>A ball of gum that swells on the candy until it is spat.</summary>
    public static SceneObject Chewed() =>
        new("Chewed", at: new(0, CandyAt + 0.5f))
        {
            new Sprite("lollipop-gum") { Order = 3 },
            new TeamTint(),
            new Growing { FirstSize = 0.2f, Growth = 0.8f / LollipopGrab.ChewingSteps },
        };

    /// <summary>What it spits.</summary>
    public static SceneObject Gum() =>
        Shot.Build("lollipop-gum", radius: 0.55f, damage: 0.24f, push: 60, life: 60, gravity: 0.2f, sounds: Smacks);
}
