using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A branch of coral that slings what lies in its fork: a nautilus that obeys the stick, a scallop that skips over the ground, or a hermit crab with a grudge.</summary>
public sealed class Shells() : Weapon(WeaponKind.Shells, "shells", "SHELLS", "VỎ SÒ")
{
    private static readonly Clip Sling = new(
        "shell slung",
        s =>
            s.Triangle(0.2f, 260, 620)
                .Drive(2)
                .And.Noise(0.35f)
                .Band(500, 2400, 3)
                .Rise(0.04f)
                .And.Sine(0.25f, 520, 760)
                .At(0.05f)
                .Volume(0.5f)
    );

    private static readonly HitSounds Pinches = new()
    {
        Clash = [new("crab snaps", s => s.Square(0.04f, 1300, 800).Low(3500).And.Triangle(0.08f, 1250, 900))],
        Hit =
        [
            new(
                "crab pinch",
                s => s.Square(0.05f, 900, 500).Low(3000).And.Square(0.05f, 1100, 600).At(0.07f).Low(3000).And.Sine(0.14f, 260, 80).Drive(2)
            ),
        ],
    };

    private static readonly HitSounds Knocks = new()
    {
        Clash =
        [
            new(
                "shell clack",
                s => s.Triangle(0.08f, 1250, 900).Drive(2).And.Noise(0.04f).Band(3200).And.Sine(0.12f, 640, 480).Volume(0.7f)
            ),
        ],
        Hit =
        [
            new("shell knock", s => s.Sine(0.17f, 240, 60).Drive(3).And.Triangle(0.09f, 980, 640).Volume(0.8f)),
            new(
                "shell crack",
                s =>
                    s.Triangle(0.05f, 1500, 1200)
                        .Drive(2)
                        .And.Triangle(0.07f, 1120, 880)
                        .At(0.04f)
                        .Drive(2)
                        .And.Sine(0.17f, 240, 60)
                        .Drive(3)
                        .Volume(0.7f)
            ),
        ],
    };

    // By number: the nautilus, the scallop, the crab.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [10],
        CooldownSteps = [215],
        ReadyColours = [new(0x6a, 0x92, 0xff), new(0x6f, 0xf0, 0x98), new(0xff, 0x7a, 0x5a)],
        FiringHints = [new(0, 16), new(0, 14), new(2, 18, Aimed: false)],
    };

    public override string Trick => Texts.In("it slings a shell: each moves in its own way", "bắn vỏ sò, mỗi loại bay một kiểu");

    public override SceneObject Build()
    {
        var fork = new SceneObject("Next", at: new(0, 1.95f)) { new Sprite("shell-nautilus") { Order = 1 } };
        return new("Shells", Layer.Weapon0)
        {
            new Body { Mass = 0.13f, Continuous = true },
            new Circle(0.62f) { At = new(0, 1.85f) },
            new Box(0.34f, 1.6f) { At = new(0, 0.6f) },
            Wrist.Within(25),
            new Sprite("shells") { At = new(0, 0.55f) },
            fork,
            new Trail
            {
                At = new(0, 2.4f),
                Edge = new(0, 1.2f),
                Life = 0.13f,
                Colours = Trails.Air,
            },
            new WeaponDamage
            {
                Damage = 0.084f,
                Recovery = 4,
                LimbPush = 25,
                SmallLimbPush = 12,
                HeadPush = 16,
                WeaponPush = 8,
                HitSounds = Knocks,
            },
            new HeldThrower
            {
                Sides = [fork],
                Data = Numbers,
                SteeringForce = 350,
                Next = fork,
                Looks = ["shell-nautilus", "shell-scallop", "shell-hermit"],
            },
            new Thrower
            {
                Kinds = 3,
                MakeShots = [Nautilus, Scallop, Crab],
                SpawnPoint = fork,
                ShotSpeed = 24,
                Sound = Sling,
            },
        };
    }

    private static SceneObject Nautilus()
    {
        var shell = Shell("shell-nautilus", new FlyingShell(), gravity: 0.6f, bounce: 0.5f, friction: 0.4f);
        shell.Add(
            new Steered
            {
                Picture = shell.Find("Picture")!,
                FirstForce = 6,
                ForcePerStep = 0.15f,
            }
        );
        shell.Add(
            new Trail
            {
                Life = 0.35f,
                StartWidth = 0.8f,
                Colours = new((0, new(0x8c, 0xb4, 0xff, 0xc0)), (1, new(0x4f, 0x7d, 0xff, 0))),
                Order = -1,
            }
        );
        return shell;
    }

    private static SceneObject Scallop()
    {
        var shell = Shell("shell-scallop", new FlyingShell(), gravity: 1.6f, bounce: 0.95f, friction: 0);
        shell.Add(
            new Trail
            {
                Life = 0.2f,
                StartWidth = 0.5f,
                Colours = new((0, new(0xb8, 0xff, 0xc8, 0xc0)), (1, new(0x5f, 0xe0, 0x8a, 0))),
                Order = -1,
            }
        );
        return shell;
    }

    private static SceneObject Crab()
    {
        var legs = new SceneObject("Legs", at: new(0, -0.22f))
        {
            new Sprite("hermit-crab") { At = new(0.35f, 0.05f), Order = -1 },
        };
        var shell = Shell("shell-hermit", new Crab { Legs = legs }, gravity: 2, bounce: 0.1f, friction: 0, Pinches);
        shell.Add(legs);
        return shell;
    }

    private static SceneObject Shell(
        string drawing,
        FlyingShell way,
        float gravity,
        float bounce,
        float friction,
        HitSounds? sounds = null
    ) =>
        new("Shell", Layer.Ability0)
        {
            new Body
            {
                Mass = 0.35f,
                Gravity = gravity,
                Continuous = true,
            },
            new Circle(0.52f) { Bounce = bounce, Friction = friction },
            new SceneObject("Picture") { new Sprite(drawing) },
            new WeaponDamage
            {
                Damage = 0.06f,
                Recovery = 25,
                LimbPush = 45,
                SmallLimbPush = 20,
                HeadPush = 28,
                WeaponPush = 8,
                HitSounds = sounds ?? Knocks,
            },
            way,
            new Lifetime { Steps = 180 },
        };
}
