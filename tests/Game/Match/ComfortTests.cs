using Brivo.Arena;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Tests.Game.Menus;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Match;

/// <summary>Whoever goes on losing is offered a weapon.</summary>
public sealed class ComfortTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("brivo").FullName;

    [Theory]
    [InlineData(1, "lose lose", true)]
    [InlineData(1, "lose win lose", false)]
    [InlineData(1, "lose lose icon-close lose", false)]
    [InlineData(1, "lose lose icon-close lose lose", true)]
    [InlineData(1, "lose lose WATCH lose lose", false)]
    [InlineData(Modes.Battle, "lose lose", false)]
    [InlineData(Modes.MiniGame, "lose lose", false)]
    public void It_comes_after_every_second_lost_round_until_one_is_taken(int mode, string rounds, bool offered)
    {
        using var player = new MenuUser(
            folder,
            own =>
                (own.Choices.Mode, own.Experience, own.Choices.SlotKinds, own.Choices.ArenaNumber) = (
                    mode,
                    5000,
                    [0, 1, -1, -1],
                    Arenas.Safe
                ),
            MatchScene.Number
        );
        foreach (var round in rounds.Split(' '))
            if (round is "lose" or "win")
            {
                Fight(player, loser: round == "lose" ? 0 : 1);
                // It waits until he has seen how it ended, and wants to go on.
                Assert.DoesNotContain(Texts.Watch, player.Buttons);
                player.Click(Texts.Again);
            }
            else
                Answer(player, round);
        Assert.Equal(offered, player.Buttons.Contains(Texts.Watch));
        Assert.Equal(offered, Referee.Instance!.Result != null);
    }

    [Theory]
    [InlineData("WATCH")]
    [InlineData("Price")]
    [InlineData("Left")]
    public void Only_the_offered_weapon_is_his_and_only_once_it_is_paid(string way)
    {
        using var player = new MenuUser(
            folder,
            own =>
            {
                (own.Choices.Mode, own.Experience, own.Choices.SlotKinds, own.Choices.ArenaNumber) = (1, 5000, [0, 1, -1, -1], Arenas.Safe);
                own.Gain(1000);
            },
            MatchScene.Number
        );
        var before = Owned(player);
        Fight(player, 0);
        player.Click(Texts.Again);
        Fight(player, 0);
        player.Click(Texts.Again);
        var coins = player.Game.Coins;

        if (way == "Left")
        {
            player.Click(Texts.Watch);
            Answer(player, "icon-close");
        }
        else
            Answer(player, way);

        var won = Owned(player).Except(before).ToArray();
        Assert.Equal(way == "Left" ? 0 : 1, won.Length);
        Assert.Equal(way == "Price" ? coins - Price.OfWeapon(won[0]).Coins : coins, player.Game.Coins);
        Assert.Equal(won.FirstOrDefault(), Referee.Instance!.Record.LineUp[0]!.Weapons[0]);
        using var stored = new World(folder: folder);
        Assert.Equal(Owned(player), Owned(new Unlockables(stored.Saves)));
    }

    [Fact]
    public void Where_all_have_the_same_weapon_what_player_2_is_given_stays_for_all()
    {
        using var player = new MenuUser(
            folder,
            static own =>
                (own.Experience, own.Choices.SlotKinds, own.Choices.Rules, own.Choices.ArenaNumber) = (
                    5000,
                    [1, 0, -1, -1],
                    new() { SameWeapon = true },
                    Arenas.Safe
                ),
            MatchScene.Number
        );
        var before = Owned(player);
        for (var round = 0; round < 2; round++)
        {
            Fight(player, loser: 1);
            player.Click(Texts.Again);
        }
        Answer(player, Texts.Watch);
        var given = Owned(player).Except(before).Single();
        var next = GamePlan.Of(player.Game.Choices).Prepare(player.Game.Choices);
        foreach (var match in (MatchRecord[])[Referee.Instance!.Record, next])
            Assert.Equal([given, given], match.LineUp.OfType<Entrant>().Select(static one => one.Weapons[0]));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Whoever_presses_on_and_on_fights_on_with_what_he_has(bool byKey)
    {
        using var player = new MenuUser(
            folder,
            static own =>
                (own.Choices.Mode, own.Experience, own.Choices.SlotKinds, own.Choices.ArenaNumber) = (1, 5000, [0, 1, -1, -1], Arenas.Safe),
            MatchScene.Number
        );
        var before = Owned(player);
        Fight(player, 0);
        player.Click(Texts.Again);
        Fight(player, 0);
        var again = player.Find(Texts.Again);
        for (var press = 0; press < 6 && Referee.Instance!.Result != null; press++)
        {
            if (byKey)
                player.Press(Key.Enter);
            else
                player.World.Input.PutDown(1, again);
            player.World.Play(0.1f);
            player.World.Input.Lift(1);
            player.World.Play(0.5f);
        }
        player.World.Play(0.5f);
        Assert.Null(Referee.Instance!.Result);
        Assert.Equal(before, Owned(player));
    }

    /// <summary>Ways on may cost something.</summary>
    [Fact]
    public void While_he_reads_what_he_has_got_no_way_on_can_be_chosen_again()
    {
        using var player = new MenuUser(
            folder,
            static own =>
            {
                (own.Choices.Mode, own.Experience, own.Choices.SlotKinds, own.Choices.ArenaNumber) = (1, 5000, [0, 1, -1, -1], Arenas.Safe);
                own.Gain(1000);
            },
            MatchScene.Number
        );
        Fight(player, 0);
        player.Click(Texts.Again);
        Fight(player, 0);
        player.Click(Texts.Again);

        player.World.Input.PutDown(1, player.Find("Price"));
        player.World.Play(0.04f);
        player.World.Input.Lift(1);
        player.World.Play(0.7f);

        Assert.NotNull(Referee.Instance!.Result);
        Assert.Empty(player.Buttons);
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    private static int[] Owned(MenuUser player) => Owned(player.Game.Unlocks);

    private static int[] Owned(Unlockables unlocks) =>
        [.. Weapon.All.Select(static weapon => weapon.Number).Where(number => unlocks.Weapons[number - 1])];

    /// <summary>Coins, experience, the matches played and all offers belong to games that pay.</summary>
    [Fact]
    public void A_game_that_pays_nothing_leaves_everything_as_it_was_and_only_shows_its_ways_on()
    {
        using var player = new MenuUser(folder, static own => own.Experience = 5000);
        MatchScene.Open(new Friendly().Prepare(new MatchChoices { SlotKinds = [0, 1, -1, -1] }));
        player.World.Play(1);
        var before = (player.Game.Coins, player.Game.Experience, player.Game.MatchesPlayed);
        Fight(player, 0);
        player.Click("Again");
        Fight(player, 0);
        Assert.Equal(before, (player.Game.Coins, player.Game.Experience, player.Game.MatchesPlayed));
        Assert.Equal(["Again", "icon-home"], player.Buttons.Order());
        Assert.DoesNotContain(player.World.FindAll<GainsPanel>(), static panel => panel.Object.Active);
    }

    private sealed class Friendly : GamePlan
    {
        public override bool Pays => false;

        public override IEnumerable<SceneObject> WaysOn(MatchResult result, MatchButtons buttons) =>
            [Kit.Widgets.Button(Kit.Hue.Green, "Again", null, () => buttons.PlayAgain())];
    }

    /// <summary>Answers the offer, and comes to the next round.</summary>
    private static void Answer(MenuUser player, string way)
    {
        player.Click(way);
        player.World.Play(way == "WATCH" ? 11 : 2);
        Assert.Null(Referee.Instance!.Result);
    }

    private static void Fight(MenuUser player, int loser)
    {
        player.World.Play(3);
        Referee.Instance!.Living.First(fighter => fighter.Team == loser).Health.FallOut();
        player.World.Play(4);
    }
}
