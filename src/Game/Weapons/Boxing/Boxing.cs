using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A glove on each hand. Both shoot out on springs; whoever waits gets one big swing instead.</summary>
public sealed class Boxing() : Weapon(WeaponKind.Boxing, "boxing", "BOXING GLOVES", "GĂNG QUYỀN ANH")
{
    public static readonly Clip Lunge = new(
        "boxing springs",
        s =>
            s.Triangle(0.4f, 150, 420)
                .Vibrato(17, 4)
                .Volume(0.8f)
                .And.Triangle(0.4f, 190, 520)
                .At(0.03f)
                .Vibrato(19, 4)
                .Volume(0.6f)
                .And.Noise(0.15f)
                .Band(900, 2600, 3)
    );

    /// <summary>The bell of the ring, and a wide swing.</summary>
    private static readonly Clip Swing = new(
        "boxing bell",
        s => s.Metal(1.1f, 1180).Room(0.2f).And.Noise(0.5f).Band(250, 1100, 3).Rise(0.12f).Drive(2)
    );

    private static readonly Clip[] Jabs =
    [
        new("boxing jab", s => s.Noise(0.12f).Band(700, 1900, 3).Rise(0.03f).Drive(2).And.Triangle(0.1f, 210, 130).Drive(2).Volume(0.6f)),
        new(
            "boxing cross",
            s => s.Noise(0.13f).Band(1700, 600, 3).Rise(0.03f).Drive(2).And.Triangle(0.11f, 170, 100).Drive(2).Volume(0.6f)
        ),
    ];

    private static readonly HitSounds Knockout = new()
    {
        Clash = Materials.Soft.Clash,
        Hit =
        [
            new(
                "boxing knockout",
                s => s.Sine(0.4f, 170, 34).Drive(5).And.Noise(0.07f).Band(1500, 500).And.Metal(0.5f, 1180).At(0.03f).Volume(0.4f)
            ),
        ],
    };

    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [60, 10],
        CooldownSteps = [170, 220],
        ReadyColours = [new(0xff, 0x4a, 0x56), new(0xff, 0xf4, 0xea)],
        RestColour = new(0.3f, 0.3f, 0.62f),
        FiringHints = [new(0, 9), FiringHint.Hit],
    };

    /// <summary>With the other tricks: the punches in turn, the lunge.</summary>
    private static readonly WeaponData OtherNumbers = new()
    {
        RunSteps = [52, 60],
        CooldownSteps = [170],
        ReadyColours = Numbers.ReadyColours,
        RestColour = Numbers.RestColour,
        FiringHints = [new(0, 6), new(0, 9)],
    };

    public override string OtherTrick =>
        Texts.In("both fists strike in turn; wait to lunge instead", "hai nắm đấm đấm liên hồi; chờ thêm để lao tới");

    public override bool IsForTwoDevices => true;

    public override string Trick =>
        Texts.In("you lunge, fists first; wait to send a huge fist", "bạn lao tới đấm; chờ thêm để tung nắm đấm khổng lồ");

    public override string Picture => "boxing-whole";

    public override SceneObject Build()
    {
        var (first, second) = (Glove("Boxing"), Glove("Second glove"));
        first.Add(
            new HeldGloves
            {
                Takes = Limbs.Hands,
                Data = HasOtherTricks ? OtherNumbers : Numbers,
                SecondGripJoint = second.Need<Hinge>(),
            }
        );
        if (HasOtherTricks)
            AddPunches(first, second);
        first.Add(new BoxingDash());
        if (!HasOtherTricks)
            AddBigFist(first);
        first.Add(second);
        return first;
    }

    /// <summary>Fists that strike in turn, like paws.</summary>
    private static void AddPunches(SceneObject first, SceneObject second)
    {
        first.Add(new ClawsFlurry { KeepsAim = true, Sounds = Jabs });
        foreach (var glove in (SceneObject[])[first, second])
        {
            glove.Add(new ClawsPaw { Shoves = false });
            glove.Add(
                new Trail
                {
                    Enabled = false,
                    At = new(-0.4f, 0.4f),
                    Edge = new(0.4f, 0.4f),
                    Life = 0.18f,
                    Colours = new((0, ClawsFlurry.Heat.Fade(0.7f)), (1, ClawsFlurry.Heat.Fade(0))),
                    Order = -1,
                }
            );
        }
    }

    private static void AddBigFist(SceneObject glove)
    {
        var tip = new SceneObject("Tip", at: new(0, 0.5f));
        glove.Add(
            new SingleShot
            {
                MakeShot = BigFist,
                Pool = 2,
                SpawnPoint = tip,
                ShotSpeed = 24,
                Recoil = 10,
                Sound = Swing,
            }
        );
        glove.Add(tip);
    }

    /// <summary>What a glove shoots out.</summary>
    public static SceneObject Fist() =>
        new("Fist", Layer.Weapon0)
        {
            new Body
            {
                Mass = 0.4f,
                Gravity = 0,
                Continuous = true,
            },
            new Circle(0.52f) { At = new(0, 0.1f) },
            new WeaponDamage
            {
                Damage = 0.101f,
                Recovery = 20,
                LimbPush = 6,
                SmallLimbPush = 3,
                HeadPush = 4.5f,
                WeaponPush = 10,
                BurstTemplate = Pow,
                HitSounds = Materials.Soft,
            },
            new MeetsWalls(),
            new BoxingSpring(),
            Look(order: 1),
        };

    private static SceneObject Glove(string name) =>
        new(name, Layer.Weapon0)
        {
            new Body { Mass = 0.06f, Continuous = true },
            new Circle(0.48f) { At = new(0, 0.5f) },
            Wrist.Within(15),
            new WeaponDamage
            {
                Damage = 0.052f,
                Recovery = 8,
                LimbPush = 2,
                SmallLimbPush = 1,
                HeadPush = 1.5f,
                WeaponPush = 4,
                BurstTemplate = Pow,
                HitSounds = Materials.Soft,
            },
            Look(up: 0.4f),
        };

    private static SceneObject Look(int order = 0, float up = 0) =>
        new("Look", at: new(0, up))
        {
            new Sprite("boxing-glove") { Order = order, Tint = Numbers.ReadyColours[0] },
            new SceneObject("Cuff")
            {
                new Sprite("boxing-cuff") { Order = order },
                new TeamTint(),
            },
        };

    private static SceneObject BigFist()
    {
        var end = Shot.Flash("boxing-pow", 0.5f, 1.6f, seconds: 0.3f);
        return new("Big fist", Layer.Weapon0)
        {
            new Body
            {
                Mass = 0.8f,
                Gravity = 0.3f,
                Continuous = true,
            },
            new Circle(0.95f),
            new Sprite("boxing-glove") { Size = new(2.3f, 2.67f), Tint = Numbers.ReadyColours[1] },
            new Trail
            {
                At = new(-0.7f, -0.6f),
                Edge = new(0.7f, -0.6f),
                Life = 0.2f,
                Colours = new((0, Numbers.ReadyColours[1].Fade(0.7f)), (1, Color.Transparent)),
            },
            new WeaponDamage
            {
                Damage = 0.145f,
                LimbPush = 22,
                SmallLimbPush = 11,
                HeadPush = 15,
                WeaponPush = 20,
                BurstTemplate = Pow,
                HitSounds = Knockout,
            },
            new MeetsWalls(),
            new EndsOnHit { EndEffect = end },
            new Lifetime { Steps = 50 },
            end,
        };
    }

    private static SceneObject Pow() => Burst.Build(300, 1.2f, light: "boxing-pow");
}
