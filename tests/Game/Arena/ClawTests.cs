using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Tests.Game.Fighters;

namespace Brivo.Tests.Game.Arena;

public class ClawTests
{
    private readonly World world = BrivoGame.Create();

    [Fact]
    public void The_claw_lifts_whom_it_finds_and_drops_him_into_the_chute()
    {
        using var visit = world.Enter();
        world.Spawn(Arenas.Find(39)!.Build());
        var health = world.Fighter(new Vector2(-3, FighterTemplate.HipHeight));
        var highest = 0f;
        for (var time = 0f; time < 14 && health.Amount == 1; time += 0.1f)
        {
            world.Play(0.1f);
            highest = Math.Max(highest, health.Chest.Position.Y);
        }
        Assert.InRange(highest, 11, 17);
        Assert.InRange(health.Amount, 0.5f, 0.95f);
        world.Play(3);
        Assert.InRange(health.Chest.Position.X, -20, 14.5f);
        Assert.InRange(health.Chest.Position.Y, 0, 16);
    }

    [Fact]
    public void The_chute_throws_out_at_once_whoever_falls_into_it()
    {
        using var visit = world.Enter();
        world.Spawn(Arenas.Find(39)!.Build());
        var health = world.Fighter(new Vector2(15, 4));
        world.Play(5);
        Assert.Equal(0.8f, health.Amount, 0.001f);
        Assert.InRange(health.Chest.Position.X, -20, 12);
    }

    [Fact]
    public void Whoever_knocks_a_toy_into_the_chute_sets_the_claw_on_his_enemy()
    {
        using var visit = world.Enter();
        var machine = world.Spawn(Arenas.Find(39)!.Build());
        var (claw, toy) = (machine.GetBelow<Claw>()!, machine.GetBelow<Toy>()!.Object);
        var (player, enemy) = (
            world.Fighter(new Vector2(-17, FighterTemplate.HipHeight)),
            world.Fighter(new Vector2(6, FighterTemplate.HipHeight), slot: 1)
        );
        enemy.Immortal = true;
        world.Play(0.1f);
        toy.Position = player.Chest.Position + new Vector2(0, 2);
        world.Play(0.5f);
        toy.Position = new(17, -2);
        world.Play(1);
        Assert.InRange(toy.Position.Y, 0, 14);
        Assert.Equal(TeamColour.Bright[0], claw.Lamp.Tint);
        world.Play(2);
        Assert.Equal(enemy.Chest.Position.X, claw.Object.Position.X, 1f);
    }
}
