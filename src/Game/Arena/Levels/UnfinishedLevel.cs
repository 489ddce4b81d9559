namespace Brivo.Arena;

/// <summary>Work that no level's file has yet, kept beside the levels. Each running copy of the game has a place of its own for it, until this is disposed of.</summary>
internal sealed class UnfinishedLevel : IDisposable
{
    /// <summary>More copies of the game than anybody builds in.</summary>
    private const int Places = 20;

    private readonly string folder,
        extension;

    /// <summary>As long as it is open, no other copy takes the place.</summary>
    private readonly FileStream claim;

    /// <summary>The files that hold the work, or held it before.</summary>
    private List<string> files = [];

    private UnfinishedLevel(string folder, string extension) =>
        (this.folder, this.extension, claim) = (
            folder,
            extension,
            new(
                Path.Combine(folder, extension + ".turn"),
                FileMode.OpenOrCreate,
                FileAccess.Write,
                FileShare.None,
                bufferSize: 0,
                FileOptions.DeleteOnClose
            )
        );

    /// <summary>What was damaged, and lies aside now; none: nothing.</summary>
    public string? SetAside { get; private set; }

    /// <summary>Takes a place that is free, rather one in which a copy that was broken off has left something.</summary>
    public static UnfinishedLevel Claim(string folder)
    {
        Directory.CreateDirectory(folder);
        var places = Enumerable.Range(1, Places).Select(static place => place == 1 ? ".unfinished" : $".unfinished-{place}");
        foreach (var place in places.OrderBy(place => Directory.GetFiles(folder, "*" + place).Length == 0))
            try
            {
                return new(folder, place);
            }
            catch (IOException) when (File.Exists(Path.Combine(folder, place + ".turn"))) { }
        throw new IOException("Too many copies of the game are building.");
    }

    /// <summary>The last work that was left here, as far as it can be read. A damaged file is set aside.</summary>
    public (string Name, LevelData Level)? Read()
    {
        (string, LevelData)? found = null;
        foreach (var file in Directory.GetFiles(folder, "*" + extension).OrderByDescending(File.GetLastWriteTimeUtc))
            try
            {
                var level = LevelFile.Load(file);
                if (level.Missing > 0)
                    SetAside = LevelFile.Save(file, level);
                files.Add(file);
                found ??= (Path.GetFileNameWithoutExtension(file), level);
            }
            catch (FormatException)
            {
                SetAside = $"{file}.unreadable-{DateTime.UtcNow:yyyyMMdd-HHmmss-fff}";
                File.Move(file, SetAside);
            }
        return found;
    }

    /// <param name="name">Of the level that it will be; empty where it has none yet.</param>
    /// <param name="level">None: there is no such work any more.</param>
    public void Keep(string name, LevelData? level)
    {
        var kept = Path.Combine(folder, name + extension);
        if (level != null)
            LevelFile.Save(kept, level);
        // The one before goes only now: on a full disk it is all that there is.
        foreach (var old in files)
            if (level == null || old != kept)
                File.Delete(old);
        files = level == null ? [] : [kept];
    }

    public void Dispose() => claim.Dispose();
}
