using Brivo.Games;
using Brivo.Match;
using Brivo.Profile;

namespace Brivo.Tests.Game.Match;

public class MatchGainsTests
{
    [Theory]
    [InlineData(2, new[] { 0, 3, -1, -1 }, 0, 7, 8, 7, 8)]
    [InlineData(2, new[] { 0, 3, -1, -1 }, 1, 1, 1, 1, 1)]
    [InlineData(2, new[] { 0, 1, -1, -1 }, 0, 7, 8, 2, 2)]
    [InlineData(2, new[] { 0, 0, -1, -1 }, 0, 7, 8, 2, 2)]
    [InlineData(4, new[] { 0, 2, 1, 1 }, 0, 10, 10, 4, 5)]
    [InlineData(2, new[] { 3, 1, -1, -1 }, 0, 2, 4, 0, 0)]
    [InlineData(2, new[] { 0, 1, -1, -1 }, -1, 1, 1, 1, 1)]
    public void A_round_pays_by_who_was_beaten(int mode, int[] kinds, int winner, int leastExp, int mostExp, int leastCoins, int mostCoins)
    {
        var random = new Random(3);
        var match = new MatchRecord
        {
            Game = GamePlan.The<Duel>(),
            Mode = mode,
            LineUp = [.. kinds.Select(static (kind, slot) => kind < 0 ? null : new Entrant { Kind = kind, Team = slot })],
        };
        for (var i = 0; i < 50; i++)
        {
            var gains = match.Game.Worth(match, winner, random);
            Assert.InRange(gains.Experience, leastExp, mostExp);
            Assert.InRange(gains.Coins, leastCoins, mostCoins);
        }
    }

    [Fact]
    public void The_bar_is_full_exactly_when_the_level_comes()
    {
        for (var level = 1; level < 200; level++)
        {
            var start = PlayerLevel.StartOf(level);
            Assert.Equal((level - 1, level), (PlayerLevel.Of(start - 1), PlayerLevel.Of(start)));
            Assert.Equal(0, PlayerLevel.Progress(start));
        }
        Assert.Equal([12, 45, 100, 178, 278, 400], Enumerable.Range(1, 6).Select(PlayerLevel.StartOf));
    }

    [Fact]
    public void What_pays_no_experience_uses_up_no_match_that_doubles_it()
    {
        var world = BrivoGame.Create();
        var state = world.Shared<LocalProfile>()!;
        (state.DoubleCoinMatches, state.DoubleExperienceMatches) = (2, 2);

        state.Earn(new(Experience: 0, Coins: 3, true, true));

        Assert.Equal((1, 2), (state.DoubleCoinMatches, state.DoubleExperienceMatches));
    }

    [Fact]
    public void A_bonus_doubles_what_is_paid_until_it_is_used_up()
    {
        var world = BrivoGame.Create();
        var state = world.Shared<LocalProfile>()!;
        state.Double(coinMatches: 2, experienceMatches: 0);
        var gains = new MatchGains(7, 3, true, true);

        var coins = Enumerable.Range(0, 3).Select(_ => state.Earn(gains).Coins).ToArray();

        Assert.Equal([6, 6, 3], coins);
        Assert.Equal((15, 21, 3), (state.Coins, state.Experience, state.MatchesPlayed));
        Assert.Equal(
            (15, 21, -1),
            (world.Saves.Get(StoreKey.Coins, 0), world.Saves.Get(StoreKey.Experience, 0), world.Saves.Get(StoreKey.BonusCoins, 0))
        );
    }
}
