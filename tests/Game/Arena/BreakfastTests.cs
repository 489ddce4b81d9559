using Brivo.Arena;
using Brivo.Rehearse;

namespace Brivo.Tests.Game.Arena;

public class BreakfastTests
{
    [Fact]
    public void The_toaster_throws_whoever_stands_on_it_but_not_out_of_the_world()
    {
        using var play = new Rehearsal(
            new Script
            {
                Players = [0, 0, -1, -1],
                Weapons = [-1, -1, -1, -1],
                Arena = new Breakfast().Number,
            }
        );
        play.Play(3);
        var fighter = play.Fighter(0)!;
        var toast = play.World.Find<Toaster>()!.Toast;
        fighter.Object.Carry(toast.Position + new Vector2(0, 3.5f) - fighter.Chest.Position);
        var highest = 0f;
        play.Play(8, () => highest = Math.Max(highest, fighter.Chest.Position.Y));
        Assert.InRange(highest, 12, 35);
    }
}
