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

        Assert.Equal([0, 1, -1, -1], state.SlotKinds);
        Assert.Equal([0, 1, 2, 3], state.SlotTeams);
        Assert.Equal((21, 0, 1f, 30f, 175f), (state.ArenaNumber, state.Mode, state.DamageFactor, state.JumpTime, state.JumpForce));
        Assert.Equal((true, true, false, false), (state.HasGravity, state.HasEnergyShield, state.FallsOnlyHurt, state.ShotsMeetWalls));
        Assert.Equal((0, 0, -1, -1), (state.Coins, state.Experience, state.DoubleCoinMatches, state.DoubleExperienceMatches));
    }

    [Fact]
    public void Settings_come_back_after_a_restart()
    {
        using (var world = BrivoGame.Create(folder: folder))
        {
            var state = State(world);
            (state.Mode, state.ShotsMeetWalls, state.FallsOnlyHurt, state.HasGravity, state.HasEnergyShield) = (
                3,
                true,
                true,
                false,
                false
            );
            (state.Weapons[1], state.Outlines[1], state.Colours[3], state.MusicVolume) = (7, 2, "0123456789a", 0.2f);
            state.SlotKinds = [0, 2, 3, -1];
            state.SlotTeams = [0, 1, 1, 3];
            state.SaveChoices();
            Assert.Equal(12, world.Preferences.GetInt(StoreKey.RuleSwitches));
        }

        var again = State(BrivoGame.Create(folder: folder));

        Assert.Equal(
            (3, true, true, false, false),
            (again.Mode, again.ShotsMeetWalls, again.FallsOnlyHurt, again.HasGravity, again.HasEnergyShield)
        );
        Assert.Equal((7, 2, "0123456789a", 0.2f), (again.Weapons[1], again.Outlines[1], again.Colours[3], again.MusicVolume));
        Assert.Equal([0, 2, 3, -1], again.SlotKinds);
        Assert.Equal([0, 1, 1, 3], again.SlotTeams);
    }

    [Fact]
    public void Edited_values_never_reach_the_game_out_of_range()
    {
        using (var world = BrivoGame.Create(folder: folder))
        {
            foreach (var key in new[] { StoreKey.Mode, StoreKey.RuleSwitches, StoreKey.Outline(0), StoreKey.Weapon(0) })
                world.Preferences.Set(key, -999);
            world.Saves.Set(StoreKey.Coins, -999);
            world.Saves.Set(StoreKey.BossProgress, int.MaxValue);
            world.Preferences.Set(StoreKey.DamageFactor, 1e30f);
            world.Preferences.Set(StoreKey.Colour(0), "x");
            world.Saves.Set(StoreKey.PlayerKinds, new[] { 9, -9, 0, 0 });
            world.Saves.Set(StoreKey.PlayerTeams, new[] { 1, 2 });
        }

        var state = State(BrivoGame.Create(folder: folder));

        Assert.Equal([3, -1, 0, 0], state.SlotKinds);
        Assert.Equal([0, 1, 2, 3], state.SlotTeams);
        Assert.InRange(state.Mode, -1, 9);
        Assert.Equal((204, 1, 0, 0, 11), (state.NextBossFight, state.Outlines[0], state.Weapons[0], state.Coins, state.Colours[0].Length));
        Assert.Equal(10, state.DamageFactor);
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
