namespace Brivo.Arena;

/// <summary>The levels on this device: a file for each, in a folder of their own, named like the level.</summary>
/// <param name="folder">That of the player's data; without one nothing can be kept.</param>
public sealed class LevelFolder(string? folder)
{
    /// <summary>Letters of a name.</summary>
    public const int LongestName = 24;

    /// <summary>What some systems don't take in names, or take for something else.</summary>
    private const string Forbidden = "/\\:*?\"<>|";

    private static readonly string[] Devices =
    [
        "CON",
        "PRN",
        "AUX",
        "NUL",
        .. Enumerable.Range(1, 9).SelectMany(number => (string[])[$"COM{number}", $"LPT{number}"]),
    ];

    /// <summary>Letters with marks, each behind the one by which it is listed. The system isn't asked: there every language has an order of its own.</summary>
    private static readonly string[] Marked = (
        "aàáảãạăằắẳẵặâầấẩẫậäåāą cçćč dđď eèéẻẽẹêềếểễệëēėęě gğ iìíỉĩịîïīįıİ lłľ nñńň "
        + "oòóỏõọôồốổỗộơờớởỡợöøő rř sśšşș tťț uùúủũụưừứửữựûüūůűų yỳýỷỹỵÿ zźżž"
    ).Split(' ');

    private readonly string? levels = folder == null ? null : Path.Combine(folder, "Levels");
    private UnfinishedLevel? unfinished;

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
                .OrderBy(Plain, StringComparer.Ordinal)
                .ThenBy(name => name, StringComparer.OrdinalIgnoreCase)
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

    /// <summary>Keeps the level on the drawing board, apart from the others; none: nothing of it is unsaved any more.</summary>
    /// <param name="name">Of the level that it will be; empty where it has none yet.</param>
    public void KeepUnfinished(string name, LevelData? level)
    {
        if (levels != null)
            (unfinished ??= UnfinishedLevel.Claim(levels)).Keep(name, level);
    }

    /// <summary>What was kept when the game was broken off.</summary>
    /// <param name="damaged">Where its file lies now, if that was damaged.</param>
    public (string Name, LevelData Level)? Unfinished(out string? damaged)
    {
        damaged = null;
        if (levels == null)
            return null;
        var found = (unfinished ??= UnfinishedLevel.Claim(levels)).Read();
        damaged = unfinished.SetAside;
        return found;
    }

    /// <summary>Nobody builds any more: what is unfinished is there for whoever does next.</summary>
    public void LetGo()
    {
        unfinished?.Dispose();
        unfinished = null;
    }

    /// <summary>In small letters without marks.</summary>
    private static string Plain(string name) =>
        string.Concat(name.ToLowerInvariant().Select(letter => Marked.FirstOrDefault(same => same.Contains(letter))?[0] ?? letter));

    private string PathOf(string name) =>
        levels != null && IsName(name)
            ? Path.Combine(levels, name + LevelFile.Extension)
            : throw new IOException($"'{name}' is no name of a level.");
}
