using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>An atom on a prong. Its glow tells what comes next: a quantum that blows up the limbs it passes, one that makes a fighter or a ledge small, or a spell of floating while the atom runs around its owner.</summary>
public sealed class Atom() : Weapon(WeaponKind.Atom, "atom", "ATOM", "NGUYÊN TỬ")
{
    private const float AtomAt = 1.75f;

    public static readonly Clip Float = new(
        "atom floats",
        s =>
            s.Sine(3.2f, 110, 220)
                .Vibrato(5, 0.8f)
                .Rise(0.3f)
                .Hold(2)
                .Room(0.4f)
                .And.Sine(3.2f, 165, 331)
                .Vibrato(6, 0.8f)
                .Rise(0.4f)
                .Hold(2)
                .Volume(0.6f)
                .And.Triangle(3, 440, 880)
                .Tremble(9, 1)
                .Rise(0.5f)
                .Hold(1.6f)
                .Volume(0.25f)
    );

    public static readonly Clip Swells = new(
        "atom swells",
        s => s.Triangle(0.6f, 90, 420).Vibrato(13, 3).Drive(3).And.Sine(0.6f, 60, 240).Drive(3)
    );

    public static readonly Clip Shrinks = new(
        "atom shrinks",
        s => s.Triangle(0.6f, 900, 2400).Vibrato(17, 2).Drive(2).And.Sine(0.5f, 500, 1900)
    );

    private static readonly Clip Emit = new(
        "atom quantum",
        s => s.Sine(0.35f, 1400, 260).Ring(1.5f, 0.7f).Room(0.2f).And.Square(0.1f, 700, 350).Low(2500).Volume(0.4f)
    );

    private static readonly HitSounds Hums = new()
    {
        Clash = [new("atom clash", s => s.Metal(0.4f, 1500).Ring(2.5f, 1).And.Sine(0.4f, 700, 300).Ring(1.7f, 1).Drive(2))],
        Hit = [new("atom hit", s => s.Sine(0.25f, 260, 60).Drive(4).And.Sine(0.4f, 900, 500).Ring(2.1f, 1).Volume(0.5f))],
    };

    // By number: the quantum that enlarges, the one that shrinks, the floating.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [10, 10, 200],
        CooldownSteps = [190, 190, 260],
        ReadyColours = [new(0xff, 0x6a, 0x5a), new(0x6a, 0xd8, 0xff), new(0xc8, 0x8a, 0xff)],
        RestColour = new(0.4f, 0.4f, 0.5f),
        FiringHints = [new(2, 13), new(2, 13), new(0, 9, Aimed: false)],
    };

    public override string Trick =>
        Texts.In("it makes limbs huge or small, or lets you float", "phóng to, thu nhỏ, hoặc cho bạn bay lơ lửng");

    public override SceneObject Build()
    {
        var core = new Sprite("atom-core") { Order = 1 };
        var prong = new SceneObject("Prong")
        {
            new Sprite("atom-prong") { At = new(0, -1.1f), Order = -1 },
        };
        var glow = new SceneObject("Glow")
        {
            new Particles("ray")
            {
                Rate = 26,
                Life = (0.3f, 0.6f),
                Speed = (1, 3),
                Radius = 0.7f,
                Size = (0.2f, 0.4f),
                Aligned = true,
                Order = 2,
            },
        };
        var tip = new SceneObject("Tip");
        return new("Atom", Layer.Weapon0)
        {
            new Body { Mass = 0.15f, Continuous = true },
            new Circle(0.78f),
            new Hinge
            {
                Anchor = new(0, -AtomAt),
                Limited = true,
                Min = -40,
                Max = 40,
                Reference = 180,
            },
            new Sprite("atom"),
            core,
            new Trail
            {
                Life = 0.2f,
                StartWidth = 1.1f,
                Colours = Trails.Air,
                Order = -2,
            },
            new WeaponDamage
            {
                Damage = 0.107f,
                Recovery = 6,
                LimbPush = 40,
                SmallLimbPush = 18,
                HeadPush = 26,
                WeaponPush = 10,
                HitSounds = Hums,
            },
            new HeldAtom
            {
                Data = Numbers,
                SteeringForce = 700,
                ReadySprite = core,
                GlowPart = glow,
                Prong = prong,
            },
            new SingleShot
            {
                MakeShot = Enlarger,
                Pool = 1,
                SpawnPoint = tip,
                KeepsToAim = true,
                ShotSpeed = 19,
                Recoil = 8,
                Sound = Emit,
            },
            new SingleShot
            {
                MakeShot = Shrinker,
                Pool = 1,
                SpawnPoint = tip,
                KeepsToAim = true,
                ShotSpeed = 19,
                Recoil = 8,
                Sound = Emit,
            },
            new AtomLevitation(),
            new SceneObject("Electrons") { new Electrons(), Electron(), Electron(), Electron() },
            prong,
            glow,
            tip,
        };
    }

    /// <summary>Stays where its owner took off. Whoever comes into it gets small, with his weapon.</summary>
    public static SceneObject Field()
    {
        var burst = Shot.Flash("blast-ring", 3.2f, 0.4f, 0.4f);
        return new("Field", Layer.Ability0)
        {
            new Circle(2.6f) { IsTrigger = true },
            new Sprite("atom-field") { Order = -100 },
            new Particles("ray")
            {
                Rate = 30,
                Life = (0.3f, 0.5f),
                Speed = (-5, -3),
                Radius = 2.6f,
                Size = (0.2f, 0.5f),
                Aligned = true,
                Tint = Numbers.ReadyColours[2],
            },
            new ShrinkingField { TouchEffect = burst },
            burst,
        };
    }

    private static SceneObject Electron() => new("Electron") { new Sprite("atom-electron"), new TeamTint() };

    private static SceneObject Enlarger()
    {
        var burst = Shot.Flash("blast-ring", 0.4f, 2.4f, 0.35f);
        return Quantum("atom-grow", Numbers.ReadyColours[0], new EnlargingQuantum { TouchEffect = burst }, burst);
    }

    private static SceneObject Shrinker()
    {
        var burst = Shot.Flash("blast-ring", 2.4f, 0.4f, 0.35f);
        return Quantum("atom-shrink", Numbers.ReadyColours[1], new ShrinkingQuantum { EndEffect = burst }, burst);
    }

    private static SceneObject Quantum(string drawing, Color colour, Component effect, SceneObject burst) =>
        new("Quantum", Layer.Ability0)
        {
            new Body
            {
                Mass = 0.2f,
                Gravity = 0,
                Continuous = true,
            },
            new Circle(0.8f) { IsTrigger = true },
            new Sprite(drawing),
            new Trail
            {
                Life = 0.25f,
                StartWidth = 1,
                Colours = new((0, colour.Fade(0.7f)), (1, colour.Fade(0))),
                Order = -1,
            },
            effect,
            new Lifetime { Steps = 50 },
            burst,
        };
}
