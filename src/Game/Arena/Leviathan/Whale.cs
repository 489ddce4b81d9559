using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>The whale. It floats, and every now and then it takes a run-up and leaps.</summary>
public sealed class Whale : Component
{
    private const float SecondsToFloat = 6.5f,
        SecondsToSink = 2.2f,
        SecondsToFly = 1.8f,
        SecondsToSettle = 1.4f;

    private const float Height = 9,
        Depth = 1.2f;

    private const float RaisedHeadDegrees = 13;

    private const int Drops = 60;

    private static readonly Clip Song = new(
        "whale sings",
        s =>
            s.Sine(1.1f, 190, 330)
                .Vibrato(4, 0.6f)
                .Rise(0.3f)
                .Hold(0.4f)
                .Room(0.5f)
                .And.Sine(1.2f, 340, 150)
                .Vibrato(5, 0.7f)
                .At(1)
                .Rise(0.2f)
                .Hold(0.3f)
                .Room(0.5f)
                .And.Triangle(2, 95, 80)
                .Rise(0.5f)
                .Hold(0.6f)
                .Volume(0.5f)
    );
    private static readonly Clip Splash = new(
        "whale leaps",
        s =>
            s.Noise(1.3f)
                .Band(400, 2400)
                .Rise(0.03f)
                .Hold(0.2f)
                .And.Sine(0.7f, 80, 34)
                .Drive(3)
                .And.Noise(1.4f)
                .At(0.25f)
                .High(2600)
                .Volume(0.35f)
    );

    private float time;
    private Vector2 home;

    public required Particles[] Spray { get; init; }

    public static SceneObject Build(float surface)
    {
        Particles[] spray = [Fountain(), Fountain()];
        var whale = new SceneObject("Whale", Layer.Ground, tag: Tags.Ground)
        {
            new Polygon(
                new(-19.6f, -2.4f),
                new(-18, -0.9f),
                new(-14.6f, 0),
                new(13, 0),
                new(17, -1),
                new(20.4f, -2.6f),
                new(14, -5.4f),
                new(-15, -6.4f),
                new(-19, -4.6f)
            )
            {
                Friction = 0.8f,
            },
            new Sprite("whale") { At = new(0.7f, -3.2f) },
            new SceneObject("Tail", at: new(20, -2.6f))
            {
                new Sprite("whale-tail") { At = new(3.6f, 1.6f), Order = -3 },
                new Sway { Degrees = 9, Seconds = 3.4f },
            },
            new SceneObject("Eye", at: new(-15.4f, -2.3f))
            {
                new Sprite("whale-eye") { Order = 1 },
                new Blink(),
            },
            new Sprite("lighthouse") { At = new(0.6f, 6.5f), Order = -40 },
            new SceneObject("Light", at: new(0.6f, 11.3f))
            {
                new Sprite("whale-light") { Order = -41 },
                new Sway { Degrees = 34, Seconds = 7 },
            },
            Ground.Board(0.6f, 8.4f, 7.4f),
        }.Moved(new Whale { Spray = spray });
        return new("Whale's place")
        {
            whale,
            new SceneObject("Bow spray", at: new(-17, surface), turn: 100) { spray[0] },
            new SceneObject("Stern spray", at: new(17, surface), turn: 80) { spray[1] },
        };
    }

    protected override void OnStart() => home = Object.Position;

    protected override void OnStep()
    {
        var before = time;
        time += World.Time.Step;
        if (Passes(before, SecondsToFloat))
            Object.PlaySound(Song, 0.5f);
        if (Passes(before, SecondsToFloat + SecondsToSink) || Passes(before, SecondsToFloat + SecondsToSink + SecondsToFly))
            Break();
        var (height, turn) = Pose(time - SecondsToFloat);
        Object.TravelTo(home + new Vector2(0, height + 0.15f * MathF.Sin(Brawl.Here.Age * 1.2f)));
        Object.TravelTurn(turn);
        if (time > SecondsToFloat + SecondsToSink + SecondsToFly + SecondsToSettle)
            time = 0;
    }

    /// <summary>Its height and lean, from the first note of its song on. Its head is on the left.</summary>
    private static (float Height, float Turn) Pose(float now)
    {
        if (now < 0)
            return (0, 0);
        if (now < SecondsToSink)
        {
            var share = now / SecondsToSink;
            return (-Depth * MathF.Sin(share * MathF.PI / 2), -RaisedHeadDegrees * share * share * share);
        }
        now -= SecondsToSink;
        if (now < SecondsToFly)
        {
            var share = now / SecondsToFly;
            return (4 * Height * share * (1 - share) - Depth, -RaisedHeadDegrees * MathF.Cos(share * MathF.PI));
        }
        var left = Math.Max(0, 1 - (now - SecondsToFly) / SecondsToSettle);
        return (-Depth * left * left, RaisedHeadDegrees * left * left);
    }

    private bool Passes(float before, float moment) => before < moment && time >= moment;

    /// <summary>Through the surface.</summary>
    private void Break()
    {
        Object.PlaySound(Splash, 0.6f);
        Brawl.Here.Shaken.Tell(0.4f);
        foreach (var fountain in Spray)
            fountain.Emit(Drops);
    }

    private static Particles Fountain() =>
        new("whale-drop")
        {
            Spread = 75,
            Speed = (8, 24),
            Gravity = 2,
            Life = (0.7f, 1.5f),
            Size = (0.3f, 1),
            Order = 49,
        };
}
