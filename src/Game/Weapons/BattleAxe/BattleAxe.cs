using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A blade as large as a shield on a long haft. Its runes tell what comes next: a blow that cracks the air, a throw that stiffens whoever it meets, or a gale that draws enemies under the blade.</summary>
public sealed class BattleAxe() : Weapon(WeaponKind.BattleAxe, "battle-axe", "BATTLE AXE", "RÌU CHIẾN")
{
    private const float HeadAt = 2.75f;

    public static readonly Clip Heave = new(
        "battle axe heave",
        s => s.Noise(0.6f).Band(200, 1300, 3).Rise(0.35f).Drive(2).And.Metal(0.9f, 410).Rise(0.2f).Volume(0.35f)
    );

    public static readonly Clip Fling = new(
        "battle axe throw",
        s => s.Noise(0.9f).Band(260, 900, 3).Rise(0.05f).Hold(0.4f).Tremble(7, 0.95f).Drive(3).And.Metal(0.5f, 620).Volume(0.3f)
    );

    public static readonly Clip Gale = new(
        "battle axe gale",
        s => s.Noise(1.5f).Band(380, 1500, 4).Rise(0.8f).Hold(0.4f).Vibrato(3, 2).And.Sine(1.4f, 210, 420).Rise(0.8f).Volume(0.25f)
    );

    private static readonly Clip Crack = new(
        "battle axe blow",
        s => s.Sine(0.7f, 130, 28).Drive(6).Room(0.3f).And.Metal(0.9f, 370).Drive(2).And.Noise(0.3f).Low(3000, 300).Drive(3)
    );

    private static readonly Clip Shocking = new(
        "battle axe shock",
        s => s.Saw(0.6f, 130, 55).Tremble(57, 1).Drive(5).And.Noise(0.5f).Band(3000, 5000).Tremble(43, 1).And.Metal(0.5f, 980).Volume(0.4f)
    );

    private static readonly HitSounds Chops = new()
    {
        Clash =
        [
            new(
                "battle axe clash",
                s => s.Metal(1.1f, 440).Drive(2).Room(0.25f).And.Metal(0.7f, 1030).Volume(0.6f).And.Noise(0.05f).Low(2600)
            ),
        ],
        Hit =
        [
            new(
                "battle axe chop",
                s => s.Sine(0.32f, 160, 36).Drive(5).And.Noise(0.12f).Band(2200, 500).Drive(2).And.Metal(0.35f, 480).Volume(0.35f)
            ),
        ],
    };

    // By number: the blow, the throw, the gale.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [32, 70, 62],
        CooldownSteps = [170, 190, 170],
        ReadyColours = [new(0xff, 0x5a, 0x46), new(0xff, 0xe6, 0x4a), new(0x4f, 0xdc, 0xff)],
        RestColour = Color.White,
        FiringHints = [new(0, 6), new(3, 12), new(4, 10)],
    };

    public override string Trick =>
        Texts.In("a blow cracks the air, a throw stuns, or a gale pulls", "bổ nứt không khí, ném làm choáng, hoặc gió hút");

    public override SceneObject Build()
    {
        var runes = new Sprite("battle-axe-runes") { At = new(0.42f, HeadAt), Order = 1 };
        var side = new SceneObject("Side", Layer.Weapon0)
        {
            new SceneObject("Head", Layer.Weapon0)
            {
                new Polygon(
                    new(0.1f, 2.35f),
                    new(0.75f, 1.6f),
                    new(1.15f, 2.1f),
                    new(1.25f, 2.8f),
                    new(1.1f, 3.45f),
                    new(0.7f, 3.9f),
                    new(0.1f, 3.15f)
                ),
                new WeaponDamage
                {
                    Damage = 0.122f,
                    Recovery = 9,
                    LimbPush = 55,
                    SmallLimbPush = 24,
                    HeadPush = 32,
                    WeaponPush = 12,
                    HitSounds = Chops,
                },
                new Trail
                {
                    At = new(1, 3.6f),
                    Edge = new(0.4f, 1.8f),
                    Life = 0.16f,
                    Colours = Trails.Air,
                },
            },
            new Sprite("battle-axe") { At = new(0.3f, 1.6f) },
            runes,
        };
        return new("Battle axe", Layer.Weapon0)
        {
            new Body { Mass = 0.16f, Continuous = true },
            Wrist.Within(30),
            side,
            new SceneObject("Handle", Layer.Weapon0)
            {
                new Box(0.22f, 2.4f) { At = new(0, 1) },
                new WeaponDamage { Damage = 0.014f, HitSounds = Materials.Wood },
            },
            new HeldBattleAxe
            {
                Sides = [side],
                Data = Numbers,
                SteeringForce = 1200,
                ReadySprite = runes,
            },
            new BattleAxeBlow { Head = new(0, HeadAt) },
            new BattleAxeThrow(),
            new BattleAxeWind(),
        };
    }

    /// <summary>Where the blow lands.</summary>
    public static SceneObject Blow() => Blast.Build(2.6f, 0.22f, 330, Crack, "battle-axe-crack");

    /// <summary>Leaps off the thrown axe, and stiffens whoever is near.</summary>
    public static SceneObject Shock() =>
        new("Shock")
        {
            new RenewsParts(),
            new Lifetime { Steps = 40 },
            new SoundOnShow(Shocking),
            new Particles("ray")
            {
                Burst = 30,
                Life = (0.2f, 0.5f),
                Speed = (6, 20),
                Drag = 5,
                Size = (0.4f, 0.9f),
                Aligned = true,
                SortLayer = 10,
                Tint = Numbers.ReadyColours[1],
            },
            new SceneObject("Field", Layer.Ability0)
            {
                new Circle(2.8f) { IsTrigger = true },
                new ElectricField { ParalysisSeconds = 0.9f },
                new AreaDamage { Damage = 0.08f },
                new Lifetime { Steps = 5 },
            },
            new SceneObject("Sparks")
            {
                new Sprite("battle-axe-shock") { SortLayer = 10 },
                new Swell
                {
                    From = 0.5f,
                    To = 1.1f,
                    Seconds = 0.5f,
                },
            },
            Blast.Ring(0.6f, 2.9f, seconds: 0.3f),
        };

    /// <summary>Blows from far ahead back to the axe, harder and harder; made for an aim to the right.</summary>
    public static SceneObject Wind()
    {
        var pull = new AreaEffector
        {
            Own = true,
            Angle = 180,
            ByMass = true,
            Drag = 1.5f,
            Mask = Layer.Movable0,
        };
        return new("Gale", Layer.Ability0)
        {
            new Box(9, 4.6f) { At = new(5.5f, 0), IsTrigger = true },
            pull,
            new RisingWind { Wind = pull },
            Gust(1.6f),
            Gust(0.5f),
            Gust(-0.6f),
            Gust(-1.7f),
        };
    }

    private static SceneObject Gust(float y) =>
        new("Gust", at: new(10, y), turn: 180)
        {
            new Particles("ray")
            {
                Rate = 22,
                Life = (0.3f, 0.55f),
                Speed = (14, 24),
                Spread = 14,
                Size = (0.8f, 1.7f),
                Aligned = true,
                SortLayer = 10,
                Colours = new((0, Color.White.Fade(0)), (0.3f, Color.White.Fade(0.8f)), (1, Color.White.Fade(0))),
            },
        };
}
