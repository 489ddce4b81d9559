using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A container on a crane. It looks for the lighter end of the deck and is dropped on it: whoever stands on the other end flies.</summary>
public sealed class Cargo : Component
{
    private const float SecondsToFirst = 2.5f,
        SecondsBetween = 6.5f;

    private const float SecondsToGlide = 1.2f,
        SecondsToWarn = 1,
        SecondsOnDeck = 1.1f;

    private const float HangingHeight = 15.5f,
        FarthestDrop = 9;

    private const float FallingAcceleration = 90,
        HalfHeight = 1.4f;

    private static readonly Clip Horn = new(
        "crane horn",
        s =>
            s.Saw(0.34f, 233)
                .Low(1800)
                .And.Saw(0.34f, 277)
                .Low(1800)
                .And.Saw(0.5f, 233)
                .At(0.42f)
                .Low(1800)
                .And.Saw(0.5f, 277)
                .At(0.42f)
                .Low(1800)
                .Volume(0.7f)
    );
    private static readonly Clip Slam = new(
        "cargo slams",
        s => s.Sine(0.5f, 105, 34).Drive(4).And.Metal(0.7f, 170).Drive(2).Volume(0.6f).And.Noise(0.3f).Low(1200, 200).Drive(2)
    );

    private static readonly HitSounds Crunch = new()
    {
        Hit = [new("cargo crunch", s => s.Noise(0.2f).Low(1800, 300).Drive(4).And.Metal(0.3f, 240))],
    };

    private int side = 1;
    private float speed;

    public required Deck Deck { get; init; }

    public required SceneObject Shadow { get; init; }

    /// <summary>Hurts whom it falls on.</summary>
    public required Collider Zone { get; init; }

    public required Particles Dust { get; init; }

    public required Line Chain { get; init; }

    public static SceneObject Build(SceneObject deck)
    {
        var (zone, shadow) = (
            new Box(4.6f, 1) { At = new(0, -HalfHeight), IsTrigger = true },
            Threat.Build(Vector2.Zero, width: 5, height: 6)
        );
        var dust = Threat.Dust();
        var chain = new Line
        {
            Points = { default, default },
            Width = 0.26f,
            Colour = Colours.Hex(0x2a2548),
            Order = 1,
        };
        return new("Cargo's place")
        {
            shadow,
            new SceneObject("Dust", turn: 90) { dust },
            new SceneObject("Cargo", at: new(FarthestDrop, HangingHeight))
            {
                new Sprite("harbour-red") { Order = 3 },
                chain,
                new SceneObject("Zone", Layer.Lava)
                {
                    zone,
                    new KillZone
                    {
                        Harm = 0.15f,
                        Speed = 26,
                        HitSounds = Crunch,
                    },
                },
                new Cargo
                {
                    Deck = deck.Need<Deck>(),
                    Shadow = shadow,
                    Zone = zone,
                    Dust = dust,
                    Chain = chain,
                },
            },
        };
    }

    protected override void OnStart()
    {
        Zone.Enabled = false;
        Repeat(Choose, SecondsToFirst, SecondsBetween);
    }

    protected override void OnStep()
    {
        if (Shadow.Active)
            (Shadow.Position, Shadow.Rotation) = (Deck.Object.ToWorld(new(side * FarthestDrop, Deck.TopHeight)), Deck.Object.Rotation);
        if (Zone.Enabled)
            Fall();
        else if (Deck.Laden != 0)
            Lie();
    }

    protected override void OnFrame() =>
        (Chain.Points[0], Chain.Points[1]) = (Object.ToWorld(new(0, HalfHeight)), new(Object.Position.X, HangingHeight + 30));

    private void Choose()
    {
        var lean = 0f;
        foreach (var guest in Deck.Guests.Here)
            lean += guest.Chest.Position.X;
        side = lean == 0 ? -side : -MathF.Sign(lean);
        Object.TravelXTo(side * FarthestDrop, SecondsToGlide).Ease(Ease.InOutCubic).Then(Warn);
    }

    private void Warn()
    {
        Shadow.Active = true;
        Object.PlaySound(Horn, 0.5f);
        Later(Drop, SecondsToWarn);
    }

    private void Drop() => (Zone.Enabled, speed) = (true, 0);

    private void Fall()
    {
        speed += FallingAcceleration * World.Time.Step;
        Object.Position -= new Vector2(0, speed * World.Time.Step);
        if (Object.Position.Y > Shadow.Position.Y + HalfHeight)
            return;
        (Zone.Enabled, Shadow.Active) = (false, false);
        Dust.Object.Position = Shadow.Position;
        Dust.Emit(30);
        Object.PlaySound(Slam, 0.55f);
        Brawl.Here.Shaken.Tell(0.4f);
        Deck.Tip(side);
        Later(Rise, SecondsOnDeck);
    }

    private void Lie() =>
        (Object.Position, Object.Rotation) = (
            Deck.Object.ToWorld(new(side * FarthestDrop, Deck.TopHeight + HalfHeight)),
            Deck.Object.Rotation
        );

    private void Rise()
    {
        Deck.Laden = 0;
        Object.TurnTo(0, 0.5f);
        Object.TravelLocalYTo(HangingHeight, 2).Ease(Ease.InOutCubic);
    }
}
