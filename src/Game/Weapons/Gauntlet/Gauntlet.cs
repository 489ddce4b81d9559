using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A magician's glove with a trick in each finger. The star in its palm has the colour of the one that comes next.</summary>
public sealed class Gauntlet() : Weapon(WeaponKind.Gauntlet, "gauntlet", "TRICK GLOVE", "GĂNG ẢO THUẬT")
{
    public static readonly Clip Snap = new(
        "glove trick",
        s =>
            s.Noise(0.05f)
                .Band(2400)
                .And.Triangle(0.3f, 700, 1500)
                .At(0.04f)
                .Vibrato(18, 2)
                .Room(0.2f)
                .And.Metal(0.5f, 2600)
                .At(0.05f)
                .Volume(0.4f)
    );

    public static readonly Clip Grow = new(
        "glove grows",
        s => s.Saw(0.5f, 90, 260).Vibrato(11, 2).Low(1500).Drive(2).And.Sine(0.5f, 60, 170).Drive(3)
    );

    private static readonly Clip Buzz = new(
        "glove ray",
        s => s.Saw(0.9f, 420, 380).Vibrato(31, 1).Low(3000).Hold(0.6f).And.Square(0.9f, 840, 790).Hold(0.6f).Volume(0.3f)
    );

    private static readonly Clip Pop = new(
        "glove charge",
        s => s.Sine(0.35f, 260, 45).Drive(4).And.Noise(0.25f).Low(3200, 500).Drive(2).And.Metal(0.4f, 2100).Volume(0.4f)
    );

    private static readonly HitSounds Slaps = new()
    {
        Clash = Materials.Soft.Clash,
        Hit =
        [
            new(
                "glove slap",
                s =>
                    s.Noise(0.12f)
                        .Band(1500, 600)
                        .Rise(0.006f)
                        .Drive(2)
                        .And.Sine(0.14f, 240, 70)
                        .Drive(2)
                        .And.Sine(0.22f, 880, 1320)
                        .At(0.03f)
                        .Volume(0.3f)
            ),
            new(
                "glove smack",
                s =>
                    s.Noise(0.14f)
                        .Band(1200, 500)
                        .Rise(0.006f)
                        .Drive(2)
                        .And.Sine(0.17f, 200, 60)
                        .Drive(3)
                        .And.Sine(0.22f, 1175, 784)
                        .At(0.03f)
                        .Volume(0.3f)
            ),
        ],
    };

    // By finger: it grows, a charge that sticks, a hand that takes its owner along, a ray, a mine.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [90, 10, 20, GauntletAbilities.ShineSteps, 10],
        CooldownSteps = [220, 170, 150, 210, 190],
        ReadyColours = [new(0xff, 0x4a, 0x56), new(0x35, 0xd8, 0xf2), new(0xff, 0x5f, 0xd2), new(0xff, 0x9a, 0x2e), new(0x54, 0xe0, 0x70)],
        RestColour = Color.White,
        FiringHints = [new(0, 6), new(2, 13), new(4, 12), new(1, 11), FiringHint.Trap],
    };

    public override string Trick => Texts.In("each finger has a trick; the star shows which", "mỗi ngón một phép, ngôi sao báo phép nào");

    public override SceneObject Build()
    {
        var (lamp, tip) = (new Sprite("gauntlet-lamp") { At = new(0, 0.84f), Order = 1 }, new SceneObject("Palm", at: new(0, 1.9f)));
        var look = new SceneObject("Look") { new Sprite("gauntlet") { At = new(0, 1.05f) } };
        var clap = KnocksBack.Clap(1.6f);
        return new("Gauntlet", Layer.Weapon0)
        {
            new Body { Mass = 0.13f, Continuous = true },
            new Box(1.3f, 1.5f) { At = new(0, 1.55f) },
            new Box(0.9f, 1) { At = new(0, 0.4f) },
            Wrist.Within(15),
            new WeaponDamage
            {
                Damage = 0.092f,
                Recovery = 8,
                LimbPush = 50,
                SmallLimbPush = 24,
                HeadPush = 34,
                WeaponPush = 10,
                HitSounds = Slaps,
            },
            new HeldWeapon
            {
                Data = Numbers,
                SteeringForce = 620,
                ReadySprite = lamp,
                Sides = [look],
            },
            new GauntletAbilities { Kinds = 5, SpawnPoint = tip },
            new KnocksBack
            {
                Explosion = clap,
                KnockForce = 260,
                Enabled = false,
            },
            clap,
            look,
            lamp,
            new Trail
            {
                At = new(0, 2.3f),
                Edge = new(0, 1),
                Life = 0.14f,
                Colours = Trails.Air,
            },
            tip,
        };
    }

    /// <summary>Sticks to whom it hits and goes off a moment later.</summary>
    public static SceneObject Charge()
    {
        var (fuse, blast) = (new Lifetime { Steps = 38 }, Blast.Build(1.8f, 0.115f, 190, Pop).Hidden());
        return new("Charge", Layer.Weapon0)
        {
            new Body
            {
                Mass = 0.1f,
                Gravity = 0.3f,
                AngularDrag = 0,
                Continuous = true,
            },
            new Circle(0.3f),
            new Sprite("gauntlet-charge"),
            new Trail
            {
                Life = 0.2f,
                StartWidth = 0.45f,
                Colours = Trails.Fading(0.7f),
                Order = -1,
            },
            new TeamTint(),
            new WeaponDamage
            {
                Damage = 0.018f,
                LimbPush = 4,
                SmallLimbPush = 4,
                HeadPush = 4,
                HitSounds = Slaps,
            },
            new MeetsWalls(),
            new StickyShot { Fuse = fuse, EndEffect = blast },
            fuse,
            new Lifetime { Steps = 90 },
            blast,
        };
    }

    /// <summary>Flies through whoever is in the way, and takes its owner along.</summary>
    public static SceneObject Hand() =>
        new("Hand", Layer.Ability0)
        {
            new Body
            {
                Mass = 0.2f,
                Gravity = 0,
                Continuous = true,
            },
            new Circle(0.45f),
            new Sprite("gauntlet-hand"),
            new Trail
            {
                Life = 0.25f,
                StartWidth = 0.8f,
                Colours = Trails.Fading(0.7f),
                Order = -1,
            },
            new TeamTint(),
            new WeaponDamage
            {
                Damage = 0.071f,
                LimbPush = 50,
                SmallLimbPush = 30,
                HeadPush = 40,
                WeaponPush = 10,
                HitSounds = Slaps,
            },
            new PullsOwner(),
        };

    public static SceneObject Ray()
    {
        var ray = Beam.Build(
            new Beam
            {
                Reach = 11,
                Width = 0.45f,
                Damage = 0.027f,
                Pace = 9,
                Shove = 2.5f,
            }
        );
        ray.Add(new SoundOnShow(Buzz));
        return ray;
    }
}
