using System.Globalization;

namespace Brivo.Profile;

/// <summary>Coins for watching an advert, so many times. Then the player waits until it is full again, also while the game is closed.</summary>
/// <param name="name">In the store.</param>
/// <param name="count">How often it pays until the wait begins.</param>
public sealed class TimedReward(LocalProfile own, string name, int coins, int count, TimeSpan wait)
{
    /// <summary>Coins of the one that pays several times in a row.</summary>
    public const int RepeatedCoins = 50;

    private int used = Math.Clamp(own.World.Saves.Get(StoreKey.RewardsUsed(name), 0), 0, count);

    /// <summary>When the wait began.</summary>
    private long since = long.TryParse(own.World.Saves.Get(StoreKey.RewardSince(name), ""), CultureInfo.InvariantCulture, out var ticks)
        ? ticks
        : 0;

    /// <summary>What the clock says.</summary>
    public Func<DateTime> Now { get; init; } = static () => DateTime.Now;

    public int Coins => coins;

    public int Count => count;

    /// <summary>How often it still pays now.</summary>
    public int Left =>
        used < count ? count - used
        : Wait > TimeSpan.Zero ? 0
        : count;

    /// <summary>Until it is full again. A clock put back before its beginning ends it: nobody waits for years.</summary>
    public TimeSpan Wait
    {
        get
        {
            if (used < count)
                return TimeSpan.Zero;
            var passed = Now().Ticks - since;
            return passed < 0 || passed >= wait.Ticks ? TimeSpan.Zero : new(wait.Ticks - passed);
        }
    }

    /// <summary>From the small one that is soon back to the one that pays five times.</summary>
    public static TimedReward[] All(LocalProfile own) =>
        [
            new(own, "25", 25, 1, TimeSpan.FromMinutes(10)),
            new(own, "50", 50, 1, TimeSpan.FromMinutes(30)),
            new(own, "75", 75, 1, TimeSpan.FromHours(2)),
            new(own, "5x50", RepeatedCoins, 5, TimeSpan.FromHours(6)),
        ];

    /// <summary>Pays the player, if there is something left.</summary>
    public bool Collect()
    {
        if (Left == 0)
            return false;
        used = count - Left + 1;
        var store = own.World.Saves;
        store.Set(StoreKey.RewardsUsed(name), used);
        if (used == count)
        {
            since = Now().Ticks;
            store.Set(StoreKey.RewardSince(name), since.ToString(CultureInfo.InvariantCulture));
        }
        own.Gain(coins);
        return true;
    }
}
