using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A board that its owner swings with both hands, and rides: let go and he jumps onto it, let go again and it shoots on without him.</summary>
public sealed class Hoverboard() : Weapon(WeaponKind.Hoverboard, "hoverboard", "HOVERBOARD", "VÁN BAY")
{
    public const float MiddleAt = 1.1f;

    public static readonly Clip Mount = new(
        "board mounted",
        s =>
            s.Noise(0.6f)
                .Band(400, 3200, 2)
                .Rise(0.25f)
                .And.Saw(0.6f, 90, 420)
                .Low(1600)
                .Volume(0.6f)
                .And.Triangle(0.2f, 500, 900)
                .At(0.1f)
                .Volume(0.5f)
    );
    public static readonly Clip Settle = new("board settles", s => s.Sine(0.15f, 260, 110).Drive(2).And.Metal(0.2f, 1500).Volume(0.4f));
    public static readonly Clip Pulse = new(
        "board jet",
        s => s.Saw(0.4f, 150, 190).Low(900).Tremble(40, 0.5f).Rise(0.1f).And.Noise(0.4f).Band(700, 1400).Rise(0.1f).Volume(0.6f)
    );
    public static readonly Clip Empty = new(
        "board empty",
        s => s.Saw(0.7f, 210, 45).Tremble(17).Low(900).And.Noise(0.3f).Band(900, 300).Volume(0.6f)
    );
    public static readonly Clip Leave = new(
        "board kicked off",
        s => s.Noise(0.5f).Band(3400, 600, 2).Drive(2).And.Triangle(0.35f, 900, 240).Vibrato(14, 2)
    );

    /// <summary>What streams out of its jet, and what is left of that when its energy is nearly spent.</summary>
    public static readonly Gradient Flame = new((0, new(0xf0, 0xff, 0xff)), (0.4f, new(0x4a, 0xf0, 0xff)), (1, new(0x3a, 0x6a, 0xff, 0))),
        Smoke = new((0, new(0xb0, 0xb0, 0xba)), (1, new(0x60, 0x60, 0x6c, 0)));

    private static readonly HitSounds Whacks = new()
    {
        Clash =
        [
            new("board clash", s => s.Triangle(0.16f, 520, 320).Drive(3).And.Metal(0.4f, 1200).Volume(0.5f).And.Noise(0.05f).Band(2000)),
        ],
        Hit =
        [
            new(
                "board whack",
                s => s.String(0.35f, 196).Drive(3).And.Sine(0.18f, 230, 55).Drive(4).Volume(0.7f).And.Noise(0.04f).Band(1900, 800)
            ),
            new(
                "board smack",
                s => s.String(0.35f, 165).Drive(3).And.Sine(0.18f, 200, 50).Drive(4).Volume(0.7f).And.Noise(0.05f).Band(1500, 600)
            ),
        ],
    };

    // A ride, and the turbo at its beginning.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [60, 26],
        CooldownSteps = [70],
        FiringHints = [new(11, 25)],
    };

    public override string Trick => Texts.In("you ride it; once more and it shoots on alone", "bạn cưỡi ván; thêm lần nữa, ván tự lao đi");

    public override SceneObject Build()
    {
        var second = new Hinge { Anchor = new(0, -0.55f) };
        var gauge = new Sprite("hoverboard-gauge") { At = new(0, 1.2f), Order = 2 };
        var (deck, side) = (new Sprite("hoverboard"), new Sprite("hoverboard-side") { Enabled = false });
        var flow = new SceneObject("Flow", at: new(0.1f, -1.8f))
        {
            new Particles("puff")
            {
                Rate = 70,
                Life = (0.15f, 0.35f),
                Speed = (1, 4),
                Radius = 0.15f,
                Size = (0.3f, 0.55f),
                Shrink = 0.2f,
                Colours = Flame,
                Order = -3,
                Enabled = false,
            },
            new Trail
            {
                Life = 0.3f,
                StartWidth = 0.5f,
                Colours = Flame,
                Order = -4,
                Emitting = false,
            },
        };
        return new("Hoverboard", Layer.Weapon0)
        {
            new Body { Mass = 0.13f, Continuous = true },
            new Capsule(0.6f, 3.7f) { At = new(0, MiddleAt), Friction = 0.1f },
            Wrist.Within(30),
            second,
            new WeaponDamage
            {
                Damage = 0.106f,
                Recovery = 5,
                LimbPush = 22,
                SmallLimbPush = 12,
                HeadPush = 16,
                WeaponPush = 9,
                HitSounds = Whacks,
            },
            new HeldHoverboard
            {
                Takes = Limbs.Hands,
                SecondGripJoint = second,
                Data = Numbers,
                SteeringForce = 420,
                ReadySprite = gauge,
                CarriedSprite = deck,
                RiddenSprite = side,
                Flow = flow,
            },
            new HoverboardRide(),
            new HoverboardTurbo { Kinds = 0 },
            new HoverboardBomb { Kinds = 0 },
            new SceneObject("Look", at: new(0, MiddleAt))
            {
                deck,
                side,
                new SceneObject("Gauge", at: new(0.02f, -1.2f)) { gauge },
                flow,
            },
            new Trail
            {
                At = new(0, 2.9f),
                Edge = new(0, 1),
                Life = 0.13f,
                Colours = Trails.Air,
            },
        };
    }
}
