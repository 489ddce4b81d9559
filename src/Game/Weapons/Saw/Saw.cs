using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A pizza on a stick that never stops turning, and drags along whom it touches. Fired it shows its teeth: where they bite the arena it runs off with its owner.</summary>
public sealed class Saw() : Weapon(WeaponKind.Saw, "pizza-saw", "PIZZA SAW", "CƯA PIZZA")
{
    private const int Teeth = 9;

    private const float PizzaAt = 2.3f,
        TeethAt = 0.86f;

    public static readonly Clip Grow = new(
        "pizza saw grows",
        s => s.Metal(0.5f, 2300).Drive(2).And.Saw(0.9f, 90, 420).Rise(0.05f).Hold(0.4f).Drive(4).Low(2600).Tremble(38, 0.6f)
    );

    public static readonly Clip Bite = new(
        "pizza saw bites",
        s => s.Saw(0.6f, 330, 190).Hold(0.3f).Drive(5).Low(3400).Tremble(52, 0.8f).And.Noise(0.12f).Band(3200, 900).Drive(3)
    );

    private static readonly HitSounds Slices = new()
    {
        Clash = [new("pizza saw rasp", s => s.Noise(0.25f).Band(3600, 5200, 7).Tremble(55, 0.9f).And.Metal(0.5f, 2100).Drive(2))],
        Hit =
        [
            new(
                "pizza saw slice",
                s => s.Noise(0.1f).Band(3400, 900).Drive(2).And.Saw(0.18f, 260, 90).Drive(4).Low(2200).And.Sine(0.16f, 210, 55).Drive(3)
            ),
            new("pizza saw splat", s => s.Noise(0.16f).Low(2400, 500).Drive(3).And.Sine(0.2f, 180, 48).Drive(4)),
        ],
    };

    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [SawBite.MostSteps],
        CooldownSteps = [220],
        FiringHints = [new(1, 12)],
    };

    public override string Trick => Texts.In("it bites the ground and runs off with you", "răng cưa cắn đất rồi kéo bạn chạy");

    public override SceneObject Build()
    {
        var (handle, hub) = (new Body { Mass = 0.12f, Continuous = true }, new Sprite("saw-hub") { Size = new(0.5f), Order = 4 });
        var teeth = Enumerable
            .Range(0, Teeth)
            .Select(static i => i * 360f / Teeth)
            .Select(static turn => new SceneObject("Tooth", at: new Vector2(0, TeethAt).Turned(turn), turn: turn)
            {
                new Sprite("pizza-saw-tooth") { At = new(0, 0.14f) },
            })
            .ToArray();
        var (spin, fangs) = (
            new Hinge
            {
                Other = handle,
                OtherAnchor = new(0, PizzaAt),
                Motor = true,
                MotorTorque = 12,
            },
            new Circle(1.4f) { Enabled = false }
        );
        var disc = new SceneObject("Disc") { new Sprite("pizza-saw-wheel") { Order = 1 } };
        var wheel = new SceneObject("Pizza", Layer.Weapon0, new(0, PizzaAt))
        {
            new Body
            {
                Mass = 0.1f,
                Gravity = 0.5f,
                Continuous = true,
            },
            new Circle(0.95f) { Friction = 1 },
            fangs,
            spin,
            disc,
            new WeaponDamage
            {
                Damage = 0.115f,
                Recovery = 5,
                LimbPush = 26,
                SmallLimbPush = 13,
                HeadPush = 18,
                WeaponPush = 9,
                HitSounds = Slices,
            },
            new SawBite
            {
                Teeth = teeth,
                Disc = disc,
                Fangs = fangs,
            },
        };
        foreach (var tooth in teeth)
            wheel.Add(tooth);
        return new("Pizza saw", Layer.Weapon0)
        {
            handle,
            Wrist.Within(20),
            new Sprite("pizza-saw") { At = new(0, 1), Order = 3 },
            new HeldSaw
            {
                Data = Numbers,
                SteeringForce = 500,
                ReadySprite = hub,
                Axle = spin,
            },
            new SceneObject("Hub", at: new(0, PizzaAt)) { hub },
            wheel,
        };
    }

    /// <summary>What flies where it bites.</summary>
    public static SceneObject Crumbs() =>
        new("Crumbs")
        {
            new Particles("ray")
            {
                Rate = 160,
                Life = (0.15f, 0.4f),
                Speed = (6, 18),
                Radius = 1,
                Size = (0.3f, 0.8f),
                Gravity = 3,
                Aligned = true,
                SortLayer = 10,
                Colours = new((0, Color.White), (0.4f, new(0xff, 0xd9, 0x5e)), (1, new(0xd8, 0x43, 0x3f, 0))),
            },
            new Trail
            {
                Life = 0.25f,
                StartWidth = 2,
                EndWidth = 0.3f,
                Colours = new((0, new(0xff, 0xd9, 0x5e, 0xa0)), (1, new(0xff, 0xd9, 0x5e, 0))),
                Order = -2,
            },
        };
}
