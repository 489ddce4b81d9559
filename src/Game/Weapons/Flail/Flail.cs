using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A spiked head on a chain that flies where it is flung, and blows up at the end of a throw.</summary>
public sealed class Flail() : Weapon(WeaponKind.Flail, "flail", "FLAIL", "CHÙY XÍCH")
{
    /// <summary>On the limb.</summary>
    public static readonly Vector2 GripAt = new(0, -0.675f),
        GripEnd = new(0, -1.05f);

    public static readonly Clip Throw = new(
        "flail throw",
        s => s.Noise(0.35f).Band(900, 2600, 3).Rise(0.04f).And.Noise(0.4f).High(4500).Tremble(34, 1).Volume(0.5f)
    );

    public static readonly Clip Explode = new(
        "flail explosion",
        s =>
            s.Sine(0.8f, 210, 30)
                .Drive(5)
                .Room(0.3f)
                .And.Saw(0.5f, 160, 40)
                .Ring(2.4f, 2)
                .Low(2400, 200)
                .Drive(3)
                .Volume(0.7f)
                .And.Noise(0.25f)
                .Low(5000, 600)
                .And.Metal(0.9f, 520)
                .Volume(0.4f)
    );

    private static readonly HitSounds Spikes = new()
    {
        Clash =
        [
            new(
                "flail clash",
                s => s.Metal(0.5f, 1050).And.Noise(0.35f).High(3800).Tremble(28, 1).Volume(0.6f).And.Sine(0.15f, 160, 70).Drive(2)
            ),
        ],
        Hit =
        [
            new(
                "flail hit",
                s =>
                    s.Sine(0.22f, 200, 45).Drive(4).And.Noise(0.07f).Band(2400, 900).And.Noise(0.3f).High(4200).Tremble(30, 1).Volume(0.25f)
            ),
            new(
                "flail thump",
                s =>
                    s.Sine(0.26f, 170, 40)
                        .Drive(4)
                        .And.Noise(0.1f)
                        .Band(1700, 600)
                        .Drive(2)
                        .And.Noise(0.25f)
                        .At(0.04f)
                        .High(4200)
                        .Tremble(26, 1)
                        .Volume(0.25f)
            ),
        ],
    };

    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [50],
        CooldownSteps = [300],
        RestColour = new(0.4f, 0.4f, 0.4f),
    };

    public override bool IsForTwoDevices => true;

    public override string Trick => Texts.In("the head flies out and blows up", "quả chùy bay ra và nổ");

    public override string Picture => "flail-whole";

    public override SceneObject Build()
    {
        var (head, eye) = (new Sprite("flail"), new Sprite("flail-eye"));
        return new("Flail", Layer.Weapon0)
        {
            new Body { Mass = 0.2f, Continuous = true },
            new Circle(0.75f),
            new Box(2.1f, 0.3f),
            new Box(0.3f, 2.1f),
            new Rod
            {
                Slack = true,
                Length = HeldFlail.RestLength,
                OtherAnchor = GripEnd,
            },
            head,
            eye,
            new Trail
            {
                Life = 0.2f,
                StartWidth = 1.2f,
                Colours = Trails.Air,
                Order = -1,
            },
            new WeaponDamage
            {
                Damage = 0.096f,
                Recovery = 8,
                LimbPush = 40,
                SmallLimbPush = 20,
                HeadPush = 30,
                WeaponPush = 12,
                BurstTemplate = Impact,
                HitSounds = Spikes,
            },
            new Braked(),
            new HeldFlail
            {
                Data = Numbers,
                SteeringForce = 1500,
                ReadySprite = eye,
                Darkens = (head, Numbers.RestColour),
            },
            new FlailThrow(),
        };
    }

    /// <summary>The grip in the hand and the chain that hangs from it.</summary>
    public static SceneObject Tether() =>
        new("Tether")
        {
            new SceneObject("Grip") { new Sprite("flail-grip") },
            Chain.Build("flail-link", 9),
        };

    public static SceneObject Nova() => Blast.Build(2.6f, 0.15f, 300, Explode, "flail-nova", throwsArms: true);

    /// <summary>The thorns that fly off in an explosion, and hurt as far as they get.</summary>
    public static SceneObject Thorns() =>
        new("Thorns")
        {
            new RenewsParts(),
            new SceneObject("Points", Layer.Ability0)
            {
                new Circle(1) { IsTrigger = true },
                new AreaDamage { Damage = 0.093f },
                new Growing { FirstSize = 0.8f, Growth = 0.35f },
                new Lifetime { Steps = 9 },
            },
            new Particles("flail-thorn")
            {
                Burst = 12,
                Speed = (16, 26),
                Size = (0.7f, 1),
                Life = (0.3f, 0.5f),
                Drag = 3,
                Aligned = true,
                SortLayer = 10,
                Order = 3,
            },
            new TeamTint(),
            new Lifetime { Steps = 30 },
        };

    private static SceneObject Impact() => Burst.Build(1030, 1.26f, "flail-thorn");
}
