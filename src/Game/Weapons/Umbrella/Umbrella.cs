using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Folded it fences. Its colour tells what comes next: a jet of water, a parasol that whirls like a saw, or a flight under the open canopy.</summary>
public sealed class Umbrella() : Weapon(WeaponKind.Umbrella, "umbrella", "UMBRELLA", "CHIẾC Ô")
{
    private static readonly Vector2 NozzleAt = new(0, 2.85f),
        ParasolAt = new(0, 1.2f);

    public static readonly Clip Gush = new(
        "umbrella jet",
        s =>
            s.Noise(1.4f)
                .Band(700, 2400, 2)
                .Rise(0.15f)
                .Hold(0.7f)
                .Tremble(23, 0.4f)
                .Drive(2)
                .And.Sine(1.2f, 420, 700)
                .Vibrato(19, 4)
                .Volume(0.3f)
    );

    public static readonly Clip Whirl = new(
        "umbrella whirls",
        s =>
            s.Noise(1.3f)
                .Band(400, 1800, 3)
                .Rise(0.1f)
                .Hold(0.6f)
                .Tremble(17, 0.9f)
                .Drive(3)
                .And.Triangle(1, 110, 330)
                .Rise(0.2f)
                .Volume(0.6f)
    );

    public static readonly Clip Open = new(
        "umbrella opens",
        s =>
            s.Sine(0.3f, 210, 60)
                .Drive(3)
                .And.Noise(0.18f)
                .Band(1500, 500)
                .Drive(3)
                .And.Triangle(0.08f, 1500, 900)
                .And.Noise(0.7f)
                .At(0.1f)
                .Band(300, 900, 2)
                .Volume(0.5f)
    );

    private static readonly HitSounds Pokes = new()
    {
        Clash = [new("umbrella clack", s => s.Metal(0.35f, 1750).And.Triangle(0.09f, 560, 380).Drive(2).And.Noise(0.06f).Band(1600))],
        Hit =
        [
            new(
                "umbrella poke",
                s => s.Noise(0.08f).Band(2200, 800).And.Sine(0.16f, 250, 70).Drive(3).And.Noise(0.18f).Band(900, 500).Volume(0.4f)
            ),
            new("umbrella swat", s => s.Noise(0.24f).Band(1100, 500).Tremble(21, 1).Drive(2).And.Sine(0.17f, 210, 60).Drive(3)),
        ],
    };

    // By number: the jet, the whirl, the flight.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [60, 90, 120],
        CooldownSteps = [200, 240, 240],
        ReadyColours = [new(0x4a, 0xb8, 0xff), new(0xff, 0x5c, 0x6e), new(0xff, 0xd2, 0x3a)],
        RestColour = Color.White,
        FiringHints = [new(6, 15), new(0, 3.5f, Aimed: false), new(6, 16)],
    };

    public override string Trick => Texts.In("a jet of water, a whirling parasol, or a flight", "tia nước, ô xoay, hoặc bay dưới ô");

    public override string Picture => "umbrella-whole";

    public override SceneObject Build()
    {
        var (folded, open) = (new Sprite("umbrella-folded") { At = new(0, 1.65f), Order = 1 }, Canopy());
        return new("Umbrella", Layer.Weapon0)
        {
            new Body { Mass = 0.12f, Continuous = true },
            new Box(0.36f, 2.9f) { At = new(0, 1.35f) },
            Wrist.Within(25),
            new Sprite("umbrella") { At = new(0, 1.15f) },
            folded,
            new Trail
            {
                At = new(0, 2.8f),
                Edge = new(0, 1),
                Life = 0.13f,
                Colours = Trails.Air,
            },
            new WeaponDamage
            {
                Damage = 0.1f,
                Recovery = 4,
                LimbPush = 26,
                SmallLimbPush = 12,
                HeadPush = 18,
                WeaponPush = 9,
                HitSounds = Pokes,
            },
            new HeldUmbrella
            {
                Data = Numbers,
                SteeringForce = 460,
                ReadySprite = folded,
            },
            new UmbrellaJet { Nozzle = NozzleAt },
            new UmbrellaWhirl(),
            new UmbrellaFlight { Canopy = open },
            open,
        };
    }

    /// <summary>The parasol from above, all around the umbrella: it saws whom it meets, and nothing gets past it.</summary>
    public static SceneObject Parasol() =>
        new("Parasol", Layer.Weapon0, ParasolAt)
        {
            new Circle(2) { Friction = 0 },
            new WeaponDamage
            {
                Damage = 0.069f,
                Recovery = 8,
                LimbPush = 45,
                SmallLimbPush = 20,
                HeadPush = 30,
                WeaponPush = 22,
                HitSounds = Pokes,
            },
            new SceneObject("Top")
            {
                new Sprite("umbrella-top")
                {
                    Size = new(4.2f),
                    Tint = Numbers.ReadyColours[1],
                    Order = 3,
                },
                new Turning(0),
            },
        };

    /// <summary>Open, from the side.</summary>
    private static SceneObject Canopy() =>
        new SceneObject("Canopy", Layer.Weapon0)
        {
            new Polygon(new(-1.7f, 1.75f), new(1.7f, 1.75f), new(1.2f, 2.45f), new(0, 2.8f), new(-1.2f, 2.45f)),
            new WeaponDamage
            {
                Damage = 0.07f,
                Recovery = 12,
                LimbPush = 60,
                SmallLimbPush = 28,
                HeadPush = 40,
                WeaponPush = 20,
                HitSounds = Pokes,
            },
            new Sprite("umbrella-open")
            {
                At = new(0, 2.2f),
                Tint = Numbers.ReadyColours[2],
                Order = 2,
            },
        }.Hidden();
}
