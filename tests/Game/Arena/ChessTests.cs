using Brivo.Arena;

namespace Brivo.Tests.Game.Arena;

public class ChessTests
{
    private readonly World world = BrivoGame.Create();

    [Fact]
    public void Pieces_move_to_free_squares_of_the_board_and_stand_on_them()
    {
        using var visit = world.Enter();
        var pieces = world.Spawn(ChessBoard.Build()).Need<ChessBoard>().Pieces;
        world.Play(0.8f);
        var (moves, before) = (0, Places());
        for (var move = 0; move < 30; move++)
        {
            world.Play(3.6f);
            var now = Places();
            moves += now.SequenceEqual(before) ? 0 : 1;
            before = now;
            Assert.Equal(pieces.Length, now.Distinct().Count());
            Assert.All(pieces, piece => Assert.InRange(piece.Square, 0, 10));
            Assert.All(pieces, piece => Assert.InRange(Vector2.Distance(new((piece.Square - 5) * 4, 0), piece.Object.Position), 0, 0.01f));
        }
        Assert.InRange(moves, 15, 30);

        int[] Places() => [.. pieces.Select(piece => piece.Square)];
    }
}
