namespace Brivo.Arena;

/// <summary>An arena that a player has built.</summary>
public static class Level
{
    /// <summary>Everything in it, ready for play.</summary>
    public static SceneObject Build(SaveData level) => new("Level")
    {
        new backgroundTile { Sky = level.Sky },
        Surroundings(level.Water),
        Assembly.Build(level),
    };

    /// <summary>What lies around every level: towers of blocks on the horizon, and a sea.</summary>
    public static SceneObject Surroundings(int water) => new("Surroundings")
    {
        Scenery.Ridge("level-far", foot: -6, height: 7, speed: 0.92f),
        Scenery.Bottom("level-near", foot: -9, height: 6, speed: 0.82f),
        backgroundMapEdit.Build(water),
    };
}
