using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A pair of rocket boots: they kick with every stride, and carry their owner feet first into whatever is in the way.</summary>
public sealed class Boots() : Weapon(WeaponKind.Boots, "boots", "ROCKET BOOTS", "GIÀY PHẢN LỰC")
{
    public static readonly Clip Ignite = new(
        "boots ignite",
        s => s.Noise(0.9f).Band(300, 1500, 2).Rise(0.06f).Hold(0.4f).Drive(3).And.Saw(0.7f, 70, 190).Tremble(31).Low(900).Volume(0.6f)
    );

    private static readonly Clip Stomp = new(
        "boots stomp",
        s =>
            s.Sine(0.5f, 150, 30).Drive(5).Room(0.2f).And.Noise(0.3f).Low(2200, 250).Drive(2).Volume(0.8f).And.Metal(0.3f, 260).Volume(0.3f)
    );

    private static readonly HitSounds Kicks = new()
    {
        Clash = Materials.Heavy.Clash,
        Hit =
        [
            new(
                "boots kick",
                s =>
                    s.Sine(0.2f, 210, 48)
                        .Drive(4)
                        .And.Triangle(0.05f, 980, 520)
                        .Drive(2)
                        .Volume(0.8f)
                        .And.Noise(0.07f)
                        .At(0.05f)
                        .Band(2600, 1300)
                        .Drive(2)
                        .Volume(0.6f)
            ),
        ],
    };

    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [200],
        CooldownSteps = [140],
        RestColour = Color.White,
        FiringHints = [new(0, 12)],
    };

    public override bool IsForTwoDevices => true;

    public override string Trick => Texts.In("you shoot off feet first and blow up on landing", "bạn phóng chân tới trước và nổ khi chạm");

    public override SceneObject Build()
    {
        var (first, second) = (Boot("Boots"), Boot("Second boot"));
        first.Add(
            new HeldBoots
            {
                Takes = Limbs.Feet,
                SecondGripJoint = second.Need<Weld>(),
                Sides = [first.Find("Side")!, second.Find("Side")!],
                Data = Numbers,
                Range = 2.6f,
            }
        );
        first.Add(new BootsDash());
        first.Add(second);
        return first;
    }

    /// <summary>What comes out of a sole.</summary>
    public static SceneObject Jet() =>
        new("Jet", at: new(0, 0.4f))
        {
            new Particles("puff")
            {
                Rate = 90,
                Life = (0.12f, 0.3f),
                Speed = (2, 7),
                Size = (0.35f, 0.6f),
                Shrink = 0.2f,
                Colours = Trails.Fire,
                Order = -3,
            },
            new Trail
            {
                Life = 0.25f,
                StartWidth = 0.7f,
                Colours = Trails.Fire,
                Order = -4,
            },
        };

    /// <summary>Goes off where a boot lands.</summary>
    public static SceneObject Landing() => Blast.Build(2.4f, 0.2f, 320, Stomp);

    private static SceneObject Boot(string name) =>
        new(name, Layer.Ability0)
        {
            new Body { Mass = 0.1f, Continuous = true },
            new Box(0.5f, 0.72f) { At = new(0, -0.06f) },
            new Weld(),
            new WeaponDamage
            {
                Damage = 0.14f,
                Recovery = 5,
                LimbPush = 45,
                SmallLimbPush = 20,
                HeadPush = 30,
                WeaponPush = 8,
                HitSounds = Kicks,
                BurstTemplate = static () => Burst.Build(1045, 1.6f),
            },
            new BootSole(),
            new SceneObject("Side")
            {
                new Sprite("boots") { At = new(-0.16f, -0.08f), Angle = 180 },
            },
            new SceneObject("Cuff", at: new(0, -0.52f))
            {
                new Sprite("boots-cuff") { Angle = 180, Order = 1 },
                new TeamTint(),
            },
            new SceneObject("Stride")
            {
                new Trail
                {
                    At = new(0, 0.3f),
                    Life = 0.16f,
                    StartWidth = 0.45f,
                    Colours = Trails.Fading(0.55f),
                    Order = -3,
                },
            },
        };
}
