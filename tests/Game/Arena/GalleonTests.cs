using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Tests.Game.Fighters;

namespace Brivo.Tests.Game.Arena;

public class GalleonTests
{
    [Theory]
    [InlineData(-10)]
    [InlineData(0)]
    [InlineData(10)]
    public void Breakers_take_whoever_only_stands_there_along_the_deck_and_not_overboard(float x)
    {
        var world = BrivoGame.Create();
        using var visit = world.Enter();
        world.Spawn(Ship.Build(world.Spawn(new SceneObject("breaker"))));
        var body = world.Fighter(new(x, FighterTemplate.HipHeight + 2)).Chest;
        var (left, right) = (x, x);
        for (var time = 0f; time < 25; time += 0.1f)
        {
            world.Play(0.1f);
            (left, right) = (Math.Min(left, body.Position.X), Math.Max(right, body.Position.X));
            Assert.InRange(body.Position.Y, 0, 12);
        }
        Assert.InRange(right - left, 5, 38);
    }
}
