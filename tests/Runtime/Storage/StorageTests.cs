namespace Brivo.Tests.Runtime;

public sealed class StorageTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("brivo").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void What_was_stored_is_there_in_the_next_game()
    {
        var home = Path.Combine(folder, "not there yet");
        using (var world = new World(folder: home))
        {
            world.Preferences.Set("coins", 250);
            world.Preferences.Set("volume", 0.125f);
            world.Preferences.Set("name", "Trần \"7\"");
            world.Saves.Set("weapons", new[] { true, false, true });
            world.Saves.Set("coins", 3);
        }
        using var next = new World(folder: home);
        Assert.Equal(250, next.Preferences.GetInt("coins"));
        Assert.Equal(0.125f, next.Preferences.GetFloat("volume"));
        Assert.Equal("Trần \"7\"", next.Preferences.GetText("name"));
        Assert.Equal([true, false, true], next.Saves.Get<bool[]>("weapons", []));
        Assert.Equal(3, next.Saves.Get("coins", 0));
    }

    [Fact]
    public void What_a_match_brought_is_safe_as_soon_as_it_is_left()
    {
        using var world = new World(folder: folder);
        world.Scenes.Add(1, "menu", () => []);
        world.Spawn(new SceneObject("purse") { new Actor { WhenGone = me => me.World.Saves.Set("coins", 12) } });
        world.Scenes.Load(1);
        world.Frame(0.02f);
        using var next = new World(folder: folder);
        Assert.Equal(12, next.Saves.Get("coins", 0));
    }

    [Fact]
    public void The_fallback_answers_for_what_is_missing_removed_or_of_another_kind()
    {
        using var world = new World();
        world.Preferences.Set("name", "Ann");
        world.Preferences.Set("gone", 1);
        world.Preferences.Remove("gone");
        world.Saves.Set("name", "Ann");
        Assert.Equal(7, world.Preferences.GetInt("name", 7));
        Assert.Equal(7, world.Preferences.GetInt("gone", 7));
        Assert.Equal("none", world.Preferences.GetText("missing", "none"));
        Assert.Equal([1], world.Saves.Get<int[]>("name", [1]));
    }

    [Theory]
    [InlineData("{ \"coins\": 2")]
    [InlineData("")]
    [InlineData("[1, 2]")]
    public void An_unreadable_file_is_set_aside_and_reported(string content)
    {
        File.WriteAllText(Path.Combine(folder, "preferences.json"), content);
        using (var world = new World(folder: folder))
        {
            Assert.Contains(world.Log.Lines, line => line.Level == LogLevel.Error && line.Text.Contains("set aside"));
            Assert.Equal((true, false), (world.Preferences.Damaged, world.Saves.Damaged));
            world.Preferences.Set("coins", 1);
        }
        var aside = Assert.Single(Directory.GetFiles(folder, "*unreadable*"));
        Assert.Equal(content, File.ReadAllText(aside));
        using var next = new World(folder: folder);
        Assert.Equal((1, false), (next.Preferences.GetInt("coins"), next.Preferences.Damaged));
    }

    [Theory]
    [InlineData("{ \"coins\": 250, \"name\": \"Ann\", \"games\": 12")]
    [InlineData("{ \"coins\": 250, \"name\": \"Ann\", \"games\": [1, 2")]
    [InlineData("{ \"coins\": 250, \"name\": \"Ann\", \"ga")]
    [InlineData("{ \"coins\": 250, \"name\": \"Ann\" }\0\0\0")]
    public void What_stands_before_the_damage_of_a_file_is_kept(string content)
    {
        File.WriteAllText(Path.Combine(folder, "preferences.json"), content);
        using (var world = new World(folder: folder))
            Assert.Contains(world.Log.Lines, line => line.Level == LogLevel.Error && line.Text.Contains("set aside"));
        using var next = new World(folder: folder);
        Assert.Empty(next.Log.Lines);
        Assert.Equal((250, "Ann", -1), (next.Preferences.GetInt("coins"), next.Preferences.GetText("name"), next.Preferences.GetInt("games", -1)));
    }

    [Fact]
    public void A_failed_write_leaves_the_old_file_and_is_made_up_for_later()
    {
        using var world = new World(folder: folder);
        world.Preferences.Set("coins", 1);
        world.Preferences.Flush();
        var blocker = Directory.CreateDirectory(Path.Combine(folder, "preferences.json.new"));
        world.Preferences.Set("coins", 2);
        world.Preferences.Flush();
        Assert.Contains(world.Log.Lines, line => line.Level == LogLevel.Error);
        Assert.Contains("1", File.ReadAllText(Path.Combine(folder, "preferences.json")));
        blocker.Delete();
        world.Preferences.Flush();
        Assert.Contains("2", File.ReadAllText(Path.Combine(folder, "preferences.json")));
    }
}
