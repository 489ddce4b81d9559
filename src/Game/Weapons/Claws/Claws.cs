using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A pair of bear's paws. They strike in turn, faster than anybody can count; whoever waits lets their scratches whirl all around him.</summary>
public sealed class Claws() : Weapon(WeaponKind.Claws, "claws", "BEAR CLAWS", "VUỐT GẤU")
{
    public static readonly Clip[] Swipes =
    [
        new(
            "claws swipe",
            s => s.Noise(0.14f).Band(1500, 4800, 3).Rise(0.03f).Drive(2).And.Saw(0.12f, 140, 80).Drive(3).Low(900).Volume(0.5f)
        ),
        new(
            "claws swipe back",
            s => s.Noise(0.14f).Band(4200, 1300, 3).Rise(0.03f).Drive(2).And.Saw(0.12f, 110, 70).Drive(3).Low(900).Volume(0.5f)
        ),
    ];

    public static readonly Clip Roar = new(
        "claws roar",
        s =>
            s.Saw(0.9f, 95, 62)
                .Vibrato(29, 1.6f)
                .Drive(6)
                .Low(1300, 500)
                .Rise(0.05f)
                .Hold(0.2f)
                .Room(0.25f)
                .And.Noise(0.8f)
                .Band(700, 1500, 2)
                .Tremble(31, 0.8f)
                .Rise(0.05f)
    );

    private static readonly HitSounds Scratches = new()
    {
        Clash =
        [
            new("claws clash", s => s.Metal(0.4f, 1250).And.Metal(0.35f, 1870).At(0.025f).And.Metal(0.3f, 2500).At(0.05f).Volume(0.8f)),
        ],
        Hit =
        [
            new(
                "claws scratch",
                s =>
                    s.Noise(0.07f)
                        .Band(3400, 1500)
                        .And.Noise(0.07f)
                        .At(0.03f)
                        .Band(2900, 1200)
                        .And.Noise(0.08f)
                        .At(0.06f)
                        .Band(2500, 900)
                        .And.Sine(0.14f, 210, 65)
                        .Drive(3)
            ),
            new(
                "claws tear",
                s =>
                    s.Noise(0.06f)
                        .Band(3600, 1500)
                        .Drive(2)
                        .And.Noise(0.06f)
                        .At(0.045f)
                        .Band(3000, 1200)
                        .Drive(2)
                        .And.Noise(0.08f)
                        .At(0.09f)
                        .Band(2400, 800)
                        .Drive(2)
                        .And.Sine(0.2f, 180, 50)
                        .Drive(3)
            ),
        ],
    };

    // By number: the blows in turn, the whirl.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [52, 27],
        CooldownSteps = [170, 200],
        ReadyColours = [new(0xff, 0xb4, 0x5e), new(0xff, 0xf0, 0xd8)],
        RestColour = new(0x8a, 0x5c, 0x4e),
        // The whirl is worth waiting for.
        FiringHints = [new(0, 2.6f), FiringHint.Shield],
    };

    public override string Trick =>
        Texts.In("both paws slash in turn; wait to claw all around", "vuốt cào liên hồi; chờ thêm để cào quanh mình");

    public override SceneObject Build()
    {
        var (first, second) = (Paw("Claws"), Paw("Second paw"));
        first.Add(
            new HeldGloves
            {
                Takes = Limbs.Hands,
                Data = Numbers,
                SecondGripJoint = second.Need<Hinge>(),
            }
        );
        first.Add(new ClawsFlurry());
        first.Add(new ClawsWhirl());
        first.Add(second);
        return first;
    }

    /// <summary>Runs around its owner, further and further out.</summary>
    public static SceneObject Scratch() =>
        new("Scratch", Layer.Weapon0)
        {
            new Body
            {
                Mass = 0.5f,
                Gravity = 0,
                Continuous = true,
            },
            new Capsule(1.9f, 0.7f),
            new Sprite("claws-scratch"),
            new Trail
            {
                At = new(-0.8f, 0),
                Edge = new(0.8f, 0),
                Life = 0.12f,
                Colours = Trails.Fading(0.6f),
                Order = -1,
            },
            new TeamTint(),
            new WeaponDamage
            {
                Damage = 0.099f,
                Recovery = 14,
                LimbPush = 50,
                SmallLimbPush = 25,
                HeadPush = 30,
                WeaponPush = 12,
                BurstTemplate = Rip,
                HitSounds = Scratches,
            },
            new SelfMoving
            {
                Movement = SelfMovement.Around,
                Speed = 14,
                Acceleration = 0.6f,
            },
            new Lifetime { Steps = 46 },
        };

    private static SceneObject Paw(string name) =>
        new(name, Layer.Weapon0)
        {
            new Body { Mass = 0.06f, Continuous = true },
            new Circle(0.45f) { At = new(0, 0.4f) },
            new Box(0.75f, 0.7f) { At = new(0, 1.05f) },
            Wrist.Within(15),
            new WeaponDamage
            {
                Damage = 0.046f,
                Recovery = 7,
                LimbPush = 14,
                SmallLimbPush = 8,
                HeadPush = 10,
                WeaponPush = 5,
                BurstTemplate = Rip,
                HitSounds = Scratches,
            },
            new ClawsPaw(),
            new Trail
            {
                At = new(-0.35f, 1.35f),
                Edge = new(0.35f, 1.35f),
                Life = 0.1f,
                Colours = Trails.Air,
            },
            new SceneObject("Look", at: new(0, 0.4f))
            {
                new Sprite("claws") { Tint = Numbers.ReadyColours[0] },
                new SceneObject("Nails") { new Sprite("claws-nails") { Order = 1 } },
                new SceneObject("Cuff")
                {
                    new Sprite("claws-cuff") { Order = 1 },
                    new TeamTint(),
                },
            },
        };

    private static SceneObject Rip() => Burst.Build(320, 1.2f, light: "claws-rip");
}
