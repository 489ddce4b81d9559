namespace Brivo.Arena;

/// <summary>A grand piano that plays by itself. Each note comes down to its key in time, and a key that is struck throws up who stands on it.</summary>
public sealed class Piano() : ArenaPlan(37, "Grand Piano", "Đại dương cầm")
{
    private const float Score = 7;

    public override IReadOnlyList<Vector2> Starts { get; } = [new(-6.25f, 0), new(6.25f, 0), new(-12, Score), new(12, Score)];

    public override Sky Sky { get; } = new(new(0.235f, 0.118f, 0.196f), new(0.588f, 0.392f, 0.392f));

    public override SceneObject Build() =>
        new(Name)
        {
            Scenery.Wall("piano-hall", foot: -8, height: 24, speed: 0.9f),
            new SceneObject("Lid", at: new(0, 6.2f))
            {
                new Parallax { Speed = 0.12f, ZoomShare = 0 },
                new Sprite("piano-lid") { Order = -300 },
            },
            PianoKeyboard.Build(),
            Loge(-1),
            Loge(1),
            Book(-12),
            Book(12),
            Ground.Board(0, 12.6f, 5.4f, new Sprite("piano-candles") { At = new(0, 0.45f), Order = -20 }),
            Scenery.Drift("piano-spark", size: 0.35f, angle: 80, speed: 1.6f),
        };

    /// <summary>A box beside the stage, for those who leave it in a hurry. Its seats throw them back over the cheek.</summary>
    private static SceneObject Loge(int side)
    {
        var seats = new SceneObject("Seats")
        {
            new Sprite("piano-loge") { At = new(0, 1.29f), FlipX = side < 0 },
        };
        return new("Loge", Layer.Ground, new(side * 24.5f, -1.6f), tag: Tags.Ground)
        {
            new Polygon(new(-3.6f, 0), new(3.6f, 0), new(3.2f, -2), new(1.6f, -3.4f), new(-1.6f, -3.4f), new(-3.2f, -2)),
            new Box(0.9f, 5.4f) { At = new(side * 3.1f, 2.7f) },
            seats,
            new Springy { Cap = seats, Throw = new(11, 16) },
        };
    }

    private static SceneObject Book(float x) => Ground.Board(x, Score, 7.2f, new Sprite("piano-score") { At = new(0, -0.6f), Order = -10 });
}
