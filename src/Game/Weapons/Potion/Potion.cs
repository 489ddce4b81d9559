using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A big-bellied flask. Orange makes a giant of whoever drinks it; green is thrown, and swells the heads of all whom it splashes.</summary>
public sealed class Potion() : Weapon(WeaponKind.Potion, "potion", "POTION", "THUỐC TIÊN")
{
    private static readonly Vector2 BellyAt = new(0, 1.95f);

    public static readonly Clip Grow = new(
        "potion drunk",
        s =>
            s.Sine(0.12f, 240, 420)
                .And.Sine(0.12f, 260, 450)
                .At(0.14f)
                .And.Sine(0.12f, 280, 480)
                .At(0.28f)
                .And.Saw(1, 55, 130)
                .At(0.35f)
                .Rise(0.2f)
                .Drive(3)
                .Low(900)
                .Vibrato(7, 1)
                .Room(0.2f)
    );

    public static readonly Clip Small = new(
        "potion wears off",
        s => s.Sine(0.6f, 620, 90).Vibrato(11, 2).Drive(2).And.Noise(0.4f).Band(1800, 300, 3).Volume(0.5f)
    );

    public static readonly Clip Boing = new(
        "head swells",
        s => s.Sine(0.5f, 130, 520).Vibrato(15, 3).Drive(2).And.Sine(0.1f, 900, 500).Volume(0.5f)
    );

    private static readonly Clip Lob = new(
        "flask thrown",
        s =>
            s.Noise(0.25f)
                .Band(600, 2200, 3)
                .Rise(0.04f)
                .And.Sine(0.1f, 950, 1300)
                .At(0.08f)
                .Volume(0.4f)
                .And.Sine(0.1f, 800, 1250)
                .At(0.17f)
                .Volume(0.4f)
    );

    private static readonly Clip Smash = new(
        "flask breaks",
        s =>
            s.Noise(0.3f)
                .High(3600)
                .Drive(2)
                .And.Metal(0.35f, 4300)
                .Volume(0.6f)
                .And.Metal(0.3f, 5600)
                .At(0.04f)
                .Volume(0.5f)
                .And.Noise(0.5f)
                .Band(500, 1500, 3)
                .Tremble(17, 0.8f)
                .And.Sine(0.2f, 190, 60)
                .Drive(3)
    );

    private static readonly HitSounds Glass = new()
    {
        Clash =
        [
            new(
                "flask clink",
                s => s.Metal(0.4f, 2900).Room(0.15f).And.Sine(0.25f, 1450).Volume(0.5f).And.Sine(0.12f, 420, 620).At(0.05f).Volume(0.5f)
            ),
        ],
        Hit =
        [
            new(
                "flask bonk",
                s => s.Sine(0.2f, 230, 55).Drive(4).And.Sine(0.3f, 1250).Volume(0.25f).And.Sine(0.1f, 380, 700).At(0.07f).Volume(0.5f)
            ),
            new("flask slosh", s => s.Sine(0.22f, 190, 50).Drive(4).And.Noise(0.2f).Band(700, 1700, 3).At(0.03f).Volume(0.6f)),
        ],
    };

    private static readonly Color Orange = new(0xff, 0x9d, 0x2e),
        Green = new(0x7d, 0xf0, 0x3c);

