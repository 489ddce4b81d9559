using System.Text.Json;
using System.Text.Json.Nodes;
using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Profile;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Profile;

/// <summary>Four texts among the preferences that other programs may read.</summary>
public sealed class RecordTests : IDisposable
{
    private const string Bare = """{"ColorIndex":0,"WeaponType":1,"HeadSkinSet":0,"UpperBodySkinSet":0,"LowerBodySkinSet":0}""";

    private static readonly Dictionary<string, string> Fresh = new()
    {
        ["PlayerProfile"] =
            """{"Level":0,"XP":0,"Coins":0,"Tokens":0,"Weapons":[],"HeadSkins":[],"UpperBodySkins":[],"LowerBodySkins":[]}""",
        ["PlayerData"] = $$"""{"PlayerSnapshotsArray":[{{Bare}},{{Bare}},{{Bare}},{{Bare}}]}""",
        ["SettingsData"] = """{"MusicOnOff":true,"MusicVolume":0.75,"SoundOnOff":true,"SoundVolume":0.75,"JoystickType":0}""",
        ["GameSettings"] =
            $$"""{"ArenaSelectedIndex":-1,"AllowedRandomArenas":{{{string.Join(',', Arenas.BuiltIn.Select(static arena => $"\"{arena.Number}\":true"))}}},"Gravity":true,"InstantKO":false,"EnergyShield":false,"BulletCollision":false,"DamageMultiplier":1,"TimeToJump":30,"JumpHeight":175}""",
    };

    private readonly string folder = Directory.CreateTempSubdirectory("brivo").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void They_are_there_from_the_first_start_on_and_stay_as_they_are()
    {
        for (var start = 0; start < 2; start++)
            Assert.Equal(Fresh, Start());
        Assert.Empty(SetAside());
    }

    [Fact]
    public void What_was_chosen_comes_back()
    {
        var clothes = new Clothes(Wardrobe.Heads[^1].Set, SkinSet.Random, SkinSet.Empty);
        Start(own =>
        {
            var choices = own.CostumeChoices;
            choices.Players[0].Outfit = new(new string('0', 11)) { Clothes = clothes };
            choices.Players[1].Weapon = (int)WeaponKind.Hammer;
            (choices.Players[1].Kind, choices.ArenaNumber) = (3, 7);
            choices.PutInDraw(5, false);
            choices.Rules = choices.Rules with { HasGravity = false, FallsOnlyHurt = false, DamageFactor = 1.5f };
            (own.HasMusic.Value, own.LeftHanded.Value) = (false, true);
            own.SaveChoices();
        });

        Start(own =>
        {
            var choices = own.CostumeChoices;
            Assert.Equal((new string('0', 11), clothes), (choices.Players[0].Outfit.Colours, choices.Players[0].Outfit.Clothes));
            Assert.Equal(((int)WeaponKind.Hammer, 3, 7), (choices.Players[1].Weapon, choices.Players[1].Kind, choices.ArenaNumber));
            Assert.Equal([5], Arenas.BuiltIn.Select(static arena => arena.Number).Where(arena => !choices.IsInDraw(arena)));
            Assert.Equal((false, false, 1.5f), (choices.Rules.HasGravity, choices.Rules.FallsOnlyHurt, choices.Rules.DamageFactor));
            Assert.Equal((false, true), (own.HasMusic.Value, own.LeftHanded.Value));
        });
    }

