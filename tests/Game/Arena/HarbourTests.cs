using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Tests.Game.Fighters;

namespace Brivo.Tests.Game.Arena;

public class HarbourTests
{
    private readonly World world = BrivoGame.Create();

    [Theory]
    [InlineData(6, -10, -4)]
    [InlineData(-6, 4, 10)]
    [InlineData(0, -3, 3)]
    public void The_deck_leans_to_where_somebody_stands(float x, float least, float most)
    {
        using var visit = world.Enter();
        var deck = world.Spawn(Deck.Build(hook: 17)).GetBelow<Deck>()!;
        world.Fighter(new(x, FighterTemplate.HipHeight));
        world.Play(1.6f);
        Assert.InRange(deck.Object.Rotation, least, most);
    }

    [Fact]
    public void What_the_crane_drops_on_one_end_throws_up_who_stands_on_the_other()
    {
        using var visit = world.Enter();
        var crane = world.Spawn(Deck.Build(hook: 17));
        var health = world.Fighter(new(6, FighterTemplate.HipHeight));
        var (highest, lowest) = (0f, 20f);
        for (var time = 0f; time < 8; time += 0.1f)
        {
            world.Play(0.1f);
            highest = Math.Max(highest, health.Chest.Position.Y);
            lowest = Math.Min(lowest, crane.GetBelow<Cargo>()!.Object.Position.Y);
        }
        Assert.InRange(highest, 9, 18);
        Assert.InRange(lowest, -5, 2);
        Assert.Equal(1, health.Amount);
    }
}
