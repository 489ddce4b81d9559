using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A motor with a round blade at its end. Revved up it grows, and once it bites the ground it drags its owner along it, up every wall.</summary>
public sealed class CircularSaw() : Weapon(WeaponKind.CircularSaw, "saw", "CIRCULAR SAW", "CƯA ĐĨA")
{
    private const float BladeAt = 2.1f;

    public static readonly Clip Rev = new(
        "saw revs",
        s => s.Saw(1.1f, 70, 260).Rise(0.1f).Hold(0.5f).Drive(4).Low(2400).Tremble(31, 0.5f).And.Metal(0.9f, 3100).Rise(0.3f).Volume(0.25f)
    );

    public static readonly Clip Bite = new(
        "saw rolls off",
        s =>
            s.Saw(0.8f, 210, 150)
                .Hold(0.5f)
                .Drive(5)
                .Low(3200)
                .Tremble(47, 0.8f)
                .And.Noise(0.8f)
                .Band(3600, 2200, 3)
                .Hold(0.5f)
                .Tremble(47, 0.8f)
                .Drive(2)
    );

    private static readonly HitSounds Teeth = new()
    {
        Clash = [new("saw screech", s => s.Noise(0.3f).Band(2600, 4400, 5).Tremble(60, 0.9f).And.Metal(0.6f, 1230).Drive(2))],
        Hit =
        [
            new("saw cut", s => s.Saw(0.2f, 240, 90).Drive(5).Low(2600).Tremble(55, 0.8f).And.Noise(0.1f).Band(3000, 900)),
            new("saw tear", s => s.Saw(0.26f, 190, 70).Drive(5).Low(2200).Tremble(48, 0.8f).And.Noise(0.14f).Band(2400, 700)),
        ],
    };

    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [140],
        CooldownSteps = [260],
        FiringHints = [new(0, 13)],
    };

    private static readonly Gradient Sparks = new((0, Color.White), (0.3f, new(0xff, 0xe2, 0x6a)), (1, new(0xff, 0x6a, 0x1a, 0)));

    public override string Trick => Texts.In("it rolls along ground and walls, with you", "cưa lăn theo đất và tường, kéo bạn theo");

    public override SceneObject Build()
    {
        var (hub, disc) = (new Sprite("saw-hub") { Order = 2 }, new SceneObject("Disc") { new Sprite("saw-disc") { Order = 1 } });
        var blade = new SceneObject("Blade", Layer.Weapon0, new(0, BladeAt))
        {
            new Circle(0.92f) { Friction = 0 },
            new WeaponDamage
            {
                Damage = 0.091f,
                Recovery = 3,
                LimbPush = 14,
                SmallLimbPush = 10,
                HeadPush = 10,
                WeaponPush = 9,
                HitSounds = Teeth,
            },
            disc,
            new SceneObject("Hub") { hub },
        };
        return new("Saw", Layer.Weapon0)
        {
            new Body { Mass = 0.16f, Continuous = true },
            Wrist.Within(20),
            new Sprite("saw") { At = new(0, 0.85f) },
            new HeldCircularSaw
            {
                Sides = [disc],
                Data = Numbers,
                SteeringForce = 500,
                ReadySprite = hub,
            },
            new CircularSawRoll { Blade = blade },
            blade,
        };
    }

    /// <summary>The teeth at full speed, which cut again and again.</summary>
    public static SceneObject Roar() =>
        new("Roar", Layer.Ability0, new(0, BladeAt))
        {
            new Circle(1.35f) { IsTrigger = true },
            new AreaDamage { Damage = 0.045f, Pause = 11 },
            new Trail
            {
                Life = 0.25f,
                StartWidth = 2.2f,
                EndWidth = 0.4f,
                Colours = Trails.Fading(0.5f),
                Order = -2,
            },
            new TeamTint(),
        };

    /// <summary>What flies where the teeth bite the ground.</summary>
    public static SceneObject Spray() =>
        new("Spray", at: new(0, BladeAt + 0.6f))
        {
            new Particles("ray")
            {
                Rate = 220,
                Life = (0.15f, 0.45f),
                Speed = (8, 24),
                Size = (0.35f, 0.9f),
                Gravity = 3,
                Drag = 2,
                Aligned = true,
                SortLayer = 10,
                Colours = Sparks,
            },
        };
}
