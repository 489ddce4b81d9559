namespace Brivo.Sound;

/// <summary>The music of the matches, by track number.</summary>
public static class MatchMusic
{
    /// <summary>0 duels, 1 brawls, 2 games and battle modes, 3 boss fights, 4 survival, 5 to 10 arenas with music of their own: over the clouds, on the road, on paper, at the fair, in a stadium, at night.</summary>
    private static readonly Clip[] Tracks =
    [
        Music.Duel,
        Music.Brawl,
        Music.Games,
        Music.Boss,
        Music.Survival,
        Music.Clouds,
        Music.Road,
        Music.Paper,
        Music.Fair,
        Music.Stadium,
        Music.Night,
    ];

    /// <summary>The references of the tracks, by number.</summary>
    public static string[] References { get; } = [.. Tracks.Select(track => track.Name)];

    public static Clip Duel => Tracks[0];

    public static void Register(Assets assets)
    {
        foreach (var track in Tracks)
            assets.Add(track.Name, () => track);
    }
}
