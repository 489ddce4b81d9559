using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Tests.Game.Fighters;

namespace Brivo.Tests.Game.Arena;

public class MeteorNightTests
{
    private readonly World world = BrivoGame.Create();

    [Fact]
    public void A_meteor_strikes_where_its_mark_lies_throws_embers_that_burst_and_burns_away()
    {
        using var visit = world.Enter();
        Brawl.Here.Rules = new() { FallsOnlyHurt = true };
        world.Spawn(Ground.Block(GroundMaterial.Grass, 0, 0, 80));
        world.Spawn(Meteor.Shower(reach: 0));
        world.Play(2.5f);
        var (mark, stone) = (world.Find("Threat")!, world.Find("Meteor")!);
        Assert.Equal(0, mark.Position.X, 2f);
        var victim = Fighter(0, mark.Position.X);
        var bystander = Fighter(1, mark.Position.X + 6);
        world.Play(1.9f);
        Assert.False(mark.Active);
        Assert.Equal(mark.Position.X, stone.Position.X, 3f);
        Assert.InRange(victim.Amount, 0.3f, 0.85f);
        world.Play(1);
        Assert.InRange(bystander.Amount, 0.6f, 0.95f);
        world.Play(3.2f);
        Assert.InRange(stone.LocalScale.X, 0.1f, 1.5f);
    }

    private Health Fighter(int slot, float x) => world.Fighter(new(x, FighterTemplate.HipHeight), slot);
}
