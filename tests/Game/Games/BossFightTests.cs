using Brivo.Games;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Tests.Game.Menus;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Games;

public class BossFightTests
{
    [Fact]
    public void Who_only_looks_at_the_series_goes_on_where_he_stood()
    {
        using var visitor = Come();
        visitor.Click("BOSS FIGHT");
        visitor.Click("icon-previous");
        visitor.Press(Key.Escape);
        visitor.Click("BOSS FIGHT");
        visitor.Click("Go");
        Assert.Equal(7, Referee.Instance!.Record.Stage);
    }

    [Fact]
    public void A_lost_fight_begins_the_series_anew_also_by_way_of_the_menu()
    {
        using var visitor = Come();
        visitor.Click("BOSS FIGHT");
        visitor.Click("Go");
        Referee.Instance!.Decide(winner: Bosses.BossSlot);
        visitor.World.Play(2);
        visitor.Click("icon-home");
        visitor.Click("BOSS FIGHT");
        visitor.Click("Go");
        Assert.Equal(5, Referee.Instance!.Record.Stage);
    }

    /// <summary>Two bosses of the second series are beaten.</summary>
    private static MenuUser Come() =>
        new(before: static game =>
        {
            (game.Experience, game.NextBossFight) = (PlayerLevel.StartOf(4), 7);
            World.Current.Saves.Raise(StoreKey.BossProgress, 7);
        });

    [Fact]
    public void All_205_fights_are_whole_and_grow_harder()
    {
        Assert.Equal(205, BossFights.Count);
        var fights = Enumerable.Range(0, BossFights.Count).Select(number => new BossFight(number)).ToArray();

        Assert.All(BossFights.Series, series => Assert.Equal(5, series.Bosses.Length));
        Assert.All(
            BossFights.Series,
            series => Assert.True(series.Bosses[2].Weapons.Length > 1 || series.Bosses[2].Size != Boss.Usual, series.Theme)
        );
        Assert.All(
            fights.Chunk(5),
            series => Assert.Equal(series.Select(fight => fight.Level).Order(), series.Select(fight => fight.Level))
        );
        Assert.Equal((1, 9), (fights[0].Level, fights[^1].Level));
        Assert.Equal(205, fights.Select(fight => fight.Boss.English).Distinct().Count());
    }
}
