using Brivo.Arena;
using Brivo.Fighter;
using Brivo.Tests.Game.Fighter;

namespace Brivo.Tests.Game.Arena;

public class HarbourTests
{
    private readonly World world = BrivoGame.Create();

    [Theory]
    [InlineData(6, -17, -5)]
    [InlineData(-6, 5, 17)]
    [InlineData(0, -3, 3)]
    public void The_deck_leans_to_where_somebody_stands(float x, float least, float most)
    {
        using var visit = world.Enter();
        var deck = world.Spawn(Deck.Build(hook: 17)).GetBelow<Deck>()!;
        world.Fighter(new(x, Stickman.HipHeight));
        world.Play(1.6f);
        Assert.InRange(deck.Object.Rotation, least, most);
    }
}
