namespace Brivo.Arena;

/// <summary>The arenas that players have built. They come and go while the game runs, and their numbers shift, so choices remember them by name.</summary>
public sealed class OwnArenas : Component
{
    public LevelFolder Files { get; private set; } = null!;

    /// <summary>In the order of their names.</summary>
    public IReadOnlyList<ArenaPlan> Plans { get; private set; } = [];

    /// <summary>Looks what levels there are. One that can't be read is left as it is, and left out.</summary>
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
        var plans = new List<ArenaPlan>();
        foreach (var name in Files.Names)
            if (Read(name) is { } level)
                plans.Add(new Level(Arenas.FirstOwn + plans.Count, name, level));
        Plans = plans;
    }

    /// <summary>None where it is no sound level.</summary>
    public LevelData? Read(string name)
    {
        try
        {
            return Files.Load(name);
        }
        catch (Exception error) when (error is FormatException or IOException or UnauthorizedAccessException)
        {
            World.Log.Warn($"The level '{name}' can't be read: {error.Message}");
            return null;
        }
    }

    protected override void OnCreate()
    {
        World.Share(this);
        Files = new(World.Folder);
        Refresh();
    }
}
