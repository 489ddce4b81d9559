using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A horseshoe magnet for which everybody is iron. Thrown, it gathers whoever is near; or it carries a ball of force; or it draws somebody in and turns its poles.</summary>
public sealed class Magnet() : Weapon(WeaponKind.Magnet, "magnet", "MAGNET", "NAM CHÂM")
{
    private const float PolesAt = 2.7f;

    public static readonly Clip Throw = new(
        "magnet thrown",
        s => s.Saw(0.6f, 150, 320).Low(1400).Tremble(15, 0.8f).And.Noise(0.4f).Band(500, 1600, 3).Volume(0.6f)
    );

    public static readonly Clip Attach = new(
        "magnet clamps",
        s =>
            s.Metal(0.8f, 380)
                .Drive(2)
                .Room(0.2f)
                .And.Sine(0.3f, 120, 50)
                .Drive(4)
                .And.Saw(1, 85, 95)
                .Low(600)
                .Hold(0.6f)
                .Tremble(9, 0.6f)
                .Volume(0.6f)
    );

    public static readonly Clip BallHum = new(
        "magnet field",
        s => s.Sine(1.5f, 95, 110).Vibrato(7, 1).Drive(4).Hold(1).And.Saw(1.5f, 190, 220).Low(900).Tremble(14, 0.7f).Hold(1).Volume(0.5f)
    );

    public static readonly Clip Attract = new(
        "magnet draws",
        s => s.Saw(0.9f, 330, 75).Low(1500).Tremble(21, 0.7f).Hold(0.5f).And.Noise(0.8f).Band(2600, 500, 3).Rise(0.3f).Volume(0.5f)
    );

    public static readonly Clip Repel = new(
        "magnet turns",
        s =>
            s.Sine(0.4f, 70, 420)
                .Drive(4)
                .And.Metal(0.5f, 520)
                .At(0.16f)
                .Drive(2)
                .And.Noise(0.4f)
                .Band(400, 2600, 2)
                .At(0.16f)
                .Drive(2)
                .Room(0.2f)
    );

    private static readonly HitSounds Clonks = new()
    {
        Clash =
        [
            new(
                "magnet clash",
                s => s.Metal(0.6f, 540).Drive(2).And.Metal(0.4f, 1320).At(0.02f).Volume(0.6f).And.Sine(0.16f, 150, 70).Drive(2)
            ),
        ],
        Hit =
        [
            new("magnet clonk", s => s.Sine(0.24f, 180, 45).Drive(4).And.Metal(0.4f, 480).Volume(0.45f).And.Noise(0.05f).Low(1700)),
            new(
                "magnet thud",
                s =>
                    s.Sine(0.26f, 160, 42)
                        .Drive(4)
                        .And.Metal(0.35f, 410)
                        .Volume(0.45f)
                        .And.Saw(0.34f, 98)
                        .Hold(0.1f)
                        .Low(900)
                        .Tremble(24, 1)
                        .Volume(0.6f)
            ),
        ],
    };

    // By number: the throw, the ball of force, the two poles.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [85, 90, 70],
        CooldownSteps = [220, 230, 190],
        ReadyColours = [new(0xff, 0x4e, 0x44), new(0x4c, 0x9c, 0xff), new(0xb0, 0x66, 0xff)],
        FiringHints = [new(3, 12), new(1, 8), new(2, 8)],
    };

    /// <summary>Bodies and weapons of others, and what lies about.</summary>
    private static int Iron => Layer.Movable0 | Layer.Mask(Layer.Weapon(1), Layer.Weapon(2), Layer.Weapon(3));

    public override string Trick => Texts.In("it pulls enemies in and hurls them away", "hút địch lại rồi hất văng đi");

    public override SceneObject Build()
    {
        var (body, poles) = (new Sprite("magnet-body") { At = new(0, 1.75f) }, new SceneObject("Poles", at: new(0, PolesAt + 1.6f)));
        return new("Magnet", Layer.Weapon0)
        {
            new Body { Mass = 0.15f, Continuous = true },
            new Polygon(new(-0.5f, 0.55f), new(0.5f, 0.55f), new(0.9f, 1.1f), new(0.9f, PolesAt), new(-0.9f, PolesAt), new(-0.9f, 1.1f)),
            Wrist.Within(35),
            body,
            new Sprite("magnet") { At = new(0, 1.2f), Order = 1 },
            new SceneObject("Band", at: new(0, 0.83f))
            {
                new Sprite("magnet-band") { Order = 2 },
                new TeamTint(),
            },
            new Trail
            {
                At = new(0, PolesAt),
                Edge = new(0, 1),
                Life = 0.13f,
                Colours = Trails.Air,
            },
            new WeaponDamage
            {
                Damage = 0.097f,
                Recovery = 8,
                LimbPush = 44,
                SmallLimbPush = 20,
                HeadPush = 28,
                WeaponPush = 6,
                HitSounds = Clonks,
            },
            new HeldWeapon
            {
                Data = Numbers,
                SteeringForce = 650,
                ReadySprite = body,
            },
            new MagnetThrow(),
            new MagnetBall { BallTarget = poles },
            new MagnetPoles(),
            poles,
        };
    }

    /// <summary>The field around the thrown magnet.</summary>
    public static SceneObject ThrownField() => Field(4.6f, -42, 2.5f, new(0xff, 0x7a, 0x5c), at: new(0, PolesAt / 2));

    /// <summary>The ball of force before the magnet, in which others hang.</summary>
    public static SceneObject Ball() => Field(2.9f, -150, 9, new(0x7a, 0xc0, 0xff));

    /// <summary>The field between the poles and whoever is before them.</summary>
    public static SceneObject PoleField() =>
        new("Field", Layer.Ability0, new(0, PolesAt))
        {
            new Polygon(new(-0.9f, -0.6f), new(0.9f, -0.6f), new(2.4f, 7), new(-2.4f, 7)) { IsTrigger = true },
            new AreaEffector
            {
                Angle = 90,
                Own = true,
                ByMass = true,
                Mask = Iron,
            },
            new Sprite("magnet-cone") { At = new(0, 3.2f), Order = -4 },
            Stream("Attract", new(0, 6.5f), -90),
            Stream("Repel", new(0, 0.4f), 90),
        };

    private static SceneObject Field(float radius, float force, float drag, Color colour, Vector2 at = default) =>
        new("Field", Layer.Ability0, at)
        {
            new Circle(radius) { IsTrigger = true },
            new PointEffector
            {
                Force = force,
                Drag = drag,
                ByMass = true,
                Mask = Iron,
            },
            new AreaDamage { Damage = 0.039f, Pause = 18 },
            new Particles("ray")
            {
                Rate = 50,
                Radius = radius,
                Life = (0.25f, 0.45f),
                Speed = (0.5f, 2),
                Orbit = 160,
                Size = (0.25f, 0.5f),
                Aligned = true,
                Tint = colour,
                Order = 3,
            },
            new SceneObject("Ring")
            {
                new Sprite("magnet-ring")
                {
                    Size = new(2 * radius),
                    Tint = colour,
                    Order = -4,
                },
                new MagnetRing(),
            },
        };

    private static SceneObject Stream(string name, Vector2 at, float turn) =>
        new(name, at: at, turn: turn)
        {
            new Particles("ray")
            {
                Rate = 70,
                Radius = 1.2f,
                Spread = 16,
                Life = (0.25f, 0.4f),
                Speed = (12, 18),
                Size = (0.3f, 0.65f),
                Aligned = true,
                Order = 3,
            },
        };
}
