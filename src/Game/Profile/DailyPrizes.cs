using Brivo.Weapons;

namespace Brivo.Profile;

/// <summary>A prize a day, seven in a row and then from the first again. A day is one of the player's own clock, and none comes twice, wherever the clock is put.</summary>
public sealed class DailyPrizes(LocalProfile own)
{
    /// <summary>Days by which a clock may be put ahead. What was taken later still was taken by a clock that went wrong: it counts as today's, too, and nobody waits until then.</summary>
    private const int DaysAhead = 7;

    /// <summary>In coins; a weapon's place is paid in coins to whoever has it.</summary>
    private static readonly DailyPrize[] Prizes =
    [
        new(25),
        new(40),
        new(60),
        new(120, WeaponKind.Trident),
        new(120, WeaponKind.Claws),
        new(120, WeaponKind.Yoyo),
        new(250),
    ];

    /// <summary>What the clock says.</summary>
    public Func<DateTime> Now { get; init; } = static () => DateTime.Now;

    /// <summary>The day whose prize comes next, from 0.</summary>
    public int Next => Taken % Prizes.Length;

    /// <summary>The row is the player's first, and the only one that brings weapons: from then on he has them.</summary>
    public bool IsFirstRow => Taken <= Prizes.Length;

    public static IReadOnlyList<DailyPrize> All => Prizes;

    /// <summary>One waits.</summary>
    public bool IsPrizeWaiting
    {
        get
        {
            var store = own.World.Saves;
            var early = store.Get<int[]>(StoreKey.EarlyPrizes, []);
            if (store.Get(StoreKey.PrizeDate, 0) is var last && last > Today + DaysAhead)
            {
                store.SetList(StoreKey.EarlyPrizes, early.Append(last));
                store.Set(StoreKey.PrizeDate, Today);
            }
            return Today > store.Get(StoreKey.PrizeDate, 0) && !early.Contains(Today);
        }
    }

    /// <summary>Whoever knows how to fight hasn't seen them yet.</summary>
    public bool AreNews =>
        own.World.Preferences.GetInt(StoreKey.TutorialDone) != 0 && own.World.Preferences.GetInt(StoreKey.PrizesSeen) == 0;

    /// <summary>So many the player has taken.</summary>
    private int Taken => Math.Max(0, own.World.Saves.Get(StoreKey.PrizeDay, 0));

    private int Today => DateOnly.FromDateTime(Now()).DayNumber;

    /// <summary>The player sees them.</summary>
    public void Show() => own.World.Preferences.Set(StoreKey.PrizesSeen, 1);

    /// <summary>The player gets today's prize.</summary>
    /// <returns>What he got; none if he had it already.</returns>
    public DailyPrize? Claim()
    {
        if (!IsPrizeWaiting)
            return null;
        var prize = Prizes[Next];
        if (prize.Weapon is { } weapon && Weapon.Find((int)weapon) != null && !own.Unlocks.Weapons[(int)weapon - 1])
        {
            own.Unlocks.Weapons[(int)weapon - 1] = true;
            prize = prize with { Coins = 0 };
        }
        else
            prize = prize with { Weapon = null };
        var store = own.World.Saves;
        store.Set(StoreKey.PrizeDay, Taken + 1);
        store.Set(StoreKey.PrizeDate, Today);
        own.Gain(prize.Coins);
        return prize;
    }
}

/// <param name="Coins">Also instead of a weapon that the player has.</param>
public sealed record DailyPrize(int Coins, WeaponKind? Weapon = null);