    /// <summary>The rest stays as it was, and the old text, too.</summary>
    [Theory]
    [InlineData(
        "PlayerProfile",
        """{"Level":3,"XP":-1,"Coins":"7","Tokens":2,"Weapons":[2,999],"HeadSkins":[4],"UpperBody""",
        """{"Level":3,"XP":0,"Coins":0,"Tokens":2,"Weapons":[2],"HeadSkins":[4],"UpperBodySkins":[],"LowerBodySkins":[]}"""
    )]
    [InlineData(
        "PlayerData",
        """{"PlayerSnapshotsArray":[{"ColorIndex":99,"WeaponType":2,"HeadSkinSet":999,"UpperBodySkinSet":3},7]}""",
        """{"PlayerSnapshotsArray":[{"ColorIndex":0,"WeaponType":2,"HeadSkinSet":0,"UpperBodySkinSet":3,"LowerBodySkinSet":0},$,$,$]}"""
    )]
    [InlineData(
        "SettingsData",
        """{"MusicOnOff":false,"MusicVolume":1.5,"SoundOnOff":0,"SoundVolume":0.25,"JoystickType":1}""",
        """{"MusicOnOff":false,"MusicVolume":0.75,"SoundOnOff":true,"SoundVolume":0.25,"JoystickType":1}"""
    )]
    [InlineData("GameSettings", "nonsense", null)]
    [InlineData("GameSettings", "", null)]
    public void Of_a_damaged_one_only_the_damage_is_replaced(string name, string damaged, string? mended)
    {
        Start();
        Edit(values => values[name] = damaged);

        var now = Start(static own => Assert.True(own.HasDamagedRecords));

        var expected = new Dictionary<string, string>(Fresh) { [name] = mended?.Replace("$", Bare) ?? Fresh[name] };
        Assert.Equal(expected, now);
        Assert.Equal([damaged], SetAside());
        Start(static own => Assert.False(own.HasDamagedRecords));
    }

    [Fact]
    public void A_new_arena_is_in_the_draw_and_in_the_record()
    {
        Start();
        Edit(static values =>
            values["GameSettings"] = Fresh["GameSettings"].Replace($",\"{Arenas.BuiltIn[^1].Number}\":true", "", StringComparison.Ordinal)
        );
        Assert.Equal(Fresh, Start());
        Assert.Empty(SetAside());
    }

    /// <summary>Also when the game gets a new colour: else everybody would wear another one than before.</summary>
    [Fact]
    public void A_colour_keeps_its_number()
    {
        Start();
        Edit(static values => values["PlayerData"] = """{"PlayerSnapshotsArray":[{"ColorIndex":0},{"ColorIndex":1},{"ColorIndex":21}]}""");
        Start(static own =>
            Assert.Equal("F0f", string.Concat(own.CostumeChoices.Players.Take(3).Select(static player => player.Outfit.Colours[0])))
        );
    }

    [Fact]
    public void A_missing_one_begins_anew_and_takes_what_the_game_has_stored_elsewhere()
    {
        Start();
        foreach (var name in Fresh.Keys)
        {
            Edit(values => values.Remove(name));
            Assert.Equal(Fresh, Start());
        }
        Edit(static values =>
        {
            values.Remove("SettingsData");
            values["sound.music"] = 0.1f;
            values["controls.left"] = 1;
        });
        Assert.Equal(
            """{"MusicOnOff":true,"MusicVolume":0.5,"SoundOnOff":true,"SoundVolume":0.75,"JoystickType":1}""",
            Start()["SettingsData"]
        );
        Assert.Empty(SetAside());
    }

    /// <summary>Starts and ends the game.</summary>
    /// <returns>The records that are stored then.</returns>
    private Dictionary<string, string> Start(Action<LocalProfile>? play = null)
    {
        using (var world = BrivoGame.Create(folder: folder))
        {
            using var visit = world.Enter();
            play?.Invoke(LocalProfile.Instance);
        }
        var stored = Read();
        return Fresh.Keys.ToDictionary(static name => name, name => stored[name]!.GetValue<string>());
    }

    private IEnumerable<string> SetAside() =>
        Read().Where(static entry => entry.Key.Contains("unreadable")).Select(static entry => entry.Value!.GetValue<string>());

    private void Edit(Action<JsonObject> change)
    {
        var values = Read();
        change(values);
        File.WriteAllText(Path.Combine(folder, "preferences.json"), JsonSerializer.Serialize(values));
    }

    private JsonObject Read() => JsonNode.Parse(File.ReadAllText(Path.Combine(folder, "preferences.json")))!.AsObject();
}
