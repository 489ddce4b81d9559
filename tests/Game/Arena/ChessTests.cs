using Brivo.Arena;
using Brivo.Rehearse;

namespace Brivo.Tests.Game.Arena;

public class ChessTests
{
    private readonly World world = BrivoGame.Create();

    [Fact]
    public void Pieces_move_to_free_squares_of_the_board_and_stand_on_them()
    {
        using var visit = world.Enter();
        var pieces = world.Spawn(ChessBoard.Build()).Need<ChessBoard>().Pieces;
        world.Play(1.2f);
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

    [Fact]
    public void A_knight_throws_up_whoever_stands_on_it_but_not_out_of_the_world()
    {
        using var play = new Rehearsal(
            new Script
            {
                Players = [0, 0, -1, -1],
                Weapons = [-1, -1, -1, -1],
                Arena = new Chess().Number,
            }
        );
        play.Play(1);
        var fighter = play.Fighter(0)!;
        var knight = play.World.Find<ChessBoard>()!.Pieces[1];
        fighter.Object.Carry(knight.Object.Position + new Vector2(0, 7.7f) - fighter.Chest.Position);
        play.Play(0.5f);
        using (play.World.Enter())
            knight.Go(4, -4);
        var highest = 0f;
        play.Play(3, () => highest = Math.Max(highest, fighter.Chest.Position.Y));
        Assert.InRange(highest, 12, 35);
    }
}
