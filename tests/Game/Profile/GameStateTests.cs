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

        Assert.Equal([0, 1, -1, -1], state.TypePl);
        Assert.Equal([0, 1, 2, 3], state.TeamPl);
        Assert.Equal((21, 0, 1f, 30f, 175f), (state.map, state.Mode, state.damageMult, state.jumpTime, state.jumpForce));
        Assert.Equal((true, true, false, false), (state.Gravity, state.EnergyShield, state.Damage, state.bulletColWall));
        Assert.Equal((0, 0, -1, -1), (state.coins, state.exp, state.bonusCoinsMatch, state.bonusExpMatch));
    }

    [Fact]
    public void Settings_come_back_after_a_restart()
    {
        using (var world = BrivoGame.Create(folder: folder))
        {
            var state = State(world);
            (state.Mode, state.bulletColWall, state.Damage, state.Gravity, state.EnergyShield) = (3, true, true, false, false);
            (state.Weapons[1], state.Outlines[1], state.Colours[3], state.VolumeMusic) = (7, 2, "0123456789a", 0.2f);
            state.TypePl = [0, 2, 3, -1];
            state.TeamPl = [0, 1, 1, 3];
            state.SaveParam();
            Assert.Equal(12, world.Preferences.GetInt(StoreKey.RuleSwitches));
        }

        var again = State(BrivoGame.Create(folder: folder));

        Assert.Equal((3, true, true, false, false), (again.Mode, again.bulletColWall, again.Damage, again.Gravity, again.EnergyShield));
        Assert.Equal((7, 2, "0123456789a", 0.2f), (again.Weapons[1], again.Outlines[1], again.Colours[3], again.VolumeMusic));
        Assert.Equal([0, 2, 3, -1], again.TypePl);
        Assert.Equal([0, 1, 1, 3], again.TeamPl);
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

        Assert.Equal([3, -1, 0, 0], state.TypePl);
        Assert.Equal([0, 1, 2, 3], state.TeamPl);
        Assert.InRange(state.Mode, -1, 9);
        Assert.Equal((204, 1, 0, 0, 11), (state.b1, state.Outlines[0], state.Weapons[0], state.coins, state.Colours[0].Length));
        Assert.Equal(10, state.damageMult);
    }

    [Fact]
    public void A_second_state_goes_away_and_leaves_the_first_as_it_was()
    {
        var world = BrivoGame.Create();
        var first = State(world);
        first.coins = 12;

        world.Spawn(new SceneObject("Again") { new GameManager() });
        world.Frame(0.02f);

        Assert.Same(first, Assert.Single(world.FindAll<GameManager>()));
        Assert.Equal(12, first.coins);
    }

    private static GameManager State(World world) => world.Shared<GameManager>()!;
}
