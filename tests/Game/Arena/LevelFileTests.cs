using System.Text;
using Brivo.Arena;

namespace Brivo.Tests.Game.Arena;

public sealed class LevelFileTests : IDisposable
{
    private static readonly LevelData Level = new LevelData([
        new(0, new(-3.75f, 1.25f), 15, new(-12.5f, 2.5f)),
        new(TileKind.Wheel, new(1 / 3f, 7), 359.9f, Vector2.One),
        new(18, new(1, 2), 0, new(1, -1)),
    ])
        .WithSpawn(new(0, 12.8289f))
        .WithWater(2)
        .WithSky(new(51, 102, 153), new(1, 2, 3));

    private readonly string folder = Directory.CreateTempSubdirectory().FullName;
    private readonly LevelFolder levels;

    public LevelFileTests() => (levels = new(folder)).Refresh();

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void A_level_comes_back_as_it_was_under_its_name()
    {
        levels.Save("Tháp gỗ 2", LevelData.Empty);
        levels.Save("Tháp gỗ 2", Level);
        levels.Save("alpha", LevelData.Empty);
        levels.Save("Zoo", LevelData.Empty);
        var again = new LevelFolder(folder);
        again.Refresh();
        Assert.Equal(["alpha", "Tháp gỗ 2", "Zoo"], again.Names);
        Assert.Equal(Level, again.Load("Tháp gỗ 2"));
        Assert.Equal((new Vector2(0, 12.8289f), 2, (new Color(51, 102, 153), new Color(1, 2, 3))), (Level.Spawn, Level.Water, Level.Sky));
        Assert.True(again.IsTaken("ALPHA"));
        again.Delete("alpha");
        again.Refresh();
        Assert.Equal(["Tháp gỗ 2", "Zoo"], again.Names);
    }

    [Fact]
    public void Letters_with_marks_stand_where_those_without_do()
    {
        string[] names = ["1", "an", "Ánh", "BÒ", "bò 2", "cá", "Đá", "Ếch", "İzmir", "Zoo", "Ям"];
        foreach (var name in names.Reverse())
            levels.Save(name, Level);
        levels.Refresh();
        Assert.Equal(names, levels.Names);
    }

    [Theory]
    [InlineData("")]
    [InlineData("..")]
    [InlineData("../escape")]
    [InlineData("a\\b")]
    [InlineData("C:x")]
    [InlineData(" padded")]
    [InlineData("dot.")]
    [InlineData("line\nbreak")]
    [InlineData("con")]
    [InlineData("LPT1")]
    [InlineData("a name that is far too long for any list")]
    public void What_is_no_plain_name_reaches_no_file(string name)
    {
        Assert.False(LevelFolder.IsName(name));
        Assert.Throws<IOException>(() => levels.Save(name, Level));
        Assert.Throws<IOException>(() => levels.Load(name));
        Assert.Empty(Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories));
    }

    [Theory]
    [InlineData("level 1 of 1\n999 0 0 0 1 1\n")]
    [InlineData("level 1 of 1\n-1 0 0 0 1 1\n")]
    [InlineData("level 1 of 1\n0 NaN 0 0 1 1\n")]
    [InlineData("level 1 of 1\n0 0 1e30 0 1 1\n")]
    [InlineData("level 1 of 1\n0 0 0 Infinity 1 1\n")]
    [InlineData("level 1 of 1\n0 0 0 0 0 1\n")]
    [InlineData("level 1 of 1\n0 0 0 0 1 9999\n")]
    [InlineData("level 1 of 1\n13 0 0 0 4 4\n")]
    [InlineData("level 1 of 1\n0 0 0 0 1\n")]
    [InlineData("")]
    public void What_has_no_sound_piece_is_refused(string text) => Assert.Throws<FormatException>(() => LevelFile.Read(text));

    [Fact]
    public void A_flipped_bit_costs_one_piece()
    {
        var whole = Encoding.UTF8.GetBytes(LevelFile.Write(Level));
        for (var bit = 0; bit < 8 * whole.Length; bit++)
        {
            var damaged = (byte[])whole.Clone();
            damaged[bit / 8] ^= (byte)(1 << bit % 8);
            var level = LevelFile.Read(Encoding.UTF8.GetString(damaged));
            var (left, all) = (Level.Tiles.Intersect(level.Tiles).Count(), Level.Tiles.Length);
            Assert.True(left >= all - 1, $"{all - left} of {all} pieces are lost after bit {bit % 8} of the letter {bit / 8} was flipped.");
        }
    }

    [Theory]
    [InlineData("level 1 of 3\n0 0 0 0 1 1\n0 5 0 0 one 1\n0 9 0 0 1 1\n", 2, 1)]
    [InlineData("level 1 of 3\n0 0 0 0 1 1\n0 5", 1, 2)]
    [InlineData("level 1 of 3\r\n0 0 0 0 1 1\r\n\r\n0 5 0 0 1 1\r\n0 9 0 0 1 1", 3, 0)]
    public void What_is_missing_of_a_damaged_level_is_counted(string text, int left, int missing)
    {
        var level = LevelFile.Read(text);
        Assert.Equal((left, missing), (level.Tiles.Length, level.Missing));
    }

    [Fact]
    public void Ten_thousand_damaged_files_do_no_harm()
    {
        levels.Save("good", Level);
        var whole = Directory.GetFiles(folder, "good*", SearchOption.AllDirectories).Single();
        var (sound, bad, chance) = (File.ReadAllBytes(whole), whole.Replace("good", "bad"), new Random(5));
        var (read, refused) = (0, 0);
        for (var i = 0; i < 10_000; i++)
        {
            File.WriteAllBytes(bad, Damage(sound, chance));
            try
            {
                var level = levels.Load("bad");
                Assert.All(level.Tiles, tile => Assert.True(tile.IsSound));
                if (read++ % 200 != 0)
                    continue;
                using var world = BrivoGame.Create();
                using var visit = world.Enter();
                world.Spawn(new SceneObject("camera") { new Camera() });
                world.Spawn(new Brivo.Arena.Level(Arenas.FirstOwn, "damaged", level).Build());
                world.Play(0.1f);
            }
            catch (FormatException)
            {
                refused++;
            }
        }
        Assert.True(read > 5000 && refused > 100, $"{read} read, {refused} refused");
        Assert.Equal(sound, File.ReadAllBytes(whole));
        Assert.Equal(2, Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Length);
    }

    /// <summary>Cuts it off, changes some of its bytes, doubles a part of it or writes noise.</summary>
    private static byte[] Damage(byte[] sound, Random chance)
    {
        var file = sound.ToArray();
        switch (chance.Range(0, 4))
        {
            case 0:
                return file[..chance.Range(0, file.Length)];
            case 1:
                for (var changes = chance.Range(1, 4); changes > 0; changes--)
                    file[chance.Range(0, file.Length)] = (byte)chance.Range(0, 256);
                return file;
            case 2:
                // Only digits, so that it still looks like a level.
                var places = Enumerable.Range(0, file.Length).Where(place => char.IsAsciiDigit((char)file[place])).ToArray();
                file[chance.Pick(places)] = (byte)chance.Range('0', '9' + 1);
                return file;
            default:
                var from = chance.Range(0, file.Length);
                return [.. file[..from], .. file[chance.Range(0, from + 1)..]];
        }
    }
}
