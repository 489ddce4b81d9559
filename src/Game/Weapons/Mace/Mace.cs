using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A star of ice on a short handle. Its owner leaps up and smashes it down, and spikes run along the ground from there.</summary>
public sealed class Mace() : Weapon(WeaponKind.Mace, "mace", "ICE MACE", "CHÙY BĂNG")
{
    public static readonly Clip Leap = new(
        "mace leap",
        s => s.Noise(0.45f).Band(400, 2600, 3).Rise(0.2f).And.Metal(0.5f, 2600).Rise(0.1f).Volume(0.3f)
    );

    public static readonly Clip Smash = new(
        "mace smash",
        s =>
            s.Sine(0.5f, 150, 28)
                .Drive(5)
                .Room(0.25f)
                .And.Noise(0.35f)
                .Low(2600, 250)
                .Drive(3)
                .And.Metal(0.9f, 2950)
                .At(0.03f)
                .Volume(0.4f)
                .And.Metal(0.7f, 3900)
                .At(0.07f)
                .Volume(0.3f)
    );

    private static readonly Clip Crack = new(
        "ice spike",
        s => s.Noise(0.09f).Band(3800, 1500, 2).Drive(3).And.Metal(0.3f, 3300).Volume(0.5f).And.Triangle(0.1f, 500, 1300).Volume(0.6f)
    );

    private static readonly HitSounds Blows = new()
    {
        Clash =
        [
            new(
                "mace clash",
                s => s.Metal(0.7f, 1750).Drive(2).And.Noise(0.08f).Band(4200, 1800).Drive(2).And.Sine(0.2f, 150, 60).Drive(3)
            ),
        ],
        Hit =
        [
            new(
                "mace blow",
                s => s.Sine(0.3f, 165, 40).Drive(5).And.Noise(0.16f).Band(3600, 900).Drive(2).And.Metal(0.3f, 2700).Volume(0.3f)
            ),
            new(
                "mace crunch",
                s => s.Sine(0.28f, 145, 38).Drive(5).And.Noise(0.2f).Band(2800, 700).Drive(3).And.Metal(0.3f, 2300).Volume(0.3f)
            ),
        ],
    };

    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [80],
        CooldownSteps = [210],
        ReadyColours = [Color.White],
        RestColour = new(0.2f, 0.2f, 0.2f),
        FiringHints = [new(1, 12)],
    };

    private static readonly Gradient Frost = new(
        (0, new(0xf2, 0xfd, 0xff)),
        (0.5f, new(0x8f, 0xd4, 0xff, 0xc0)),
        (1, new(0x5a, 0xa0, 0xe8, 0))
    );

    public override string Trick => Texts.In("you leap and smash, and spikes run from there", "nhảy lên nện xuống, gai băng chạy ra");

    public override SceneObject Build()
    {
        var flake = new Sprite("mace-flake") { At = new(0, 2.04f), Order = 1 };
        return new("Mace", Layer.Weapon0)
        {
            new Body { Mass = 0.17f, Continuous = true },
            new Circle(0.72f) { At = new(0, 2.04f) },
            new Box(0.24f, 1.3f) { At = new(0, 0.7f) },
            new Hinge(),
            new Sprite("mace") { At = new(0, 1.2f) },
            flake,
            new SceneObject("Band", at: new(0, 1.2f))
            {
                new Sprite("magnet-band") { Order = 1 },
                new TeamTint(),
            },
            new Trail
            {
                At = new(0, 2.7f),
                Edge = new(0, 1.4f),
                Life = 0.15f,
                Colours = Frost,
            },
            new WeaponDamage
            {
                Damage = 0.117f,
                Recovery = 10,
                LimbPush = 45,
                SmallLimbPush = 22,
                HeadPush = 30,
                WeaponPush = 11,
                BurstTemplate = Chips,
                HitSounds = Blows,
            },
            new HeldWeapon
            {
                Data = Numbers,
                SteeringForce = 620,
                ReadySprite = flake,
            },
            new MaceSmash(),
        };
    }

    /// <summary>Where the mace strikes the ground.</summary>
    public static SceneObject Impact() =>
        new("Impact")
        {
            new RenewsParts(),
            new Lifetime { Steps = 40 },
            Blast.Ring(0.4f, 2.6f, seconds: 0.25f),
            new Particles("mace-chip")
            {
                Burst = 24,
                Speed = (6, 17),
                Gravity = 2.5f,
                Size = (0.2f, 0.55f),
                Life = (0.3f, 0.7f),
                SortLayer = 10,
            },
        };

    /// <summary>Runs along the ground and leaves spikes behind.</summary>
    public static SceneObject Path() =>
        new("Ice path")
        {
            new Body { Mass = 0.1f, Gravity = 0 },
            new Particles("mace-chip")
            {
                Rate = 90,
                Speed = (2, 8),
                Gravity = 2,
                Size = (0.2f, 0.5f),
                Life = (0.2f, 0.5f),
                SortLayer = 10,
            },
            new Particles("puff")
            {
                Rate = 60,
                Speed = (0, 2),
                Radius = 0.3f,
                Size = (0.4f, 0.9f),
                Life = (0.2f, 0.5f),
                Colours = Frost,
            },
            new IcePath(),
            new Lifetime { Steps = 36 },
        };

    /// <summary>Shoots up out of the ground, hurts whoever stands there and throws him up.</summary>
    public static SceneObject Spike() =>
        new("Spike")
        {
            new SceneObject("Ice")
            {
                new Sprite("mace-spike") { At = new(0, 0.9f), Order = 3 },
                new IceSpike(),
            },
            new SoundOnShow(Crack, 0.35f),
            new Lifetime { Steps = IceSpike.LifeSteps },
            new RenewsParts(),
            new GoesWithGround(),
            new SceneObject("Point", Layer.Ability0)
            {
                new Box(0.9f, 2.2f) { At = new(0, 1), IsTrigger = true },
                new AreaDamage { Damage = 0.09f, IsHeard = true },
                new IceThrow(),
                new Lifetime { Steps = 8 },
            },
        };

    private static SceneObject Chips() => Burst.Build(700, 0.9f, "mace-chip", "flash");
}
