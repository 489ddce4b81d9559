using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Two curved sabers that every firing joins to one with a blade at either end, or parts again. Now and then that sets free a wave from each blade, or a whirl.</summary>
public sealed class Saber() : Weapon(WeaponKind.Saber, "saber", "TWIN SABERS", "SONG KIẾM")
{
    public const float TipAt = 2.7f;

    public static readonly Clip Join = new(
        "sabers join",
        s => s.Metal(0.9f, 1150).Room(0.2f).And.Metal(0.6f, 2300).At(0.04f).And.Noise(0.12f).Band(1800, 5200, 4)
    );

    public static readonly Clip Part = new(
        "sabers part",
        s => s.Noise(0.3f).Band(2200, 7200, 5).Rise(0.15f).And.Metal(0.8f, 2900).At(0.12f).Room(0.2f).Volume(0.7f)
    );

    public static readonly Clip Gather = new(
        "sabers gather",
        s => s.Sine(0.8f, 300, 1500).Rise(0.6f).Vibrato(18, 0.5f).And.Metal(0.8f, 3300).Rise(0.6f).Volume(0.5f)
    );

    public static readonly Clip Wave = new(
        "saber waves",
        s => s.Noise(0.5f).Band(6000, 700, 3).Drive(2).Room(0.25f).And.Sine(0.35f, 900, 120).Drive(2)
    );

    public static readonly Clip Whirl = new(
        "sabers whirl",
        s =>
            s.Noise(1)
                .Band(1200, 2800, 4)
                .Rise(0.05f)
                .Hold(0.6f)
                .Tremble(13, 0.95f)
                .Drive(2)
                .And.Metal(0.9f, 2500)
                .Tremble(13, 0.9f)
                .Volume(0.4f)
    );

    private static readonly HitSounds Cuts = new()
    {
        Clash =
        [
            new(
                "sabers cross",
                s => s.Metal(0.7f, 2050).Room(0.2f).And.Metal(0.5f, 3100).At(0.03f).Volume(0.6f).And.Noise(0.03f).High(3000)
            ),
            new(
                "saber glances",
                s =>
                    s.Metal(0.7f, 940)
                        .Room(0.2f)
                        .Volume(0.7f)
                        .And.Metal(0.6f, 2480)
                        .And.Noise(0.3f)
                        .Band(2000, 5600, 5)
                        .Rise(0.08f)
                        .Volume(0.5f)
            ),
        ],
        Hit =
        [
            new("saber cut", s => s.Noise(0.22f).Band(1300, 5400, 2).Rise(0.03f).And.Sine(0.15f, 230, 65).At(0.04f).Drive(3)),
            Materials.Steel.Hit[0],
        ],
    };

    // The change alone, the waves, the whirl.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [16, 46, 50],
        CooldownSteps = [110],
        ReadyColours = [new(0x96, 0xa6, 0xff), new(0x5f, 0xf2, 0xff), new(0xff, 0xd8, 0x3a)],
        RestColour = Color.White,
        FiringHints = [FiringHint.Hit, new(3, 15), new(0, 9)],
    };

    public override string Trick =>
        Texts.In("two sabers join or part, with waves or a whirl", "hai kiếm nhập hoặc tách, kèm sóng hoặc cú xoay");

    public override SceneObject Build()
    {
        var (first, second) = (Blade("Saber"), Blade("Second saber"));
        var otherEnd = new SceneObject("Other end", Layer.Weapon0, new(0, -0.3f), turn: 180) { Steel(), Look() }.Hidden();
        var side = first.Find("Side")!;
        side.Add(otherEnd);
        first.Add(
            new HeldSabers
            {
                Takes = Limbs.Hands,
                SecondGripJoint = second.Need<Hinge>(),
                Sides = [side, second.Find("Side")!],
                OtherEnd = otherEnd,
                Data = Numbers,
                SteeringForce = 250,
            }
        );
        first.Add(new SaberSwitch());
        first.Add(new SaberWaves());
        first.Add(new SaberWhirl());
        first.Add(second);
        return first;
    }

    /// <summary>What flies off a blade.</summary>
    public static SceneObject Crescent() => Shot.Build("saber-wave", radius: 0.65f, damage: 0.092f, push: 40, life: 45, sounds: Cuts);

    /// <summary>Light that gathers at a tip.</summary>
    public static SceneObject Glow() =>
        new("Glow")
        {
            new Sprite("flash") { Size = new(1.1f), SortLayer = 10 },
            new Particles("ray")
            {
                Rate = 60,
                Life = (0.15f, 0.3f),
                Speed = (-9, -4),
                Radius = 1.5f,
                Size = (0.3f, 0.6f),
                Aligned = true,
                Attached = true,
                SortLayer = 10,
            },
            new TeamTint(),
        };

    /// <summary>The wind of the whirling blades, which hurts more often than they do.</summary>
    public static SceneObject Gale() =>
        new("Gale", Layer.Ability0)
        {
            new Circle(2.9f) { IsTrigger = true },
            new AreaDamage
            {
                Damage = 0.041f,
                Pause = 12,
                IsHeard = true,
            },
        };

    private static SceneObject Blade(string name) =>
        new(name, Layer.Weapon0)
        {
            new Body { Mass = 0.06f, Continuous = true },
            Wrist.Within(20),
            new SceneObject("Side", Layer.Weapon0) { Steel(), Look() },
            new Trail
            {
                At = new(0, TipAt),
                Edge = new(0, 1.2f),
                Life = 0.13f,
                Colours = Trails.Air,
            },
        };

    private static Component[] Steel() =>
        [
            new Polygon(new(-0.14f, 0.3f), new(0.14f, 0.3f), new(0.4f, 1.4f), new(0.2f, 2.2f), new(-0.48f, 2.84f), new(-0.08f, 1.5f)),
            new WeaponDamage
            {
                Damage = 0.034f,
                LimbPush = 8,
                SmallLimbPush = 8,
                HeadPush = 6,
                WeaponPush = 8,
                HitSounds = Cuts,
            },
        ];

    private static SceneObject Look() =>
        new("Look")
        {
            new Sprite("saber") { At = new(0, 1.1f) },
            new SceneObject("Edge")
            {
                new Sprite("saber-edge") { At = new(0, 1.1f), Order = 1 },
            },
            new SceneObject("Sash", at: new(0, -0.5f))
            {
                new Sprite("saber-sash") { At = new(-0.05f, -0.45f), Order = -1 },
                new TeamTint(),
            },
        };
}
