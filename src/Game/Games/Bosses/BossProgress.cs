namespace Brivo.Games;

/// <summary>How far the player has come with the bosses. Each series keeps its place while he fights in another.</summary>
public static class BossProgress
{
    /// <summary>The fight that comes next, from 0. After the last boss that is the first again.</summary>
    public static int Next => Saves.Get(StoreKey.BossNext, Beaten) is var next && next >= 0 && next < BossFights.Count ? next : 0;

    /// <summary>How many series he may fight in: all that he has won, and one more.</summary>
    public static int OpenSeries => Math.Min(Beaten / BossSeries.FightCount + 1, BossFights.Series.Length);

    private static Saves Saves => World.Current.Saves;

    /// <summary>How many bosses he has beaten, counted from the first.</summary>
    private static int Beaten => Math.Max(0, Saves.Get(StoreKey.BossProgress, 0));

    /// <summary>In each series, how many bosses are beaten in a row.</summary>
    private static int[] Places =>
        [.. Saves.GetList<int>(StoreKey.BossPlaces, []).Concat(new int[BossFights.Series.Length]).Take(BossFights.Series.Length)];

    /// <summary>The fight with which a series goes on, counted from 0 like the series.</summary>
    public static int NextIn(int series) =>
        Next / BossSeries.FightCount == series
            ? Next
            : BossSeries.FightCount * series + Math.Clamp(Places[series], 0, BossSeries.FightCount - 1);

    /// <summary>Names the fight that comes next. Closing the program changes nothing about it.</summary>
    public static void GoTo(int fight)
    {
        var places = Places;
        places[Next / BossSeries.FightCount] = Next % BossSeries.FightCount;
        Saves.SetList(StoreKey.BossPlaces, places);
        Saves.Set(StoreKey.BossNext, fight);
        Saves.FlushAside();
    }

    /// <summary>The fight after this one is open now, for good.</summary>
    public static void Win(BossFight fight)
    {
        Saves.Raise(StoreKey.BossProgress, fight.Number + 1);
        if (fight.Place < BossSeries.FightCount - 1)
        {
            GoTo(fight.Number + 1);
            return;
        }
        // Whoever comes back to a series that he has won begins it anew.
        GoTo(fight.Number - fight.Place);
        GoTo(fight.IsLast ? 0 : NextIn((fight.Number + 1) / BossSeries.FightCount));
    }
}
