namespace Brivo.Arena;

/// <summary>The ship. It rolls a little all the time, and much when a breaker runs under it.</summary>
public sealed class Ship : Component
{
    private const float SecondsBetweenBreakers = 11,
        BreakerSpeed = 11;

    /// <summary>So far from the ship a wave turns into a breaker.</summary>
    private const float BreakerDistance = 62;

    private const float BreakerHalfWidth = 13,
        BreakerLift = 2,
        BreakerDegrees = 12;

    /// <summary>How hard a sloping deck pulls at whoever stands on it.</summary>
    private const float Slide = 1200;

    private static readonly Clip Bell = new("ship's bell", s => s.Metal(0.9f, 1180).And.Metal(0.9f, 1180).At(0.22f));
    private static readonly Clip Groan = new(
        "ship groans",
        s => s.Saw(1.3f, 74, 52).Vibrato(7, 1.2f).Low(700).Drive(2).Rise(0.3f).And.Noise(1.4f).Low(600, 200).Rise(0.5f).Volume(0.6f)
    );

    private Guests guests = null!;
    private Vector2 home;
    private float time;
    private bool warned;
    private int side = -1;

    public required SceneObject Breaker { get; init; }

    public static SceneObject Build(SceneObject breaker) =>
        new SceneObject("Ship", Layer.Ground, tag: Tags.Ground)
        {
            new Polygon(
                new(-19.4f, 2.3f),
                new(-13, 2),
                new(-9, 0),
                new(9.4f, 0),
                new(13.4f, 2),
                new(19.6f, 2.6f),
                new(19, 0.6f),
                new(15.5f, -4),
                new(11, -6.4f),
                new(-13, -6.4f),
                new(-17.4f, -4)
            ),
            new Sprite("galleon-hull") { At = new(0.7f, -1.6f) },
            new Sprite("galleon-rigging") { At = new(0, 8.2f), Order = -60 },
            Ground.Board(-0.4f, 9.4f, 11),
            Ground.Board(-0.4f, 15.2f, 4.6f),
            new SceneObject("Flag", at: new(-0.35f, 18.1f))
            {
                new Sprite("galleon-flag") { At = new(-1.5f, -0.5f), Order = -61 },
                new Sway { Degrees = 7, Seconds = 1.3f },
            },
        }.Moved(new Guests(), new Ship { Breaker = breaker });

    protected override void OnStart() => (guests, home) = (Object.Need<Guests>(), Object.Position);

    protected override void OnStep()
    {
        time += World.Time.Step;
        var turn = time % SecondsBetweenBreakers;
        if (turn < World.Time.Step)
            (side, warned) = (-side, false);
        var way = side * (BreakerSpeed * turn - BreakerDistance);
        Breaker.Position = new(way, Breaker.Position.Y);
        if (!warned && MathF.Abs(way) < 2.6f * BreakerHalfWidth)
            Warn();
        var share = way / BreakerHalfWidth;
        var wave = MathF.Exp(-share * share / 2);
        var calm = Math.Min(1, time / 4);
        Object.TravelTo(home + new Vector2(0, BreakerLift * wave + 0.25f * calm * MathF.Sin(time * 1.1f)));
        Object.TravelTurn(1.65f * BreakerDegrees * share * wave + 2.5f * calm * MathF.Sin(time * 0.9f));
        foreach (var guest in guests.Here)
            guest.Chest.Push(new(-Slide * MathF.Sin(MathHelper.ToRadians(Object.Rotation)), 0));
    }

    private void Warn()
    {
        warned = true;
        Object.PlaySound(Bell, 0.6f);
        Object.PlaySound(Groan, 0.35f);
    }
}
