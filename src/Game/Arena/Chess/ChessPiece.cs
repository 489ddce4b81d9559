using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A piece as tall as a fighter. It pushes or crushes who is in its way, and one can stand on it.</summary>
public sealed class ChessPiece : Component
{
    private const float Slide = 0.5f,
        Hop = 1.4f,
        High = 7;

    private static readonly HitSounds Capture = new()
    {
        Hit =
        [
            new("chess capture", s => s.Triangle(0.25f, 210, 60).Drive(5).And.Noise(0.08f).Band(1300).And.Metal(0.3f, 330).Volume(0.5f)),
        ],
    };

    private static readonly Clip Felt = new(
        "chess piece slides",
        s => s.Noise(0.6f).Band(420, 760).Drive(2).Rise(0.08f).And.Triangle(0.1f, 240, 90).At(0.48f).Drive(3)
    );
    private static readonly Clip Neigh = new(
        "chess knight",
        s => s.Saw(0.7f, 900, 420).Vibrato(13, 1.4f).Band(1500, 900, 1.2f).Rise(0.05f)
    );
    private static readonly Clip Clack = new(
        "chess piece lands",
        s => s.Triangle(0.16f, 260, 80).Drive(5).And.Noise(0.05f).Band(1800).And.Sine(0.3f, 90, 38).Drive(3)
    );

    private Vector2 from,
        to;
    private float time;

    public int Square { get; private set; }

    /// <summary>How many squares it goes at most.</summary>
    public required int Farthest { get; init; }

    public required bool Hops { get; init; }

    /// <summary>How long a move takes.</summary>
    public float Seconds => Hops ? Hop : Slide;

    /// <summary>Strikes whom it meets while it moves.</summary>
    public required KillZone Blow { get; init; }

    public static SceneObject Rook(string drawing, int square, float x) =>
        Build(
            drawing,
            square,
            x,
            farthest: 4,
            hops: false,
            new Polygon(
                new(-1.5f, 5),
                new(1.5f, 5),
                new(1.4f, 3.8f),
                new(1, 3.4f),
                new(1.2f, 1),
                new(1.7f, 0.05f),
                new(-1.7f, 0.05f),
                new(-1.2f, 1),
                new(-1, 3.4f),
                new(-1.4f, 3.8f)
            )
        );

    public static SceneObject Knight(string drawing, int square, float x) =>
        Build(
            drawing,
            square,
            x,
            farthest: 3,
            hops: true,
            new Polygon(
                new(-1.1f, 4.4f),
                new(0.9f, 4.4f),
                new(1.5f, 3.2f),
                new(1.1f, 1),
                new(1.7f, 0.05f),
                new(-1.7f, 0.05f),
                new(-1.2f, 1),
                new(-1.5f, 3.2f)
            )
        );

    /// <summary>Shows that it is about to go.</summary>
    public void Nod()
    {
        Object.LocalScale = new(1.06f, 0.94f);
        Object.ScaleTo(1, 0.5f).Ease(Ease.OutBack);
    }

    public void Go(int square, float x)
    {
        (Square, from, to, time) = (square, Object.Position, new(x, 0), 0);
        (Enabled, Blow.IsOff) = (true, false);
        Blow.ThrowDirection = new(-0.03f * MathF.Sign(x), 0.08f);
        Object.PlaySound(Hops ? Neigh : Felt, 0.35f);
    }

    protected override void OnStart() => (Enabled, Blow.IsOff) = (false, true);

    protected override void OnStep()
    {
        time += World.Time.Step / Seconds;
        var share = Math.Min(1, time);
        Object.TravelTo(Hops ? OnHop(share) : Vector2.Lerp(from, to, share));
        if (share < 1)
            return;
        Object.PlaySound(Clack, 0.4f);
        (Enabled, Blow.IsOff) = (false, true);
    }

    /// <summary>It rises and lands gently, and goes aside mostly above: it shoots nobody out of the world who stands on it, beside it or under it.</summary>
    private Vector2 OnHop(float share) =>
        Vector2.SmoothStep(from, to, share) + new Vector2(0, High * (1 - MathF.Cos(MathF.Tau * share)) / 2);

    private static SceneObject Build(string drawing, int square, float x, int farthest, bool hops, Polygon shape)
    {
        var blow = new KillZone { Harm = 0.1f, HitSounds = Capture };
        return new SceneObject("Chess piece", Layer.Ground, new(x, 0), tag: Tags.Ground)
        {
            shape,
            new Sprite(drawing) { At = new(0, 2.5f), FlipX = x > 0 },
            new SceneObject("Blow", Layer.Lava)
            {
                new Box(4, 4) { At = new(0, 2.2f), IsTrigger = true },
                blow,
            },
            new LetsGo(),
            new ChessPiece
            {
                Square = square,
                Farthest = farthest,
                Hops = hops,
                Blow = blow,
            },
        }.Moved();
    }
}
