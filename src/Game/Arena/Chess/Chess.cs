namespace Brivo.Arena;

/// <summary>Small on a large chess board. Its pieces make their moves, and the squares over which one goes light up before.</summary>
public sealed class Chess() : ArenaPlan(27, "Checkmate", "Chiếu tướng")
{
    public override IReadOnlyList<Vector2> Starts { get; } = [new(-4, 0), new(4, 0), new(-12, 0), new(12, 0)];

    public override Sky Sky { get; } = new(new(0, 0.4f, 0), new(0.8f, 0.8f, 0.8f));

    public override SceneObject Build() =>
        new(Name)
        {
            Scenery.Wall("chess-hall", foot: -6, height: 20, speed: 0.93f),
            Player("chess-fox", -13.5f, eyes: 1.5f),
            Player("chess-owl", 13.5f, eyes: 1.9f),
            Scenery.Under(new(122, 92, 98), top: -1.6f, speed: 0.69f),
            ChessBoard.Build(),
            Ground.Board(0, 9, 7.6f, new Sprite("chess-clock") { At = new(0, -1.55f), Order = -20 }),
            Scenery.Mist(new(168, 190, 186), -8),
        };

    /// <summary>Somebody large who thinks about the next move.</summary>
    private static SceneObject Player(string drawing, float x, float eyes) =>
        new(drawing, at: new(x, 5.4f))
        {
            new Parallax { Speed = 0.7f },
            new Sprite(drawing) { SortLayer = -10, Order = -700 },
            new SceneObject("Eyes", at: new(0, eyes))
            {
                new Sprite("chess-eyes") { SortLayer = -10, Order = -699 },
                new Blink(),
            },
        };
}
