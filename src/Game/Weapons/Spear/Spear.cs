using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A hunter's spear with a point of dark glass. It stabs three times in a row, or is thrown, and its owner is wherever it hits.</summary>
public sealed class Spear() : Weapon(WeaponKind.Spear, "spear", "SPEAR", "GIÁO SĂN")
{
    public const float TipAt = 4.1f;

    public static readonly Clip Stab = new(
        "spear stabs",
        s => s.Noise(0.16f).Band(1400, 4200, 3).Rise(0.05f).Drive(2).And.Sine(0.14f, 520, 180).Volume(0.4f)
    );

    public static readonly Clip Cast = new(
        "spear thrown",
        s => s.Noise(0.5f).Band(2600, 800, 4).Rise(0.03f).Drive(2).And.Sine(0.5f, 880, 1320).Vibrato(11, 1).Volume(0.25f)
    );

    public static readonly Clip Arrive = new(
        "spear calls its owner",
        s =>
            s.Sine(0.3f, 220, 1500)
                .Drive(2)
                .And.Metal(0.8f, 2100)
                .At(0.12f)
                .Room(0.35f)
                .Volume(0.5f)
                .And.Noise(0.25f)
                .Band(3200, 700)
                .At(0.1f)
    );

    private static readonly HitSounds Glass = new()
    {
        Clash =
        [
            new(
                "spear clash",
                s =>
                    s.Triangle(0.1f, 520, 380)
                        .Drive(3)
                        .And.Metal(0.5f, 2450)
                        .Room(0.2f)
                        .Volume(0.6f)
                        .And.Noise(0.03f)
                        .High(3000)
                        .Volume(0.5f)
            ),
        ],
        Hit =
        [
            new(
                "spear stab",
                s =>
                    s.Noise(0.05f)
                        .Band(3600, 1400)
                        .Drive(2)
                        .And.Sine(0.14f, 230, 60)
                        .Drive(3)
                        .And.Triangle(0.32f, 330)
                        .At(0.03f)
                        .Tremble(31, 0.9f)
                        .Volume(0.5f)
            ),
            new(
                "spear pierces",
                s =>
                    s.Noise(0.12f)
                        .Band(3000, 500)
                        .Drive(2)
                        .And.Sine(0.16f, 200, 48)
                        .Drive(3)
                        .And.Triangle(0.36f, 277)
                        .At(0.04f)
                        .Tremble(26, 0.9f)
                        .Volume(0.5f)
            ),
        ],
    };

    // By number: the stabs, the throw.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [SpearStabs.AllSteps, 50],
        CooldownSteps = [170, 180],
        ReadyColours = [new(0xff, 0xa0, 0x3c), new(0xc0, 0x7c, 0xff)],
        RestColour = new(0.6f, 0.6f, 0.6f),
        FiringHints = [new(1, 7), new(4, 16)],
    };

    public override string Trick =>
        Texts.In("three quick stabs, or a throw that takes you along", "đâm ba nhát, hoặc phóng giáo rồi tới theo");

    public override SceneObject Build()
    {
        var rune = new Sprite("spear-rune") { At = new(0, 3.45f), Order = 1 };
        return new("Spear", Layer.Weapon0)
        {
            new Body { Mass = 0.09f, Continuous = true },
            new Polygon(new(-0.11f, 0.6f), new(0.11f, 0.6f), new(0.28f, 3.1f), new(0, TipAt), new(-0.28f, 3.1f)),
            Wrist.Within(20),
            new Sprite("spear") { At = new(0, 1.3f) },
            rune,
            new SceneObject("Tuft", at: new(0, 2.62f))
            {
                new Sprite("spear-tuft") { At = new(0, -0.35f), Order = 2 },
                new TeamTint(),
            },
            new WeaponDamage
            {
                Damage = 0.095f,
                LimbPush = 10,
                SmallLimbPush = 7,
                HeadPush = 8,
                WeaponPush = 8,
                HitSounds = Glass,
            },
            new Trail
            {
                At = new(0, 4),
                Edge = new(0, 2.6f),
                Life = 0.13f,
                Colours = Trails.Air,
            },
            new HeldWeapon { Data = Numbers, ReadySprite = rune },
            new SpearStabs(),
            new SpearThrow(),
        };
    }

    /// <summary>What a flying spear draws behind it.</summary>
    public static SceneObject Flow() =>
        new("Flow", at: new(0, 3.2f))
        {
            new Trail
            {
                Life = 0.4f,
                StartWidth = 0.7f,
                Colours = Trails.Fading(0.8f),
                Order = -2,
            },
            new Particles("ray")
            {
                Rate = 50,
                Life = (0.15f, 0.35f),
                Speed = (1, 4),
                Radius = 0.3f,
                Size = (0.2f, 0.45f),
                Aligned = true,
                Order = -1,
            },
            new TeamTint(),
        };

    /// <summary>Where its owner goes, and where he comes out.</summary>
    public static SceneObject Rift() =>
        new("Rift")
        {
            new Sprite("rift") { SortLayer = 10 },
            new Particles("ray")
            {
                Burst = 18,
                Speed = (6, 14),
                Drag = 4,
                Life = (0.2f, 0.45f),
                Size = (0.3f, 0.8f),
                Aligned = true,
                SortLayer = 10,
            },
            new TeamTint(),
            new Swell
            {
                From = 0.4f,
                To = 1.5f,
                Seconds = 0.4f,
            },
        };
}
