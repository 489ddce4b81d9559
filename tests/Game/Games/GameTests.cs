using Brivo.Games;
using Brivo.Match;
using Brivo.Profile;

namespace Brivo.Tests.Game.Games;

public class GameTests
{
    public static TheoryData<string> Names => [.. GamePlan.All.Where(static game => game is MiniGame or BattleMode).Select(static game => game.Name)];

    [Theory]
    [MemberData(nameof(Names))]
    public void Bots_play_it_to_its_end(string name) => Parallel.For(1, 4, seed =>
    {
        using var world = Begin(GamePlan.All.Single(game => game.Name == name), (ulong)seed);
        using var visit = world.Enter();
        for (var second = 0; second < 240 && StickmanManag.Instance!.Result == null; second++)
            world.Play(1);
        Assert.NotNull(StickmanManag.Instance!.Result);
    });

    [Theory]
    [InlineData(1, 0)]
    [InlineData(-1, 1)]
    public void A_goal_counts_once_costs_its_keeper_and_sends_all_back(int side, int scorer)
    {
        using var world = Begin(GamePlan.All.First(static game => game is Football), 1, bots: false);
        using var visit = world.Enter();
        world.Play(1.5f);
        var referee = (footballManager)StickmanManag.Instance!;
        var places = referee.targets.Select(static fighter => fighter.Chest.Position).ToArray();
        for (var goal = 1; goal <= 3; goal++)
        {
            Assert.Null(referee.Result);
            referee.Ball.Object.Need<Body>().Position = new(side * (Pitch.Line + 2), 3);
            world.Play(1.6f);
            if (goal < 3)
                Assert.All(referee.targets.Zip(places), static pair => Assert.InRange((pair.First.Chest.Position - pair.Second).Length(), 0, 0.5f));
            Assert.Equal(goal, referee.Figures.ElementAt(scorer).Value);
            world.Play(1.5f);
        }
        Assert.Equal(scorer, referee.Result!.Winner);
    }

    private static World Begin(GamePlan game, ulong seed, bool bots = true)
    {
        var world = BrivoGame.Create(seed);
        using var visit = world.Enter();
        var own = GameManager.instance;
        if (game.Doors is [var door, ..])
            door.LineUp(own);
        if (bots)
            own.TypePl = [3, 3, -1, -1];
        MatchScene.Open(game.Prepare(own) with { Seed = seed });
        world.Frame(0.02f);
        return world;
    }
}
