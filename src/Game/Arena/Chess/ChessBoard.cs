using Brivo.Fighters;
using Brivo.Sound;

namespace Brivo.Arena;

/// <summary>Eleven squares in a row, and whose move it is.</summary>
public sealed class ChessBoard : Component
{
    private const int Squares = 11;
    private const float Width = 4,
        Every = 3.6f,
        Warning = 1.1f;

    private static readonly Clip Tick = new(
        "chess clock",
        s => s.Triangle(0.06f, 1500, 900).And.Metal(0.5f, 980).Volume(0.6f).And.Metal(0.5f, 980).At(0.16f).Volume(0.6f)
    );

    private ChessPiece? moving;
    private int target;

    public required ChessPiece[] Pieces { get; init; }

    public required SceneObject[] Lights { get; init; }

    public static SceneObject Build()
    {
        SceneObject[] pieces =
        [
            ChessPiece.Rook("chess-rook-white", 0, Place(0)),
            ChessPiece.Knight("chess-knight-white", 3, Place(3)),
            ChessPiece.Knight("chess-knight-black", 7, Place(7)),
            ChessPiece.Rook("chess-rook-black", 10, Place(10)),
        ];
        SceneObject[] lights = [.. Enumerable.Range(0, Squares).Select(square => Light(Place(square)))];
        return new("Board")
        {
            new SceneObject("Squares", Layer.Ground, tag: Tags.Ground)
            {
                new Polygon(new(-22, 0), new(22, 0), new(22, -1.6f), new(19, -3.2f), new(-19, -3.2f), new(-22, -1.6f)),
                new Sprite("chess-board") { At = new(0, -1.6f) },
            },
            lights,
            pieces,
            new ChessBoard { Pieces = [.. pieces.Select(piece => piece.Need<ChessPiece>())], Lights = lights },
        };
    }

    protected override void OnStart() => Repeat(Think, 2, Every);

    private static float Place(int square) => (square - (Squares - 1) / 2f) * Width;

    private static SceneObject Light(float x)
    {
        var light = Threat.Build(new(x, 0), Width, height: 5, marked: false);
        light.Add(new Sprite("chess-light") { At = new(0, 0.9f), Order = FighterTemplate.Behind });
        return light;
    }

    private void Think()
    {
        (ChessPiece Piece, int Square)[] moves =
        [
            .. Pieces.SelectMany(piece =>
                Enumerable.Range(0, Squares).Where(square => IsOpen(piece, square)).Select(square => (piece, square))
            ),
        ];
        if (moves.Length == 0)
            return;
        (moving, target) = OwnRandom.Pick(moves);
        for (var square = 0; square < Squares; square++)
            Lights[square].Active = square == target || !moving.Hops && IsBetween(square, moving.Square, target);
        moving.Nod();
        SoundEffects.Play(Tick, 0.3f);
        Later(Move, Warning);
    }

    /// <summary>It gets there, and nothing else stands there or right beside it, where somebody could be caught between them.</summary>
    private bool IsOpen(ChessPiece piece, int square)
    {
        if (square == piece.Square || Math.Abs(square - piece.Square) > piece.Farthest)
            return false;
        foreach (var other in Pieces)
            if (other != piece && (Math.Abs(other.Square - square) < 2 || !piece.Hops && IsBetween(other.Square, piece.Square, square)))
                return false;
        return true;
    }

    private static bool IsBetween(int square, int one, int other) => square > Math.Min(one, other) && square < Math.Max(one, other);

    private void Move()
    {
        moving!.Go(target, Place(target));
        Later(Darken, moving.Seconds);
    }

    private void Darken()
    {
        foreach (var light in Lights)
            light.Active = false;
    }
}
