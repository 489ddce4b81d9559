using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A hand of cards, sharp at the edges. The one in front flies next, and shows what it does: bursts, binds, or swaps two fighters.</summary>
public sealed class Cards() : Weapon(WeaponKind.Cards, "cards", "CARDS", "BÀI TÂY")
{
    private static readonly Clip Flick = new(
        "card flick",
        s => s.Noise(0.05f).Band(3800, 1900).Drive(2).And.Noise(0.3f).At(0.03f).Band(1700, 3600, 3).Tremble(34, 0.8f).Volume(0.7f)
    );

    public static readonly Clip Bond = new(
        "card bond",
        s => s.String(0.6f, 130).Drive(3).And.String(0.5f, 195).At(0.05f).Drive(2).And.Noise(0.05f).Band(2500, 700)
    );

    public static readonly Clip Swap = new(
        "card swap",
        s =>
            s.Triangle(0.18f, 330, 1320)
                .Ring(1.5f, 0.4f)
                .And.Triangle(0.35f, 1320, 330)
                .At(0.14f)
                .Ring(1.5f, 0.4f)
                .Room(0.3f)
                .And.Noise(0.4f)
                .Band(900, 5200, 3)
                .Volume(0.6f)
    );

    private static readonly HitSounds Edges = new()
    {
        Clash =
        [
            new(
                "cards shuffled",
                s => s.Noise(0.22f).Band(3000, 1500).Tremble(42, 0.95f).Drive(2).And.Triangle(0.06f, 700, 420).Volume(0.5f)
            ),
        ],
        Hit =
        [
            new(
                "paper cut",
                s =>
                    s.Noise(0.16f)
                        .Band(6500, 3000)
                        .Tremble(64, 0.9f)
                        .And.Noise(0.03f)
                        .Band(2500)
                        .Drive(2)
                        .And.Sine(0.1f, 300, 100)
                        .Drive(2)
                        .Volume(0.7f)
            ),
            new(
                "card slap",
                s =>
                    s.Noise(0.03f)
                        .Band(3400, 1900)
                        .Drive(3)
                        .And.Noise(0.03f)
                        .At(0.04f)
                        .Band(2300, 1300)
                        .Drive(2)
                        .Volume(0.7f)
                        .And.Triangle(0.09f, 380, 140)
                        .Drive(2)
                        .Volume(0.7f)
            ),
        ],
    };

    // By number: the burst, the bond, the swap.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [10],
        CooldownSteps = [170],
        ReadyColours = [new(0xff, 0x5a, 0x4a), new(0x4c, 0xe0, 0x7e), new(0xee, 0x62, 0xff)],
        FiringHints = [new(2, 15), new(0, 11), new(3, 15)],
    };

    public override string Trick =>
        Texts.In("the front card flies: it bursts, binds or swaps", "lá trên cùng bay ra: nổ, trói hoặc đổi chỗ");

    public override SceneObject Build()
    {
        var front = new SceneObject("Front", at: new(0, 1.15f)) { new Sprite("card-burst") { Order = 2 } };
        return new("Cards", Layer.Weapon0)
        {
            new Body { Mass = 0.08f, Continuous = true },
            new Polygon(new(0, 0.1f), new(1.3f, 0.65f), new(0.9f, 1.35f), new(0, 1.75f), new(-0.9f, 1.35f), new(-1.3f, 0.65f)),
            Wrist.Within(15),
            new WeaponDamage
            {
                Damage = 0.062f,
                LimbPush = 8,
                SmallLimbPush = 8,
                HeadPush = 6,
                WeaponPush = 7,
                HitSounds = Edges,
            },
            new SceneObject("Backs")
            {
                new Sprite("cards") { At = new(0, 0.6f) },
                new TeamTint(),
            },
            front,
            new Trail
            {
                At = new(0, 1.7f),
                Edge = new(0, 0.5f),
                Life = 0.12f,
                Colours = Trails.Air,
            },
            new HeldThrower
            {
                Data = Numbers,
                SteeringForce = 250,
                Next = front,
                Looks = ["card-burst", "card-bond", "card-swap"],
            },
            new Thrower
            {
                Kinds = 3,
                MakeShots = [Burst, Binding, Exchange],
                SpawnPoint = front,
                Sound = Flick,
            },
        };
    }

    /// <summary>The one that ripens on its way.</summary>
    private static SceneObject Burst() =>
        Card("card-burst", drag: 2.2f, new BurstCard { Explosion = Blast.Build(1, 0.1f, 300) }, new Circle(0.5f));

    /// <summary>The one that ties whom it hits to the spot.</summary>
    private static SceneObject Binding()
    {
        var cord = Cord.Build(0.14f, new(0x8c, 0xff, 0xa8), order: 20);
        var card = Card("card-bond", drag: 0.3f, new BondCard { Bond = cord }, new Circle(0.5f));
        card.Add(cord);
        return card;
    }

    /// <summary>The one that changes places.</summary>
    private static SceneObject Exchange()
    {
        SceneObject[] whirls = [Whirl(), Whirl()];
        var card = Card("card-swap", drag: 0.3f, new SwapCard { Whirls = whirls }, new Circle(0.6f) { IsTrigger = true });
        card.Add(whirls);
        return card;
    }

    private static SceneObject Card(string drawing, float drag, FlyingCard way, Collider shape) =>
        new("Card", Layer.Weapon0)
        {
            new Body
            {
                Mass = 0.1f,
                Gravity = 0,
                Drag = drag,
                Continuous = true,
            },
            shape,
            new SceneObject("Face") { new Sprite(drawing) { Size = new(1.25f, 1.7f) } },
            new Trail
            {
                Life = 0.22f,
                StartWidth = 0.8f,
                Colours = Trails.Fading(0.6f),
                Order = -1,
            },
            new TeamTint(),
            new WeaponDamage
            {
                Damage = 0.085f,
                LimbPush = 8,
                SmallLimbPush = 8,
                HeadPush = 6,
                WeaponPush = 4,
                HitSounds = Edges,
            },
            new MeetsWalls(),
            new Lifetime { Steps = FlyingCard.FlightSteps },
            way,
        };

    /// <summary>Leaves of cards that whirl where a fighter goes or comes.</summary>
    private static SceneObject Whirl() =>
        new SceneObject("Whirl")
        {
            new Particles("card-leaf")
            {
                Burst = 18,
                Radius = 1.4f,
                Life = (0.4f, 0.8f),
                Speed = (2, 7),
                Drag = 2,
                Size = (0.3f, 0.6f),
                Orbit = 300,
                Gravity = -0.6f,
                HidesWhenDone = true,
                SortLayer = 10,
                Colours = new((0, Color.White), (0.7f, Color.White), (1, Color.Transparent)),
            },
            new TeamTint(),
        }.Hidden();
}
