namespace Brivo.Arena;

/// <summary>Marks what can be wiped away.</summary>
public sealed class Effacable : Component;

/// <summary>Marks what portals carry and electricity spares.</summary>
public sealed class teleportable : Component;

/// <summary>Descriptions of levels, in the code of those who play them.</summary>
public sealed class LevelData(params string[] levels)
{
    public string[] levels { get; } = levels;
}
