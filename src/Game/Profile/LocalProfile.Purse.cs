namespace Brivo.Profile;

/// <summary>What the player earns, and what he spends.</summary>
public sealed partial class LocalProfile
{
    /// <summary>Counts a match and pays for it, twice as much while a bonus lasts; returns what was paid. Without a connection nothing is.</summary>
    public MatchGains Earn(MatchGains gains)
    {
        var paid = Services.Online
            ? gains with
            {
                Coins = Doubled(gains.Coins, ref DoubleCoinMatches),
                Experience = Doubled(gains.Experience, ref DoubleExperienceMatches),
            }
            : gains with
            {
                Coins = 0,
                Experience = 0,
            };
        Coins += paid.Coins;
        Experience += paid.Experience;
        Level = PlayerLevel.Of(Experience);
        var store = World.Saves;
        MatchesPlayed = store.Add(StoreKey.GamesPlayed, 1);
        store.Add(StoreKey.Coins, paid.Coins);
        store.Add(StoreKey.Experience, paid.Experience);
        store.Set(StoreKey.BonusCoins, DoubleCoinMatches);
        store.Set(StoreKey.BonusExperience, DoubleExperienceMatches);
        store.FlushAside();
        return paid;
    }

    /// <summary>The next boss fight is open now, for good.</summary>
    /// <param name="fight">The one that was won, from 0.</param>
    public void BossBeaten(int fight)
    {
        World.Saves.Raise(StoreKey.BossProgress, fight + 1);
        SetNextBossFight(fight + 1);
    }

    /// <summary>Names the boss fight that comes next. Closing the program changes nothing about it.</summary>
    public void SetNextBossFight(int fight)
    {
        NextBossFight = fight;
        World.Saves.Set(StoreKey.BossNext, NextBossFight);
        World.Saves.FlushAside();
    }

    /// <summary>Gives the player coins, and stores with them whatever else he has got since the last time.</summary>
    public void Gain(int reward)
    {
        AddCoins(reward);
        World.Saves.Flush();
    }

    /// <summary>What he lacks for a price, if anything, also where another copy of the game has just spent it.</summary>
    public int Lacks(int price)
    {
        var known = Counted(StoreKey.Coins, 0);
        World.Saves.Refresh();
        Coins += Counted(StoreKey.Coins, 0) - known;
        return Math.Max(0, price - Coins);
    }

    /// <summary>Takes the price of something and hands it over, both in one write.</summary>
    /// <param name="owned">Where the thing is kept; none: he pays for another try.</param>
    /// <returns>It is stored. If not, he has paid nothing and has got nothing.</returns>
    public bool Pay(int price, Flags? owned = null, int index = 0)
    {
        HandOver(true);
        AddCoins(-price);
        World.Saves.Flush();
        if (!World.Saves.Failing)
            return true;
        HandOver(false);
        AddCoins(price);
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
        World.Saves.Set(StoreKey.BonusCoins, DoubleCoinMatches += coinMatches);
        World.Saves.Set(StoreKey.BonusExperience, DoubleExperienceMatches += experienceMatches);
        World.Saves.Flush();
    }

    private void AddCoins(int more)
    {
        Coins += more;
        World.Saves.Add(StoreKey.Coins, more);
    }

    /// <summary>A match that pays nothing of a kind uses up none of the matches in which that is doubled.</summary>
    private static int Doubled(int gain, ref int matches)
    {
        if (matches < 0 || gain == 0)
            return gain;
        matches--;
        return 2 * gain;
    }
}
