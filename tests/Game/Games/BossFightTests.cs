using Brivo.Fighters;
using Brivo.Games;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Tests.Game.Fighters;
using Brivo.Tests.Game.Menus;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Games;

public class BossFightTests
{
    /// <summary>The last ones have a scythe and a lance, the third ones are the largest.</summary>
    [Theory, InlineData(2, 4), InlineData(7, 3), InlineData(7, 4), InlineData(19, 2), InlineData(38, 0), InlineData(38, 2)]
    public void Before_a_boss_fight_all_weapons_of_its_series_are_seen_whole(int series, int next)
    {
        using var row = BossRow.Of(series, next);
        row.Input.Screen = new(566, 198);
        row.Play(2);
        var view = row.Stage.Camera!.View;
        var weapons = row.FindAll<Fighter>().SelectMany(static boss => boss.Weapons.Cast<HeldWeapon>());
        Assert.All(
            weapons.SelectMany(static weapon => weapon.Object.GetAllBelow<Collider>()),
            shape =>
            {
                Assert.InRange(shape.Bounds.Low.X, view.Left, view.Right);
                Assert.InRange(shape.Bounds.High.X, view.Left, view.Right);
                Assert.True(shape.Bounds.High.Y < view.Top);
            }
        );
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

    /// <summary>Vietnamese letters have marks over and under them.</summary>
    [Fact]
    public void The_line_over_a_name_of_a_boss_is_clear_of_it()
    {
        using var visitor = Come();
        visitor.Click("BOSS FIGHT");
        visitor.Click("Go");
        visitor.World.Play(0.8f);
        Label[] words = [.. Banners.Instance!.Object.GetAllBelow<Label>()];
        var heights = words.Select(static word => Place.On(word.Object).Centre.Y).ToArray();
        Assert.True(heights[0] - heights[1] > words.Sum(static word => word.Lettering.Size) / 2);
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

    [Fact]
    public void A_series_keeps_its_place_while_another_is_fought()
    {
        using var visitor = Come();
        visitor.Click("BOSS FIGHT");
        visitor.Click("icon-previous");
        visitor.Click("Go");
        Assert.Equal(0, Referee.Instance!.Record.Stage);
        visitor.World.Find<MatchButtons>()!.GoHome();
        visitor.World.Play(2);
        visitor.Click("BOSS FIGHT");
        visitor.Click("icon-next");
        visitor.Click("Go");
        Assert.Equal(7, Referee.Instance!.Record.Stage);
    }

    /// <summary>What a player has stored, the fight that he wins, and where he goes on after the next start.</summary>
    [Theory]
    [InlineData(8, 8, 8, 9)]
    [InlineData(23, 4, 4, 5)]
    [InlineData(999, 999, 0, 1)]
    [InlineData(int.MaxValue, -3, 0, 1)]
    public void The_fight_after_the_one_that_was_won_waits(int beaten, int stored, int next, int after)
    {
        using var world = BrivoGame.Create();
        using var visit = world.Enter();
        world.Saves.Set(StoreKey.BossProgress, beaten);
        world.Saves.Set(StoreKey.BossNext, stored);
        Assert.Equal(next, BossProgress.Next);
        BossProgress.Win(new(next));
        Assert.Equal(after, BossProgress.Next);
    }

    /// <summary>Also by the next fight.</summary>
    [Fact]
    public void Where_all_have_the_same_weapon_so_has_the_boss()
    {
        using var world = BrivoGame.Create();
        using var visit = world.Enter();
        var own = LocalProfile.Instance;
        (own.Choices.Rules, own.Choices.Players[0].Weapon) = (own.Choices.Rules with { SameWeapon = true }, (int)WeaponKind.Harp);
        var bosses = GamePlan.The<Bosses>();
        var match = bosses.Prepare(own.Choices);
        Assert.All([match, bosses.Again(match, own)], one => Assert.Equal((int)WeaponKind.Harp, one.LineUp[Bosses.BossSlot]!.Weapons[0]));
    }

    [Fact]
    public void After_the_last_fight_the_first_waits()
    {
        using var world = BrivoGame.Create();
        using var visit = world.Enter();
        BossProgress.Win(new(BossFights.Count - 1));
        Assert.Equal(0, BossProgress.Next);
    }

    /// <summary>Two bosses of the second series are beaten.</summary>
    private static MenuUser Come() =>
        new(before: static game =>
        {
            game.Experience = PlayerLevel.StartOf(4);
            World.Current.Saves.Raise(StoreKey.BossProgress, 7);
        });

    [Fact]
    public void All_fights_are_whole_and_grow_harder()
    {
        var fights = Enumerable.Range(0, BossFights.Count).Select(number => new BossFight(number)).ToArray();

        Assert.All(BossFights.Series, series => Assert.Equal(5, series.Bosses.Length));
        Assert.All(BossFights.Series, series => Assert.Equal(5, series.Looks.Count(look => look == Look.None || Look.Find(look) != null)));
        Assert.All(
            BossFights.Series,
            series => Assert.True(series.Bosses[2].Weapons.Length > 1 || series.Bosses[2].Size != Boss.Usual, series.Theme)
        );
        Assert.All(
            fights.Chunk(5),
            series => Assert.Equal(series.Select(fight => fight.Level).Order(), series.Select(fight => fight.Level))
        );
        Assert.Equal((1, 9), (fights[0].Level, fights[^1].Level));
        Assert.Equal(fights.Length, fights.Select(fight => fight.Boss.English).Distinct().Count());
    }

    /// <summary>He has a limb for each, and each is in the game: whoever takes one out reads who has fought with it.</summary>
    [Fact]
    public void Each_boss_gets_every_weapon_on_his_list()
    {
        using var fight = new Fight();
        Assert.All(
            BossFights.Series.SelectMany(static series => series.Bosses),
            boss =>
            {
                var fighter = fight.World.Fighter(Vector2.Zero, 0, 0).Fighter;
                for (var limb = 0; limb < boss.Weapons.Length; limb++)
                    Weapon.Find((int)boss.Weapons[limb])?.GiveTo(fighter, limb);
                Assert.True(fighter.Weapons.Count == boss.Weapons.Length, boss.English);
                fighter.Object.Destroy();
            }
        );
    }
}
