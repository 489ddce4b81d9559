using Brivo.Games;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Tests.Game.Menus;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Games;

public class BossFightTests
{
    [Fact]
    public void The_coded_text_has_every_character_in_its_place()
    {
        var boss = BossCode.Read("0123456789a 07 70 10 12 9 h 5 33Old Man Harvest");

        Assert.Equal(("0123456789a", 12, 1.5f, 5, "Old Man Harvest"), (boss.Colours, boss.LookNumber, boss.Size, boss.Level, boss.Name));
        Assert.Equal([7, 70, 10], boss.Weapons.Select(weapon => (int)weapon));
    }

    [Theory]
    [InlineData("")]
    [InlineData("zz")]
    [InlineData("FFFFFFFFFFF xx -0 00 ?? ? ? ? ??")]
    public void Broken_text_still_makes_a_fighter(string text)
    {
        var boss = BossCode.Read(text);

        Assert.Equal([WeaponKind.Random], boss.Weapons);
        Assert.Equal((11, 1f), (boss.Colours.Length, boss.Size));
    }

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
        var codes = Enumerable.Range(0, BossFights.Count).Select(BossFights.Text).ToArray();
        var bosses = codes.Select(BossCode.Read).ToArray();

        Assert.Equal(codes, bosses.Select(boss => boss.ToString()));
        Assert.All(BossFights.Series, series => Assert.Equal(5, series.Bosses.Length));
        Assert.All(
            BossFights.Series,
            series => Assert.True(series.Bosses[2].Weapons.Length > 1 || series.Bosses[2].Size != Boss.Usual, series.Theme)
        );
        Assert.All(bosses.Chunk(5), series => Assert.Equal(series.Select(boss => boss.Level).Order(), series.Select(boss => boss.Level)));
        Assert.Equal((1, 9), (bosses[0].Level, bosses[^1].Level));
        Assert.Equal(205, bosses.Select(boss => boss.Name).Distinct().Count());
    }
}