    // The drink, then the throw.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [250, 10],
        CooldownSteps = [430, 160],
        ReadyColours = [Orange, Green],
        FiringHints = [new(0, 12, Aimed: false), new(2, 14)],
    };

    public override string Trick => Texts.In("you grow into a giant, or throw a splash", "bạn hóa khổng lồ, hoặc ném thuốc");

    /// <summary>The flask in the hand is drawn empty.</summary>
    public override string Picture => "potion-flask";

    public override SceneObject Build()
    {
        var liquid = new Sprite("potion-liquid") { At = BellyAt, Order = 1 };
        var mouth = new SceneObject("Belly", at: BellyAt);
        return new("Potion", Layer.Weapon0)
        {
            new Body { Mass = 0.15f, Continuous = true },
            new Circle(0.85f) { At = BellyAt },
            new Box(0.4f, 1.4f) { At = new(0, 0.5f) },
            Wrist.Within(25),
            new Sprite("potion") { At = new(0, 1.2f) },
            liquid,
            new Sprite("potion-shine") { At = BellyAt, Order = 2 },
            new SceneObject("Label", at: new(0, 0.98f))
            {
                new Sprite("potion-ribbon") { Order = 3 },
                new TeamTint(),
            },
            new Trail
            {
                At = new(0, 2.8f),
                Edge = new(0, 1.2f),
                Life = 0.14f,
                Colours = Trails.Air,
            },
            new WeaponDamage
            {
                Damage = 0.106f,
                Recovery = 5,
                LimbPush = 34,
                SmallLimbPush = 16,
                HeadPush = 22,
                WeaponPush = 9,
                HitSounds = Glass,
            },
            new HeldPotion { Data = Numbers, ReadySprite = liquid },
            new PotionGiant(),
            new Thrower
            {
                MakeShots = [Flask],
                SpawnPoint = mouth,
                ShotSpeed = 23,
                Sound = Lob,
            },
            mouth,
        };
    }

    /// <summary>What a giant spills when he hits.</summary>
    public static SceneObject Splash() =>
        new("Splash")
        {
            Drops(Orange, 16),
            new Lifetime { Steps = 25 },
        };

    /// <summary>Bubbles around a giant.</summary>
    public static SceneObject Fizz() =>
        new("Fizz")
        {
            new Particles("potion-bubble")
            {
                Rate = 26,
                Radius = 2,
                Life = (0.4f, 0.9f),
                Speed = (0.5f, 2),
                Size = (0.25f, 0.6f),
                Shrink = 0.6f,
                Gravity = -1.5f,
                Tint = Orange,
                SortLayer = 10,
            },
        };

    /// <summary>It bubbles over after a while, and sooner with every knock.</summary>
    private static SceneObject Flask()
    {
        var fumes = new SceneObject("Fumes", at: new(0, 0.6f))
        {
            new Particles("puff")
            {
                Rate = 45,
                Life = (0.25f, 0.5f),
                Speed = (0.5f, 2),
                Size = (0.2f, 0.45f),
                Gravity = -1.5f,
                Colours = new((0, Green.Fade(0.9f)), (1, Green.Fade(0))),
            },
        };
        return new("Flask", Layer.Ability0)
        {
            new Body
            {
                Mass = 0.2f,
                Gravity = 1.6f,
                AngularDrag = 2,
                Continuous = true,
            },
            new Circle(0.42f) { Friction = 0.6f, Bounce = 0.3f },
            new Sprite("potion-flask"),
            new Trail
            {
                Life = 0.25f,
                StartWidth = 0.5f,
                Colours = new((0, Green.Fade(0.8f)), (1, Green.Fade(0))),
                Order = -1,
            },
            new LitBomb
            {
                FuseSteps = 45,
                Haste = 3,
                Explosion = Cloud(),
                Sparks = fumes,
            },
            fumes,
        };
    }

    /// <summary>It is soon gone, but lives on as long as heads are swollen by it.</summary>
    private static SceneObject Cloud() =>
        new("Cloud")
        {
            new RenewsParts(),
            new SoundOnShow(Smash),
            new Lifetime { Steps = 230 },
            Drops(Green, 24),
            new Particles("puff")
            {
                Burst = 22,
                Radius = 1,
                Speed = (2, 7),
                Drag = 4,
                Life = (0.5f, 1.1f),
                Size = (0.7f, 1.5f),
                Shrink = 0.5f,
                Colours = new((0, Green.Fade(0.9f)), (1, Green.Fade(0))),
                SortLayer = 10,
            },
            new SceneObject("Splash", Layer.Ability0)
            {
                new Circle(2.4f) { IsTrigger = true },
                new HeadSwellingArea(),
            },
            new SceneObject("Hurt", Layer.Ability0)
            {
                new Circle(2.4f) { IsTrigger = true },
                new AreaDamage { Damage = 0.2f },
                new PointEffector { Force = 200, Mask = Layer.Movable0 },
                new Lifetime { Steps = 4 },
            },
        };

    private static Particles Drops(Color colour, int number) =>
        new("potion-drop")
        {
            Burst = number,
            Speed = (6, 17),
            Gravity = 4,
            Drag = 1,
            Life = (0.3f, 0.7f),
            Size = (0.3f, 0.65f),
            Shrink = 0.4f,
            Aligned = true,
            Tint = colour,
            SortLayer = 10,
            Order = 1,
        };
}
