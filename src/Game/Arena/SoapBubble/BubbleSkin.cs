namespace Brivo.Arena;

/// <summary>The skin of the bubble: soft ground below, and soft walls all around.</summary>
public sealed class BubbleSkin : Component
{
    private const int Pieces = 36;
    private const float Thickness = 6;

    /// <summary>Up to where feet are thrown up by it, from its middle.</summary>
    private const float Floor = -3;

    private const float SecondsToRest = 0.35f;

    private static readonly Clip Boing = new(
        "bubble bounces",
        s => s.Sine(0.3f, 240, 560).Vibrato(18, 1.4f).And.Sine(0.22f, 480, 1120).Volume(0.35f).And.Noise(0.06f).Low(900).Volume(0.3f)
    );

    private double next;
    private float wobble;

    /// <summary>Its middle, and from there to its sides and its top.</summary>
    public static Vector2 Middle { get; } = new(0, 5);

    public static Vector2 Half { get; } = new(21, 12.2f);

    public required SceneObject Film { get; init; }

    public static SceneObject Build()
    {
        var film = new SceneObject("Film") { new Sprite("soap-bubble") { Order = 40 } };
        return new("Skin", at: Middle)
        {
            new Sprite("soap-inside") { Order = -200 },
            film,
            Enumerable.Range(0, Pieces).Select(i => Piece(i, film)),
        };
    }

    /// <param name="turn">Radians from its right end, counter-clockwise.</param>
    /// <param name="outside">How far beyond the skin.</param>
    public static Vector2 At(float turn, float outside = 0) =>
        new((Half.X + outside) * MathF.Cos(turn), (Half.Y + outside) * MathF.Sin(turn));

    protected override void OnContactBegin(in Contact contact)
    {
        if (World.Time.Now < next)
            return;
        next = World.Time.Now + SecondsToRest;
        wobble = 1;
        Object.PlaySound(Boing, 0.3f);
    }

    protected override void OnFrame()
    {
        if (wobble <= 0)
            return;
        wobble -= World.Time.Delta;
        var swell = 0.012f * Math.Max(0, wobble) * MathF.Sin(wobble * 26);
        Film.LocalScale = new(1 + swell, 1 - swell);
    }

    private static SceneObject Piece(int number, SceneObject film)
    {
        var (from, to) = (number * MathF.Tau / Pieces, (number + 1) * MathF.Tau / Pieces);
        var low = At((from + to) / 2).Y < Floor;
        return new("Piece", Layer.Ground, tag: low ? Tags.SpringGround : Tags.Wall)
        {
            new Polygon(At(from), At(to), At(to, Thickness), At(from, Thickness)) { Bounce = 0.9f, Friction = 0 },
            new BubbleSkin { Film = film },
        };
    }
}
