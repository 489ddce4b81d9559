namespace Brivo.Profile;

/// <summary>What the player earns, and what he spends. It lies in the saves and nowhere else.</summary>
public sealed partial class LocalProfile
{
    public int Coins
    {
        get => Counted(StoreKey.Coins);
        set => CountTo(StoreKey.Coins, value);
    }

    public int Experience
    {
        get => Counted(StoreKey.Experience);
        set => CountTo(StoreKey.Experience, value);
    }

    public int Level => PlayerLevel.Of(Experience);

    public int MatchesPlayed
    {
        get => Counted(StoreKey.GamesPlayed);
        private set => CountTo(StoreKey.GamesPlayed, value);
    }

    /// <summary>Of the matches that pay coins twice, how many come after the next one; −1: there is none.</summary>
    public int DoubleCoinMatches
    {
        get => Counted(StoreKey.BonusCoins, -1);
        set => World.Saves.Set(StoreKey.BonusCoins, value);
    }

    /// <summary>Of the matches that pay experience twice, how many come after the next one; −1: there is none.</summary>
    public int DoubleExperienceMatches
    {
        get => Counted(StoreKey.BonusExperience, -1);
        set => World.Saves.Set(StoreKey.BonusExperience, value);
    }

    /// <summary>Counts a match and pays for it, twice as much while a bonus lasts; returns what was paid. Nothing is where that takes a network and there is none.</summary>
    public MatchGains Earn(MatchGains gains)
    {
        var paid = Services.Pays
            ? gains with
            {
                Coins = Doubled(gains.Coins, StoreKey.BonusCoins),
                Experience = Doubled(gains.Experience, StoreKey.BonusExperience),
            }
            : gains with
            {
                Coins = 0,
                Experience = 0,
            };
        Coins += paid.Coins;
        Experience += paid.Experience;
        MatchesPlayed++;
        World.Saves.FlushAside();
        return paid;
    }

    /// <summary>Gives the player coins, and stores with them whatever else he has got since the last time.</summary>
    public void Gain(int reward)
    {
        Coins += reward;
        World.Saves.Flush();
    }

    /// <summary>What he lacks for a price, if anything, also where another copy of the game has just spent it.</summary>
    public int Lacks(int price)
    {
        World.Saves.Refresh();
        return Math.Max(0, price - Coins);
    }

    /// <summary>Takes the price of something and hands it over, both in one write.</summary>
    /// <param name="owned">Where the thing is kept; none: he pays for another try.</param>
    /// <returns>It is stored. If not, he has paid nothing and has got nothing.</returns>
    public bool Pay(int price, Flags? owned = null, int index = 0)
    {
        HandOver(true);
        Coins -= price;
        World.Saves.Flush();
        if (!World.Saves.Failing)
            return true;
        HandOver(false);
        Coins += price;
        return false;

        void HandOver(bool his)
        {
            if (owned != null)
                owned[index] = his;
        }
    }

    /// <summary>So many more matches pay twice.</summary>
    public void Double(int coinMatches, int experienceMatches)
    {
        DoubleCoinMatches += coinMatches;
        DoubleExperienceMatches += experienceMatches;
        World.Saves.Flush();
    }

    /// <summary>A match that pays nothing of a kind uses up none of the matches in which that is doubled.</summary>
    /// <param name="bonus">Where those matches are counted.</param>
    private int Doubled(int gain, string bonus)
    {
        var matches = Counted(bonus, -1);
        if (matches < 0 || gain == 0)
            return gain;
        World.Saves.Set(bonus, matches - 1);
        return 2 * gain;
    }

    /// <summary>What another copy of the game adds meanwhile isn't lost.</summary>
    private void CountTo(string key, int value) => World.Saves.Add(key, value - World.Saves.Get(key, 0));
}
