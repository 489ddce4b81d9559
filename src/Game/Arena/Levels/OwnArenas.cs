namespace Brivo.Arena;

/// <summary>The arenas that players have built. They come and go while the game runs, and their numbers shift, so choices remember them by name.</summary>
public sealed class OwnArenas : Component
{
    public LevelFolder Files { get; private set; } = null!;

    /// <summary>In the order of their names.</summary>
    public IReadOnlyList<ArenaPlan> Plans { get; private set; } = [];

    /// <summary>What is wrong with those that can't be read, or not whole.</summary>
    public IReadOnlyDictionary<string, string> Damaged { get; private set; } = new Dictionary<string, string>();

    /// <summary>Looks what levels there are. One that can't be read is left as it is.</summary>
    public void Refresh()
    {
        try
        {
            GivenLevels.Give(World, Files);
            Files.Refresh();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            World.Log.Error($"The levels can't be listed: {error.Message}");
        }
        var (plans, damaged) = (new List<ArenaPlan>(), new Dictionary<string, string>());
        foreach (var name in Files.Names)
        {
            if (Read(name, out var why) is { } level)
                plans.Add(new Level(Arenas.FirstOwn + plans.Count, name, level));
            if (why != "")
                damaged[name] = why;
        }
        (Plans, Damaged) = (plans, damaged);
    }

    /// <summary>All that can be read of a level, if anything.</summary>
    /// <param name="why">For the player; empty where it is whole.</param>
    public LevelData? Read(string name, out string why)
    {
        why = "";
        try
        {
            var level = Files.Load(name);
            if (level.Missing > 0)
            {
                World.Log.Warn($"The level '{name}' is damaged: {level.Missing} pieces can't be read.");
                why = Missing(level.Missing);
            }
            return level;
        }
        catch (Exception error) when (error is FormatException or IOException or UnauthorizedAccessException)
        {
            World.Log.Warn($"The level '{name}' can't be read: {error.Message}");
            why =
                !LevelFolder.IsName(name) ? Texts.In("NAME NOT ALLOWED", "TÊN KHÔNG HỢP LỆ")
                : error is FormatException ? Texts.In("DAMAGED", "BỊ HỎNG")
                : Texts.In("CAN'T BE OPENED", "KHÔNG MỞ ĐƯỢC");
            return null;
        }
    }

    public static string Missing(int pieces) =>
        Texts.In(pieces == 1 ? "1 PIECE MISSING" : $"{pieces} PIECES MISSING", $"THIẾU {pieces} KHỐI");

    protected override void OnCreate()
    {
        World.Share(this);
        Files = new(World.Folder);
        Refresh();
    }
}
