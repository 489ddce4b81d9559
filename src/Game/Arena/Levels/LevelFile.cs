using System.Globalization;
using System.Text;

namespace Brivo.Arena;

/// <summary>How a level is written: a head with the version and the number of pieces, then a line for each: kind, place, turn, width and height.</summary>
public static class LevelFile
{
    public const string Extension = ".level";

    private const int Version = 1;

    /// <summary>Bytes that no sound level needs.</summary>
    private const int Longest = 100 * LevelData.Most;

    /// <summary>Writes beside the old file and then takes its place, so that there is always a whole one.</summary>
    public static void Save(string path, LevelData level)
    {
        var fresh = path + ".new";
        using (var file = File.Create(fresh))
        {
            file.Write(Encoding.UTF8.GetBytes(Write(level)));
            file.Flush(flushToDisk: true);
        }
        File.Move(fresh, path, overwrite: true);
    }

    /// <summary>A file that is no sound level is a <see cref="FormatException"/>.</summary>
    public static LevelData Load(string path)
    {
        using var file = File.OpenRead(path);
        if (file.Length > Longest)
            throw new FormatException("It is far too long.");
        using var reader = new StreamReader(file);
        return Read(reader.ReadToEnd());
    }

    public static string Write(LevelData level)
    {
        var text = new StringBuilder(Head(level.Tiles.Length)).Append('\n');
        foreach (var tile in level.Tiles)
            text.Append(
                CultureInfo.InvariantCulture,
                $"{tile.Id} {tile.Position.X} {tile.Position.Y} {tile.Rotation} {tile.Scale.X} {tile.Scale.Y}\n"
            );
        return text.ToString();
    }

    public static LevelData Read(string text)
    {
        var lines = text.TrimEnd().ReplaceLineEndings("\n").Split('\n');
        if (lines.Length > LevelData.Most + 1 || lines[0] != Head(lines.Length - 1))
            throw new FormatException($"Its first line should be '{Head(lines.Length - 1)}'.");
        return new([.. lines.Skip(1).Select(Piece)]);
    }

    private static string Head(int pieces) => $"level {Version} of {pieces}";

    private static TileData Piece(string line)
    {
        var figures = line.Split(' ');
        if (figures.Length == 6 && int.TryParse(figures[0], CultureInfo.InvariantCulture, out var id))
        {
            var n = Array.ConvertAll(figures[1..], Number);
            var tile = new TileData(id, new(n[0], n[1]), n[2], new(n[3], n[4]));
            if (tile.IsSound)
                return tile;
        }
        throw new FormatException($"No piece is '{line[..Math.Min(line.Length, 60)]}'.");
    }

    /// <summary>What is no number becomes one that no sound piece has.</summary>
    private static float Number(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : float.NaN;
}
