using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A crooked blade in each hand, thrown one after the other. Now and then lightning leaps between the two, and whoever is in between is roasted.</summary>
public sealed class Blades() : Weapon(WeaponKind.Blades, "blades", "STORM BLADES", "SONG ĐAO SẤM")
{
    /// <summary>The lightning, and the gems that gather it.</summary>
    public static readonly Color Spark = new(0xc4, 0x9a, 0xff);

    public static readonly Clip Throw = new(
        "blades throw",
        s => s.Noise(0.5f).Band(1600, 4200, 4).Rise(0.03f).Tremble(15, 0.9f).And.Metal(0.4f, 2600).Volume(0.35f)
    );

    public static readonly Clip Thunder = new(
        "blades thunder",
        s =>
            s.Noise(0.9f)
                .Band(2500, 5200, 2)
                .Tremble(41, 1)
                .Drive(4)
                .Hold(0.4f)
                .And.Saw(0.9f, 118, 112)
                .Tremble(53, 0.7f)
                .Drive(5)
                .Low(2400)
                .Hold(0.4f)
                .And.Noise(0.06f)
                .High(2000)
    );

    private static readonly Clip Zap = new(
        "blades zap",
        s => s.Saw(0.25f, 900, 140).Tremble(61, 1).Drive(4).And.Noise(0.15f).High(2500).Tremble(47, 1)
    );

    private static readonly HitSounds Cuts = new()
    {
        Clash = Materials.Steel.Clash,
        Hit =
        [
            new(
                "blades cut",
                s =>
                    s.Noise(0.06f)
                        .Band(4200, 1600)
                        .And.Noise(0.08f)
                        .At(0.07f)
                        .Band(3300, 1000)
                        .And.Sine(0.16f, 200, 60)
                        .At(0.05f)
                        .Drive(3)
                        .And.Saw(0.14f, 110)
                        .Tremble(50, 1)
                        .Volume(0.3f)
            ),
        ],
    };

    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [10],
        CooldownSteps = [75],
        FiringHints = [new(3, 14)],
    };

    public override string Trick => Texts.In("they fly out one by one, and come back", "từng lưỡi dao bay ra rồi quay về");

    public override SceneObject Build()
    {
        var (first, second) = (Blade("Blades"), Blade("Second blade"));
        first.Add(
            new HeldBlades
            {
                Takes = Limbs.Hands,
                SecondGripJoint = second.Need<Hinge>(),
                Sides = [first.Find("Side")!, second.Find("Side")!],
                Data = Numbers,
                Range = 3.4f,
            }
        );
        first.Add(new BladesThrow());
        first.Add(second);
        return first;
    }

    /// <summary>The lightning between the blades.</summary>
    public static SceneObject Lightning()
    {
        var flash = Shot.Flash("flash", 0.8f, 2.2f, 0.25f);
        return new("Bolt")
        {
            new BladesLightning { Colour = Spark },
            new Lifetime { Steps = 50 },
            new SceneObject("Shock", Layer.Ability0)
            {
                new Box(1, 0.9f) { IsTrigger = true },
                new ElectricBlade
                {
                    Damage = 0.13f,
                    HitSound = Zap,
                    HitEffect = flash,
                },
                flash,
            },
        };
    }

    private static SceneObject Blade(string name)
    {
        var gem = new SceneObject("Gem", at: new(0, 0.36f))
        {
            new Sprite("blades-gem") { Order = 2, Tint = Spark },
        };
        return new(name, Layer.Weapon0)
        {
            new Body { Mass = 0.07f, Continuous = true },
            Wrist.Within(20),
            new WeaponDamage
            {
                Damage = 0.062f,
                Recovery = 3,
                LimbPush = 10,
                SmallLimbPush = 8,
                HeadPush = 8,
                WeaponPush = 7,
                HitSounds = Cuts,
            },
            new Trail
            {
                At = new(0, 2.1f),
                Edge = new(0, 0.8f),
                Life = 0.14f,
                Colours = Trails.Air.In(Spark),
            },
            new SceneObject("Side", Layer.Weapon0)
            {
                new Polygon(new(-0.05f, 0.5f), new(0.38f, 0.6f), new(0.62f, 1.3f), new(0.2f, 2.2f), new(0.05f, 1.4f)),
                new Sprite("blades") { At = new(0.14f, 0.85f) },
            },
            gem,
            new SceneObject("Tassel")
            {
                new Sprite("blades-tassel") { At = new(0, -0.42f), Order = -1 },
                new TeamTint(),
            },
        };
    }
}
