using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Kit;
using Brivo.Match;
using Brivo.Menus;
using Brivo.Profile;
using Brivo.Sound;

namespace Brivo.Tests.Game.Menus;

public class RulesTests
{
    private static readonly FightRules Unusual = new()
    {
        BlowsHurt = false,
        ShowsHealth = false,
        FallsOnlyHurt = true,
        HasGravity = false,
        HasEnergyShield = false,
        ShotsMeetWalls = true,
        SameWeapon = true,
        DamageFactor = 1.1f,
    };

    [Fact]
    public void What_is_set_holds_in_the_match_and_after_a_restart_until_it_is_set_back()
    {
        var folder = Directory.CreateTempSubdirectory("brivo").FullName;
        using (var visitor = new MenuUser(folder, static game => (game.Choices.Players[0].Weapon, game.Choices.Players[1].Weapon) = (5, 7)))
        {
            visitor.Click("2 PLAYERS");
            visitor.Click("icon-rules");
            for (var rule = 0; rule < 6; rule++)
                visitor.Click("Switch", rule);
            visitor.Reachable.OfType<Slider>().First().Value++;
            visitor.World.Play(0.02f);
            Assert.Same(CommonSounds.Beep, visitor.World.Sounds.Record[^1].Clip);
            visitor.Press(Key.Escape);
            visitor.Click("Go");
            // Nobody falls without gravity, so blows decide after all.
            Assert.Equal(Unusual with { BlowsHurt = true, ShowsHealth = true }, Brawl.Here.Rules);
            Assert.All(Referee.Instance!.Record.LineUp.Take(2), static one => Assert.Equal([5], one!.Weapons));
        }
        using (var visitor = new MenuUser(folder))
        {
            // Health bars are back at each visit.
            Assert.Equal(Unusual with { BlowsHurt = true, ShowsHealth = true }, visitor.Game.Choices.Rules);
            visitor.Click("2 PLAYERS");
            visitor.Click("icon-rules");
            visitor.Click(RuleTexts.AsUsual);
            Assert.Equal(new(), visitor.Game.Choices.Rules);
        }
        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [InlineData("SURVIVAL", 0, "INSTANT KNOCK-OUT")]
    [InlineData("BATTLE MODES", 7, "GRAVITY")]
    [InlineData("BATTLE MODES", 0, "SAME WEAPON FOR ALL")]
    public void A_rule_that_does_nothing_in_a_game_is_not_offered_there_nor_left_over_from_another(string door, int game, string rule)
    {
        using var visitor = new MenuUser(before: static own => (own.Choices.Rules, own.Experience) = (Unusual, 100_000));
        visitor.Click(door);
        visitor.Game.Choices.GameNumber = game;
        visitor.Click("icon-rules");
        Assert.Contains("ENERGY SHIELD", visitor.Words);
        Assert.DoesNotContain(rule, visitor.Words);
        var match = GamePlan.Of(visitor.Game.Choices).Prepare(visitor.Game.Choices);
        Assert.Equal((rule == "GRAVITY", rule == "GRAVITY"), (match.Rules.HasGravity, match.SameWeapon));
    }

    [Fact]
    public void Where_all_have_the_same_weapon_any_player_chooses_it()
    {
        using var visitor = new MenuUser(before: static own => own.Choices.Rules = new() { SameWeapon = true });
        visitor.Click("1 PLAYER");
        visitor.Click("Weapon", which: 1);
        visitor.Click("HAMMER");
        var match = visitor.Menu.SetUp.Game.Prepare(visitor.Game.Choices);
        Assert.Equal([2, 2], match.LineUp.OfType<Entrant>().Select(static one => one.Weapons[0]));
    }

    [Theory]
    [InlineData(true, true, true)]
    [InlineData(false, false, true)]
    [InlineData(false, true, false)]
    public void Where_nobody_can_fall_blows_always_decide(bool closed, bool gravity, bool decide)
    {
        using var visitor = new MenuUser();
        visitor.Game.Choices.Rules = new()
        {
            BlowsHurt = false,
            ShowsHealth = false,
            HasGravity = gravity,
        };
        visitor.Game.Choices.ArenaNumber = Arenas.All.First(arena => arena.Closed == closed).Number;
        visitor.Click("2 PLAYERS");
        visitor.Click("Go");
        Assert.Equal((decide, decide), (Brawl.Here.Rules.BlowsHurt, Brawl.Here.Rules.ShowsHealth));
    }

    [Fact]
    public void What_is_changed_is_marked_until_the_panel_opens_again()
    {
        using var visitor = new MenuUser();
        visitor.Click("2 PLAYERS");
        visitor.Click("icon-rules");
        Assert.Equal(0, Marks());
        visitor.Click("Switch");
        Assert.Equal(1, Marks());
        visitor.Press(Key.Escape);
        visitor.Click("icon-rules");
        Assert.Equal(0, Marks());

        int Marks() => visitor.World.FindAll<Plate>().Count(static plate => plate.Object.Name == "Changed" && plate.Enabled);
    }
}
