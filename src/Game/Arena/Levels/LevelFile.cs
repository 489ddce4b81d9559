using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Brivo.Arena;

/// <summary>How a level is written: a head with the version and the number of pieces, then a line for each: kind, place, turn, width and height.</summary>
public static partial class LevelFile
{
    public const string Extension = ".level";

    private const int Version = 1;

    /// <summary>Bytes that no sound level needs.</summary>
    private const int Longest = 100 * LevelData.Most;

    /// <summary>Nobody sees whether a piece is moved by that.</summary>
    private const float Nothing = 0.00001f;

    /// <summary>Writes beside the old file and then takes its place, so that there is always a whole one.</summary>
    /// <returns>Where the old one lies now, if it was damaged; otherwise it is gone.</returns>
    public static string? Save(string path, LevelData level)
    {
        var fresh = path + ".new";
        using (var file = File.Create(fresh))
        {
            file.Write(Encoding.UTF8.GetBytes(Write(level)));
            file.Flush(flushToDisk: true);
        }
        if (!File.Exists(path) || IsWhole(path))
        {
            File.Move(fresh, path, overwrite: true);
            return null;
        }
        var aside = $"{path}.unreadable-{DateTime.UtcNow:yyyyMMdd-HHmmss-fff}";
        File.Replace(fresh, path, aside);
        return aside;
    }

    /// <summary>All pieces that can still be read; a file without any is a <see cref="FormatException"/>.</summary>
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

    /// <inheritdoc cref="Load"/>
    public static LevelData Read(string text)
    {
        var lines = text.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        // Whatever can't be in a figure ends a line, too: it may be a damaged break.
        TileData[] pieces = [.. NoFigures().Split(text).Select(Piece).OfType<TileData>().Take(LevelData.Most)];
        if (pieces.Length == 0 && (lines.Length != 1 || lines[0] != Head(0)))
            throw new FormatException($"No line of it is a piece: '{text[..Math.Min(text.Length, 60)]}'.");
        // Of a file that was cut off, only the head knows how long it was.
        var promised =
            int.TryParse(lines[0].Split(' ')[^1], CultureInfo.InvariantCulture, out var count) && count <= LevelData.Most ? count : 0;
        return new([.. pieces]) { Missing = Math.Max(0, Math.Max(promised, lines.Length - 1) - pieces.Length) };
    }

    private static string Head(int pieces) => $"level {Version} of {pieces}";

    private static bool IsWhole(string path)
    {
        try
        {
            return Load(path).Missing == 0;
        }
        catch (FormatException)
        {
            return false;
        }
    }

    /// <summary>None where the line makes no sense.</summary>
    private static TileData? Piece(string line)
    {
        var figures = line.Split(' ');
        if (figures.Length == 6 && int.TryParse(figures[0], CultureInfo.InvariantCulture, out var id))
        {
            var n = Array.ConvertAll(figures[1..], Number);
            var tile = new TileData(id, new(n[0], n[1]), TileData.Wrap(n[2]), new(n[3], n[4]));
            if (tile.IsSound)
                return tile;
        }
        return null;
    }

    [GeneratedRegex("[^-+.0-9Ee ]+")]
    private static partial Regex NoFigures();

    /// <summary>What is no number becomes one that no sound piece has, and next to nothing becomes nothing: physics would divide by it.</summary>
    private static float Number(string text) =>
        !float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? float.NaN
        : Math.Abs(number) < Nothing ? 0
        : number;
}
