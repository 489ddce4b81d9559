using Brivo.Arena;
using Brivo.Fighter;
using Brivo.Tests.Game.Fighter;

namespace Brivo.Tests.Game.Arena;

public class ClawTests
{
    private readonly World world = BrivoGame.Create();

    [Fact]
    public void The_claw_lifts_whom_it_finds_and_drops_him_into_the_chute()
    {
        using var visit = world.Enter();
        world.Spawn(Arenas.Find(39)!.Build());
        var health = world.Fighter(new Vector2(-3, Stickman.HipHeight));
        var highest = 0f;
        for (var time = 0f; time < 14 && health.Hp == 1; time += 0.1f)
        {
            world.Play(0.1f);
            highest = Math.Max(highest, health.Chest.Position.Y);
        }
        Assert.InRange(highest, 11, 17);
        Assert.InRange(health.Hp, 0.5f, 0.95f);
        world.Play(3);
        Assert.InRange(health.Chest.Position.X, -20, 14.5f);
        Assert.InRange(health.Chest.Position.Y, 0, 16);
    }
}
