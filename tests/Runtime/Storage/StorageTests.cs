using System.Text;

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
            Assert.Contains(world.Log.Lines, line => line.Level == LogLevel.Error && line.Text.Contains("can't be read"));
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
    [InlineData("{ \"coins\": 250, \"games\": \"FF\u00c6FF\", \"name\": \"Ann\" }")]
    [InlineData("{ \"coins\": 250, \"games\": [\"\\ud800\"], \"name\": \"Ann\" }")]
    [InlineData("{ \"coins\": 250, \"\u00c6\": 1, \"name\": \"Ann\" }")]
    [InlineData("{\n  \"coins\": 250,\n  \"games\": [\n    1,\n    \u00c6\n  ],\n  \"name\": \"Ann\"\n}")]
    [InlineData("\0\0\0\0\n  \"coins\": 250,\n  \"name\": \"Ann\"\n}")]
    public void Whatever_can_still_be_read_of_a_damaged_file_is_kept(string content)
    {
        // Each character is a byte, so some are no text.
        File.WriteAllBytes(Path.Combine(folder, "preferences.json"), Encoding.Latin1.GetBytes(content));
        using (var world = new World(folder: folder))
            Assert.Contains(world.Log.Lines, line => line.Level == LogLevel.Error && line.Text.Contains("can't be read"));
        using var next = new World(folder: folder);
        Assert.Empty(next.Log.Lines);
        Assert.Equal(
            (250, "Ann", -1),
            (next.Preferences.GetInt("coins"), next.Preferences.GetText("name"), next.Preferences.GetInt("games", -1))
        );
    }

    /// <summary>The copy beside the file serves; where there is none yet, what is damaged is lost, and one entry of a list at most.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void A_flipped_bit_is_noticed_and_mended_and_costs_one_entry_without_a_copy(bool hasCopy)
    {
        var file = Path.Combine(folder, "progress.json");
        var weapons = Enumerable.Range(0, 12).Select(static number => number % 3 == 0).ToArray();
        using (var world = new World(folder: folder))
        {
            world.Saves.Set("coins", 250);
            world.Saves.Set("weapons", weapons);
        }
        var whole = File.ReadAllBytes(file);
        var first = hasCopy ? 0 : whole.AsSpan().IndexOf("\"weapons\": "u8) + "\"weapons\": "u8.Length;
        for (var bit = 8 * first; bit < 8 * (whole.Length - 2); bit++)
        {
            var damaged = (byte[])whole.Clone();
            damaged[bit / 8] ^= (byte)(1 << bit % 8);
            File.WriteAllBytes(file, damaged);
            if (!hasCopy)
                File.Delete(file + ".copy");
            using var world = new World(folder: folder);
            var read = world.Saves.GetList("weapons", new bool[12]);
            var wrong = read.Zip(weapons).Count(static entry => entry.First != entry.Second);
            Assert.True(
                wrong <= (hasCopy ? 0 : 1) && read.Length == 12 && world.Saves.Get("coins", 0) == 250 && world.Saves.Damaged != hasCopy,
                $"{wrong} of {read.Length} are wrong after bit {bit % 8} of the letter {bit / 8 - first} was flipped."
            );
        }
    }

    /// <summary>Whoever changes a file reads in its first line that the checksum has to go.</summary>
    [Fact]
    public void A_file_that_is_gone_or_edited_takes_what_it_lacks_from_its_copy()
    {
        using (var world = new World(folder: folder))
        {
            world.Saves.Set("coins", 250);
            world.Saves.Set("games", 7);
        }
        var file = Path.Combine(folder, "progress.json");
        File.Delete(file);
        using (var next = new World(folder: folder))
            Assert.Equal((250, 7, false), (next.Saves.Get("coins", 0), next.Saves.Get("games", 0), next.Saves.Damaged));
        File.WriteAllText(file, "{\n  \"coins\": 900,\n  \"games\": 8O\n}", Encoding.UTF8);
        using (var edited = new World(folder: folder))
            Assert.Equal((900, 7, true), (edited.Saves.Get("coins", 0), edited.Saves.Get("games", 0), edited.Saves.Damaged));
    }

    /// <summary>Their checksums are of another kind.</summary>
    [Theory]
    [InlineData("250\n}")]
    [InlineData("240\n}")]
    [InlineData("")]
    public void Files_of_the_last_version_are_read_whole_and_their_damage_is_noticed(string end)
    {
        var file = Path.Combine(folder, "progress.json");
        const string start = "{\n  \"~checksum\": \"DFE1BEAFF7C4EC02\",\n  \"coins\": ";
        File.WriteAllText(file + ".copy", start + "250\n}");
        File.WriteAllText(file, start + end);
        using (var world = new World(folder: folder))
            Assert.Equal((250, false), (world.Saves.Get("coins", 0), world.Saves.Damaged));
        Assert.DoesNotContain("DFE1BEAFF7C4EC02", File.ReadAllText(file));
    }

    [Fact]
    public void What_an_older_game_has_written_since_is_no_damage()
    {
        using (var world = new World(folder: folder))
            world.Saves.Set("coins", 250);
        var file = Path.Combine(folder, "progress.json");
        var lines = File.ReadAllLines(file);
        // It knows nothing of the checksum, and keeps it like any other value, in the order of the keys.
        File.WriteAllLines(file, ["{", "  \"coins\": 260,", lines[1].TrimEnd(','), "}"]);
        using var next = new World(folder: folder);
        Assert.Equal((260, false), (next.Saves.Get("coins", 0), next.Saves.Damaged));
    }

    [Theory]
    [InlineData("2.5")]
    [InlineData("\"many\"")]
    [InlineData("3000000000")]
    public void A_number_that_isn_t_whole_stops_no_other_from_being_stored(string edited)
    {
        File.WriteAllText(Path.Combine(folder, "progress.json"), $"{{ \"coins\": {edited} }}");
        using (var one = new World(folder: folder))
        using (var other = new World(folder: folder))
            foreach (var world in new[] { one, other })
            {
                world.Saves.Add("coins", 10);
                world.Saves.Set("level", 4);
                world.Saves.Flush();
            }
        using var next = new World(folder: folder);
        Assert.Equal((20, 4), (next.Saves.Get("coins", 0), next.Saves.Get("level", 0)));
    }

    [Fact]
    public void Copies_of_the_game_that_spend_the_same_coins_leave_none_and_not_less()
    {
        using (var first = new World(folder: folder))
            first.Saves.Add("coins", 100);
        using (var one = new World(folder: folder))
        using (var other = new World(folder: folder))
        {
            one.Saves.Add("coins", -100);
            one.Saves.Flush();
            other.Saves.Add("coins", -100);
        }
        using var next = new World(folder: folder);
        Assert.Equal(0, next.Saves.Get("coins", -1));
    }

    [Fact]
    public void Another_file_in_its_place_costs_nothing()
    {
        using (var world = new World(folder: folder))
        {
            world.Preferences.Set("volume", 3);
            world.Saves.Set("coins", 250);
        }
        File.Copy(Path.Combine(folder, "preferences.json"), Path.Combine(folder, "progress.json"), overwrite: true);
        using var next = new World(folder: folder);
        Assert.Equal((250, 0, false), (next.Saves.Get("coins", 0), next.Saves.Get("volume", 0), next.Saves.Damaged));
    }

    [Fact]
    public void A_folder_in_its_place_makes_no_gain_count_twice()
    {
        var file = Path.Combine(folder, "progress.json");
        using (var world = new World(folder: folder))
        {
            world.Saves.Add("coins", 100);
            world.Saves.Flush();
            File.Delete(file);
            Directory.CreateDirectory(file);
            world.Saves.Add("coins", 5);
            for (var attempt = 0; attempt < 3; attempt++)
                world.Saves.Flush();
            Assert.True(world.Saves.Failing);
            Directory.Delete(file);
        }
        using var next = new World(folder: folder);
        Assert.Equal(105, next.Saves.Get("coins", 0));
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
        world.Preferences.Flush();
        Assert.Single(world.Log.Lines, line => line.Level == LogLevel.Error);
        Assert.Contains("1", File.ReadAllText(Path.Combine(folder, "preferences.json")));
        blocker.Delete();
        world.Preferences.Flush();
        Assert.Contains("2", File.ReadAllText(Path.Combine(folder, "preferences.json")));
    }

    [Fact]
    public void A_file_of_gigabytes_is_set_aside_and_its_beginning_kept()
    {
        var file = Path.Combine(folder, "preferences.json");
        using (var stream = File.Create(file))
        {
            stream.Write("{ \"coins\": 250, "u8);
            // Nothing of it is really on the disk.
            stream.SetLength(3L << 30);
        }
        using var world = new World(folder: folder);
        Assert.Equal((250, true, false), (world.Preferences.GetInt("coins"), world.Preferences.Damaged, world.Preferences.Failing));
        Assert.InRange(new FileInfo(file).Length, 1, 1000);
    }

    [Fact]
    public void Two_copies_of_the_game_keep_what_each_of_them_has_won()
    {
        using (var first = new World(folder: folder))
        {
            first.Saves.Add("coins", 100);
            first.Preferences.Set("volume", 1);
            first.Saves.Set("weapons", new[] { true, false, false });
        }
        using (var one = new World(folder: folder))
        using (var other = new World(folder: folder))
        {
            foreach (var (world, coins, boss, weapon) in new[] { (one, 30, 7, 1), (other, -20, 5, 2) })
            {
                world.Saves.Add("coins", coins);
                world.Saves.Raise("boss", boss);
                world.Saves.Set("weapons", Enumerable.Range(0, 3).Select(number => number == 0 || number == weapon).ToArray());
                world.Saves.Flush();
            }
            one.Preferences.Set("volume", 2);
            one.Saves.Add("coins", 1);
            other.Preferences.Set("language", 1);
        }
        using var next = new World(folder: folder);
        Assert.Equal(
            (111, 7, 2, 1),
            (next.Saves.Get("coins", 0), next.Saves.Get("boss", 0), next.Preferences.GetInt("volume"), next.Preferences.GetInt("language"))
        );
        Assert.Equal([true, true, true], next.Saves.Get<bool[]>("weapons", []));
    }

    [Fact]
    public void What_a_damaged_file_held_outlives_a_disk_on_which_nothing_can_be_written()
    {
        File.WriteAllText(Path.Combine(folder, "preferences.json"), "{ \"coins\": 250, ");
        var blocker = Directory.CreateDirectory(Path.Combine(folder, "preferences.json.new"));
        for (var start = 0; start < 2; start++)
        {
            using var world = new World(folder: folder);
            Assert.Equal((250, true, true), (world.Preferences.GetInt("coins"), world.Preferences.Damaged, world.Preferences.Failing));
        }
        blocker.Delete();
        using (var mended = new World(folder: folder))
            Assert.False(mended.Preferences.Failing);
        using var next = new World(folder: folder);
        Assert.Equal((250, false), (next.Preferences.GetInt("coins"), next.Preferences.Damaged));
    }
}
