using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A hook on a rope: it pulls its owner up to whatever it grips of the arena, and fighters down to him.</summary>
public sealed class Grapple() : Weapon(WeaponKind.Grapple, "grapple", "GRAPPLE", "MÓC CÂU")
{
    public static readonly Vector2 HookAt = new(0, 2.3f),
        RopeAt = new(0, 1.75f);

    /// <summary>On the hook: where the rope is tied.</summary>
    public static readonly Vector2 Ring = new(0, -0.7f);

    public static readonly Clip Throw = new(
        "grapple shot",
        s =>
            s.Noise(0.2f)
                .Band(2600, 900)
                .Drive(2)
                .And.Metal(0.3f, 1300)
                .Volume(0.5f)
                .And.Noise(0.6f)
                .Band(1500, 3200, 4)
                .Tremble(46, 1)
                .Volume(0.5f)
    );

    public static readonly Clip Bite = new(
        "grapple bites",
        s => s.Metal(0.5f, 900).Drive(2).Room(0.2f).And.Sine(0.14f, 190, 60).Drive(3).And.Noise(0.06f).Band(2200)
    );

    public static readonly Clip Reel = new(
        "grapple reels in",
        s => s.Noise(0.7f).Band(900, 2600, 3).Tremble(38, 1).And.Saw(0.7f, 120, 300).Low(1200).Tremble(38, 0.6f).Volume(0.5f)
    );

    public static readonly Clip Home = new("grapple home", s => s.Metal(0.25f, 1700).And.Triangle(0.08f, 420, 260).Drive(2));

    private static readonly HitSounds Claws = new()
    {
        Clash =
        [
            new("grapple clash", s => s.Metal(0.7f, 980).Drive(2).Room(0.2f).And.Metal(0.4f, 1560).Volume(0.5f).And.Noise(0.04f).Low(2600)),
        ],
        Hit =
        [
            new("grapple claws", s => s.Sine(0.2f, 210, 50).Drive(4).And.Noise(0.12f).Band(3000, 900).And.Metal(0.25f, 1250).Volume(0.35f)),
            new(
                "grapple tears",
                s => s.Sine(0.2f, 180, 46).Drive(4).And.Noise(0.16f).Band(2300, 700).Drive(2).And.Metal(0.25f, 1050).Volume(0.35f)
            ),
        ],
    };

    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [GrappleShot.MostSteps],
        CooldownSteps = [170],
        FiringHints = [new(4, 13)],
    };

    public override bool IsForTwoDevices => true;

    public override string Trick => Texts.In("the hook pulls you up, or fighters to you", "móc kéo bạn lên, hoặc kéo địch lại");

    public override SceneObject Build()
    {
        var hook = new SceneObject("Hook", Layer.Weapon0, HookAt)
        {
            new Circle(0.75f),
            new Sprite("grapple-hook"),
            new WeaponDamage
            {
                Damage = 0.095f,
                Recovery = 6,
                LimbPush = 45,
                SmallLimbPush = 18,
                HeadPush = 26,
                WeaponPush = 11,
                HitSounds = Claws,
            },
            new Trail
            {
                At = new(0, 0.7f),
                Edge = new(0, -0.4f),
                Life = 0.14f,
                Colours = Trails.Air,
            },
        };
        return new("Grapple", Layer.Weapon0)
        {
            new Body { Mass = 0.15f, Continuous = true },
            Wrist.Within(45),
            new Sprite("grapple") { At = new(0, 0.55f) },
            new HeldGrapple { Data = Numbers, SteeringForce = 560 },
            new GrappleShot { HookAtRest = hook },
            new SceneObject("Shaft", Layer.Weapon0)
            {
                new Box(0.4f, 1.7f) { At = new(0, 0.9f) },
                new WeaponDamage { Damage = 0.047f, HitSounds = Claws },
            },
            hook,
        };
    }

    /// <summary>The hook in flight.</summary>
    public static SceneObject Shot() =>
        new("Shot", Layer.Ability0)
        {
            new Body
            {
                Mass = 0.3f,
                Gravity = 0.8f,
                Continuous = true,
            },
            new Circle(0.4f),
            new Sprite("grapple-hook"),
            new Trail
            {
                Life = 0.12f,
                StartWidth = 0.5f,
                Colours = Trails.Air,
                Order = -1,
            },
            new WeaponDamage
            {
                Damage = 0.056f,
                HitsOnlyBodies = true,
                LimbPush = 4,
                SmallLimbPush = 4,
                HeadPush = 4,
                HitSounds = Claws,
            },
            new GrappleHook(),
        };
}
