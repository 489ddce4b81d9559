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
    [InlineData(1, "lose lose decline lose", false)]
    [InlineData(1, "lose lose decline lose lose", true)]
    [InlineData(1, "lose lose watch lose lose", false)]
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
            if (round is "decline" or "watch")
            {
                player.Click(round == "watch" ? Texts.Watch : "icon-close");
                player.World.Play(11);
            }
            else
                Fight(player, loser: round == "lose" ? 0 : 1);
        Assert.Equal(offered, player.Words.Contains(Texts.NewWeapon) && player.Buttons.Contains(Texts.Watch));
    }

    [Theory]
    [InlineData("Watch")]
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
        Fight(player, 0);
        var coins = player.Game.Coins;

        player.Click(way == "Price" ? way : Texts.Watch);
        if (way == "Left")
            player.Click("icon-close");
        else if (way == "Watch")
            player.World.Play(11);

        var won = Owned(player).Except(before).ToArray();
        Assert.Equal(way == "Left" ? 0 : 1, won.Length);
        Assert.Equal(way == "Price" ? coins - Price.OfWeapon(won[0]).Coins : coins, player.Game.Coins);
        player.World.Find<MatchButtons>()!.Replay();
        player.World.Play(2);
        Assert.Equal(won.FirstOrDefault(), Referee.Instance!.Record.LineUp[0]!.Weapons[0]);
        using var stored = new World(folder: folder);
        Assert.Equal(Owned(player), Owned(new Unlockables(stored.Saves)));
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    private static int[] Owned(MenuUser player) => Owned(player.Game.Unlocks);

    private static int[] Owned(Unlockables unlocks) =>
        [.. Weapon.All.Select(static weapon => weapon.Number).Where(number => unlocks.Weapons[number - 1])];

    /// <summary>Fights one round to its end, after another if there was one.</summary>
    /// <summary>Coins, experience, the matches played and all offers belong to games that pay.</summary>
    [Fact]
    public void A_game_that_pays_nothing_leaves_everything_as_it_was_and_only_shows_its_ways_on()
    {
        using var player = new MenuUser(folder, static own => own.Experience = 5000);
        MatchScene.Open(new Friendly().Prepare(new MatchChoices { SlotKinds = [0, 1, -1, -1] }));
        player.World.Play(1);
        var before = (player.Game.Coins, player.Game.Experience, player.Game.MatchesPlayed);
        Fight(player, 0);
        Fight(player, 0);
        Assert.Equal(before, (player.Game.Coins, player.Game.Experience, player.Game.MatchesPlayed));
        Assert.Equal(["Again", "icon-home"], player.Buttons.Order());
        Assert.DoesNotContain(player.World.FindAll<GainsPanel>(), static panel => panel.Object.Active);
    }

    private sealed class Friendly : GamePlan
    {
        public override bool Pays => false;

        public override IEnumerable<SceneObject> WaysOn(MatchResult result, MatchButtons buttons) =>
            [Kit.Widgets.Button(Kit.Hue.Green, "Again", null, () => buttons.Replay())];
    }

    private static void Fight(MenuUser player, int loser)
    {
        if (Referee.Instance!.Result != null)
        {
            player.World.Find<MatchButtons>()!.Replay();
            player.World.Play(1);
        }
        player.World.Play(3);
        Referee.Instance.Living.First(fighter => fighter.Team == loser).Health.FallOut();
        player.World.Play(4);
    }
}
