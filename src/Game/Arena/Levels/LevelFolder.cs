namespace Brivo.Arena;

/// <summary>The levels on this device: a file for each, in a folder of their own, named like the level.</summary>
/// <param name="folder">That of the player's data; without one nothing can be kept.</param>
public sealed class LevelFolder(string? folder)
{
    /// <summary>Letters of a name.</summary>
    public const int LongestName = 24;

    /// <summary>What some systems don't take in names, or take for something else.</summary>
    private const string Forbidden = "/\\:*?\"<>|";

    private const string Aside = ".unfinished";

    private static readonly string[] Devices =
    [
        "CON",
        "PRN",
        "AUX",
        "NUL",
        .. Enumerable.Range(1, 9).SelectMany(number => (string[])[$"COM{number}", $"LPT{number}"]),
    ];

    private readonly string? levels = folder == null ? null : Path.Combine(folder, "Levels");

    /// <summary>Their names in the order of every list.</summary>
    public IReadOnlyList<string> Names { get; private set; } = [];

    /// <summary>Looks what is there.</summary>
    public void Refresh()
    {
        if (levels == null)
            return;
        Directory.CreateDirectory(levels);
        Names =
        [
            .. Directory
                .GetFiles(levels, "*" + LevelFile.Extension)
                .Select(file => Path.GetFileNameWithoutExtension(file))
                .Order(StringComparer.OrdinalIgnoreCase)
                .ThenBy(name => name, StringComparer.Ordinal),
        ];
    }

    /// <summary>It can be the name of a file on any system, and of nothing else.</summary>
    public static bool IsName(string name) =>
        name.Length is > 0 and <= LongestName
        && name.Trim() == name
        && name[0] != '.'
        && name[^1] != '.'
        && !name.Any(letter => char.IsControl(letter) || Forbidden.Contains(letter))
        && !Devices.Contains(name.Split('.')[0], StringComparer.OrdinalIgnoreCase);

    /// <summary>On some systems names that differ in their case are one file.</summary>
    public bool IsTaken(string name) => Names.Contains(name, StringComparer.OrdinalIgnoreCase);

    public void Save(string name, LevelData level)
    {
        Directory.CreateDirectory(levels ?? throw new IOException("There is no folder for levels."));
        LevelFile.Save(PathOf(name), level);
    }

    public LevelData Load(string name) => LevelFile.Load(PathOf(name));

    public void Delete(string name) => File.Delete(PathOf(name));

    /// <summary>Keeps the only unfinished level, apart from the others; none: there is none any more.</summary>
    /// <param name="name">Of the level that it will be; empty where it has none yet.</param>
    public void KeepUnfinished(string name, LevelData? level)
    {
        if (levels == null)
            return;
        var kept = Path.Combine(levels, name + Aside);
        if (level != null)
            LevelFile.Save(kept, level);
        // The one before goes only now: on a full disk it is all that there is.
        foreach (var old in Directory.GetFiles(levels, "*" + Aside))
            if (level == null || old != kept)
                File.Delete(old);
    }

    /// <summary>None where it can't be read, either.</summary>
    public (string Name, LevelData Level)? Unfinished()
    {
        try
        {
            return levels != null && Directory.GetFiles(levels, "*" + Aside) is [var file, ..]
                ? (Path.GetFileNameWithoutExtension(file), LevelFile.Load(file))
                : null;
        }
        catch (Exception error) when (error is FormatException or IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    private string PathOf(string name) =>
        levels != null && IsName(name)
            ? Path.Combine(levels, name + LevelFile.Extension)
            : throw new IOException($"'{name}' is no name of a level.");
}
