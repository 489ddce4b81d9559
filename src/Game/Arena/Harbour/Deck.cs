namespace Brivo.Arena;

/// <summary>Hangs by two ropes and leans a little to the heavier side. What is dropped on one end throws up whoever stands on the other.</summary>
public sealed class Deck : Component
{
    private const float HalfWidth = 13;

    public const float TopHeight = 0.7f;

    private const float MostDegrees = 9,
        LoadedDegrees = 19;

    /// <summary>How far each fighter off its middle tilts it.</summary>
    private const float DegreesPerUnit = 1.2f;

    private const float Pull = 3.2f,
        Damping = 1.1f;

    private const float TippingSpeed = 75,
        StrongestThrow = 19,
        WeakestThrow = 12;

    private static readonly Clip Creak = new(
        "deck creaks",
        s =>
            s.Saw(0.8f, 70, 118).Thick(0.2f).Band(620, 900, 3).Drive(3).Tremble(17).Rise(0.15f).And.Metal(0.7f, 210).Rise(0.2f).Volume(0.3f)
    );

    private float speed;
    private int side;

    public required Guests Guests { get; init; }

    public required Line[] Ropes { get; init; }

    public required Vector2 Hook { get; init; }

    /// <summary>The end on which something heavy lies: −1 the left one, 1 the right, 0 none.</summary>
    public int Laden { get; set; }

    public static SceneObject Build(float hook)
    {
        var guests = new Guests();
        Line[] ropes = [Rope(), Rope()];
        var deck = new SceneObject("Deck", Layer.Ground, new(0, -0.7f), tag: Tags.Ground)
        {
            new Box(2 * HalfWidth, 1.4f),
            new Sprite("harbour-deck"),
            guests,
            ropes,
            new Deck
            {
                Guests = guests,
                Ropes = ropes,
                Hook = new(0, hook),
            },
        }.Moved();
        deck.Need<Box>().Friction = 0.5f;
        return new("Crane")
        {
            deck,
            Cargo.Build(deck),
            new SceneObject("Hook", at: new(0, hook))
            {
                new Sprite("harbour-hook") { At = new(0, 0.7f), Order = -90 },
                new Sprite("chain")
                {
                    At = new(0, 21.8f),
                    Size = new(0.36f, 40),
                    Tiled = true,
                    Order = -91,
                },
            },
        };
    }

    /// <summary>Something heavy has fallen on one end.</summary>
    public void Tip(int end)
    {
        (Laden, speed) = (end, -end * TippingSpeed);
        foreach (var guest in Guests.Here)
            if (-end * (guest.Chest.Position.X - Object.Position.X) / HalfWidth is var far and > 0)
                guest.Throw(new(3 * end, MathHelper.Lerp(WeakestThrow, StrongestThrow, Math.Min(far, 1))));
    }

    protected override void OnStep()
    {
        var weight = 0f;
        for (var i = 0; i < Guests.Here.Count; i++)
            weight -= DegreesPerUnit * (Guests.Here[i].Chest.Position.X - Object.Position.X);
        var rest = Laden == 0 ? Math.Clamp(weight, -MostDegrees, MostDegrees) : -LoadedDegrees * Laden;
        speed += (Pull * (rest - Object.Rotation) - Damping * speed) * World.Time.Step;
        Object.TravelTurn(Math.Clamp(Object.Rotation + speed * World.Time.Step, -LoadedDegrees, LoadedDegrees));
        var now = MathF.Abs(Object.Rotation) > MostDegrees / 2 ? MathF.Sign(Object.Rotation) : side;
        if (now == side)
            return;
        side = now;
        Object.PlaySound(Creak, 0.4f);
    }

    protected override void OnFrame()
    {
        for (var i = 0; i < Ropes.Length; i++)
            (Ropes[i].Points[0], Ropes[i].Points[1]) = (Hook, Object.ToWorld(new((2 * i - 1) * (HalfWidth - 0.6f), 0.6f)));
    }

    private static Line Rope() =>
        new()
        {
            Points = { default, default },
            Width = 0.16f,
            Colour = Colours.Hex(0x2a2548),
            Order = -92,
        };
}
