using Brivo.Fighters;
using Brivo.Profile;

namespace Brivo.Tests.Game.Profile;

public sealed class GameStateTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("brivo").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void A_new_player_meets_one_bot_under_the_plain_rules()
    {
        var state = State(BrivoGame.Create());

        Assert.Equal([0, 1, -1, -1], state.Choices.SlotKinds);
        Assert.Equal([0, 1, 2, 3], state.Choices.SlotTeams);
        Assert.Equal(
            (21, 0, 1f, 30f, 175f),
            (
                state.Choices.ArenaNumber,
                state.Choices.Mode,
                state.Choices.Rules.DamageFactor,
                state.Choices.Rules.JumpTime,
                state.Choices.Rules.JumpForce
            )
        );
        Assert.Equal(
            (true, true, false, false),
            (
                state.Choices.Rules.HasGravity,
                state.Choices.Rules.HasEnergyShield,
                state.Choices.Rules.FallsOnlyHurt,
                state.Choices.Rules.ShotsMeetWalls
            )
        );
        Assert.Equal((0, 0, -1, -1), (state.Coins, state.Experience, state.DoubleCoinMatches, state.DoubleExperienceMatches));
    }

    [Fact]
    public void Settings_come_back_after_a_restart()
    {
        using (var world = BrivoGame.Create(folder: folder))
        {
            var state = State(world);
            state.Choices.Mode = 3;
            state.Choices.Rules = new()
            {
                ShotsMeetWalls = true,
                FallsOnlyHurt = true,
                HasGravity = false,
                HasEnergyShield = false,
            };
            state.Choices.Players[1].Weapon = 7;
            state.Choices.Players[1].Outfit = new(Outfit.Ink, 2);
            state.Choices.Players[3].Outfit = new("0123456789a");
            state.MusicVolume.Value = 0.2f;
            state.Choices.SlotKinds = [0, 2, 3, -1];
            state.Choices.ChosenTeams = [0, 1, 1, 3];
            state.SaveChoices();
            Assert.Equal(12, world.Preferences.GetInt("rules.switches"));
        }

        var again = State(BrivoGame.Create(folder: folder));

        Assert.Equal(
            (3, true, true, false, false),
            (
                again.Choices.Mode,
                again.Choices.Rules.ShotsMeetWalls,
                again.Choices.Rules.FallsOnlyHurt,
                again.Choices.Rules.HasGravity,
                again.Choices.Rules.HasEnergyShield
            )
        );
        Assert.Equal(
            (7, 2, "0123456789a", 0.2f),
            (
                again.Choices.Players[1].Weapon,
                again.Choices.Players[1].Outfit.Outline,
                again.Choices.Players[3].Outfit.Colours,
                again.MusicVolume.Value
            )
        );
        Assert.Equal([0, 2, 3, -1], again.Choices.SlotKinds);
        Assert.Equal([0, 1, 1, 3], again.Choices.SlotTeams);
    }

    [Fact]
    public void Four_players_come_by_the_same_door_as_three_but_are_stored_as_ever()
    {
        using (var world = BrivoGame.Create(folder: folder))
        {
            var state = State(world);
            (state.Choices.Mode, state.Choices.SlotKinds) = (Modes.MorePlayers, [0, 2, 3, 1]);
            state.SaveChoices();
            Assert.Equal(4, world.Preferences.GetInt(StoreKey.Mode));
        }
        Assert.Equal(Modes.MorePlayers, State(BrivoGame.Create(folder: folder)).Choices.Mode);
    }

    [Fact]
    public void Edited_values_never_reach_the_game_out_of_range()
    {
        using (var world = BrivoGame.Create(folder: folder))
        {
            foreach (var key in new[] { StoreKey.Mode, "rules.switches", StoreKey.Outline(0), StoreKey.Weapon(0) })
                world.Preferences.Set(key, -999);
            world.Saves.Set(StoreKey.Coins, -999);
            world.Preferences.Set("rules.damage", 1e30f);
            world.Preferences.Set(StoreKey.Colour(0), "x");
            world.Saves.Set(StoreKey.PlayerKinds, new[] { 9, -9, 0, 0 });
            world.Saves.Set(StoreKey.PlayerTeams, new[] { 1, 2 });
        }

        var state = State(BrivoGame.Create(folder: folder));

        Assert.Equal([3, -1, 0, 0], state.Choices.SlotKinds);
        Assert.Equal([0, 1, 2, 3], state.Choices.SlotTeams);
        Assert.InRange(state.Choices.Mode, -1, 9);
        Assert.Equal(
            (0, 0, 0, 11),
            (
                state.Choices.Players[0].Outfit.Outline,
                state.Choices.Players[0].Weapon,
                state.Coins,
                state.Choices.Players[0].Outfit.Colours.Length
            )
        );
        Assert.Equal(10, state.Choices.Rules.DamageFactor);
    }

    [Fact]
    public void A_second_state_goes_away_and_leaves_the_first_as_it_was()
    {
        var world = BrivoGame.Create();
        var first = State(world);
        first.Coins = 12;

        world.Spawn(new SceneObject("Again") { new LocalProfile() });
        world.Frame(0.02f);

        Assert.Same(first, Assert.Single(world.FindAll<LocalProfile>()));
        Assert.Equal(12, first.Coins);
    }

    private static LocalProfile State(World world) => world.Shared<LocalProfile>()!;
}
