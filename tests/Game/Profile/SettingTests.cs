using System.Text.Json.Nodes;
using Brivo.Fighters;
using Brivo.Profile;
using Brivo.Sound;
using Brivo.Tests.Game.Menus;

namespace Brivo.Tests.Game.Profile;

public sealed class SettingTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("brivo").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>Under its own name and in the record alike: where they differ, the record holds.</summary>
    [Fact]
    public void A_setting_is_written_soon_though_the_program_never_ends()
    {
        using var visitor = new MenuUser(folder);
        visitor.Game.LeftHanded.Value = true;
        visitor.Game.MusicVolume.Value = 0.1f;
        visitor.World.Play(1.1f);
        JsonNode? stored = null;
        Assert.True(SpinWait.SpinUntil(() => (stored = Read())["controls.left"] != null, 30000));
        Assert.Equal((1, 0.1f), (stored!["controls.left"]!.GetValue<int>(), stored["sound.music"]!.GetValue<float>()));
        Assert.Equal(
            """{"MusicOnOff":true,"MusicVolume":0.5,"SoundOnOff":true,"SoundVolume":0.75,"JoystickType":1}""",
            stored["SettingsData"]!.GetValue<string>()
        );
    }

    /// <summary>Whoever copies a line and forgets its key would set two things at once.</summary>
    [Fact]
    public void Each_setting_is_stored_under_a_key_of_its_own()
    {
        using var world = BrivoGame.Create(folder: folder);
        var settings = typeof(LocalProfile)
            .GetProperties()
            .Where(static one => one.PropertyType.Name.StartsWith(nameof(Setting<>)))
            .ToArray();
        var stored = Read().AsObject().Count;
        foreach (var setting in settings)
            switch (setting.GetValue(world.Shared<LocalProfile>()))
            {
                case Setting<bool> one:
                    one.Value = !one.Value;
                    break;
                case Setting<int> one:
                    one.Value++;
                    break;
                case Setting<float> one:
                    one.Value /= 2;
                    break;
            }
        world.Preferences.Flush();
        Assert.NotEmpty(settings);
        Assert.Equal(stored + settings.Length, Read().AsObject().Count);
    }

    /// <summary>One would overwrite the other, be it all coins.</summary>
    [Fact]
    public void No_two_things_are_stored_under_one_name() =>
        Assert.Distinct(typeof(StoreKey).GetFields().Select(static name => name.GetRawConstantValue()));

    [Fact]
    public void Music_that_is_switched_on_again_begins_anew()
    {
        using var visitor = new MenuUser();
        int Begun() => visitor.World.Sounds.Record.Count(static one => one.Clip == MusicPlayer.Source!.Clip);
        foreach (
            var (isOn, volume, begun) in (IEnumerable<(bool, float, int)>)
                [(true, 0.1f, 1), (false, 0.1f, 1), (false, 0.05f, 1), (true, 0.05f, 2)]
        )
        {
            (visitor.Game.HasMusic.Value, visitor.Game.MusicVolume.Value) = (isOn, volume);
            visitor.World.Play(0.1f);
            Assert.Equal(begun, Begun());
        }
    }

    [Theory]
    [InlineData("""{ "screen.full": 1, "sound.effects": 0.05, "menu.background": 1 }""", true, 0.05f, 1)]
    [InlineData("""{ "screen.full": "1", "sound.effects": 1e30, "menu.background": -1e30 }""", false, 0.25f, 0)]
    [InlineData("{}", false, 0.1875f, 0)]
    public void What_is_stored_is_read_as_far_as_it_makes_sense(string stored, bool full, float effects, int background)
    {
        File.WriteAllText(Path.Combine(folder, "preferences.json"), stored);
        using var world = BrivoGame.Create(folder: folder);
        var own = world.Shared<LocalProfile>()!;
        Assert.Equal((full, effects, background), (own.FillsScreen.Value, own.EffectVolume.Value, own.Background.Value));
    }

    [Theory]
    [InlineData(Modes.Battle, Modes.Battle)]
    [InlineData(Modes.Network, Modes.OnePlayer)]
    [InlineData(Modes.Costume, Modes.OnePlayer)]
    [InlineData(99, Modes.OnePlayer)]
    public void A_stored_way_to_play_comes_back_where_it_has_a_door_of_the_players_own(int stored, int mode)
    {
        using var visitor = new MenuUser(before: own => own.Choices.Mode = stored);
        Assert.Equal(mode, visitor.Game.Choices.Mode);
    }

    [Fact]
    public void Each_rule_keeps_its_place_in_the_number_that_is_stored_of_all()
    {
        foreach (
            var (rules, number) in (IEnumerable<(FightRules, int)>)
                [
                    (new(), 3),
                    (new() { HasGravity = false }, 2),
                    (new() { HasEnergyShield = false }, 1),
                    (new() { FallsOnlyHurt = true }, 7),
                    (new() { ShotsMeetWalls = true }, 11),
                    (new() { BlowsHurt = false, ShowsHealth = false }, 19),
                    (new() { SameWeapon = true, JumpTime = 40 }, 35),
                ]
        )
        {
            using (var world = BrivoGame.Create(folder: folder))
            {
                world.Shared<LocalProfile>()!.Choices.Rules = rules;
                world.Shared<LocalProfile>()!.SaveChoices();
                Assert.Equal(number, world.Preferences.GetInt("rules.switches"));
            }
            using var next = BrivoGame.Create(folder: folder);
            Assert.Equal(rules, next.Shared<LocalProfile>()!.Choices.Rules);
        }
    }

    private JsonNode Read() => JsonNode.Parse(File.ReadAllText(Path.Combine(folder, "preferences.json")))!;
}
