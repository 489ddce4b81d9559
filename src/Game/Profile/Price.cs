using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Profile;

/// <summary>What opens a weapon, a look or a colour: coins, and a level. A player who wins now and then gets something new every few matches, and has wishes left for weeks.</summary>
/// <param name="ForAdvert">It can also be had for watching an advert.</param>
public sealed record Price(int Coins, int Level = 0, bool ForAdvert = false)
{
    /// <summary>Of a second landscape behind the menu.</summary>
    public static readonly Price Background = new(500);

    /// <summary>Of a mini-game or a battle mode.</summary>
    public static readonly Price Game = new(100);

    private static readonly Price Free = new(0);

    /// <summary>Weapons in the order in which they open; each costs a little more than the one before.</summary>
    private static readonly int[] LaterWeapons =
    [
        .. Weapon.All.Select(static weapon => weapon.Number).Where(static number => number > Unlockables.FirstWeapons),
    ];

    public static Price OfWeapon(int number) =>
        Array.IndexOf(LaterWeapons, number) is >= 0 and var place ? new(Dearer(20, place, 5), place / 2, IsForAdvert(place)) : Free;

    /// <param name="number">1 is none.</param>
    public static Price OfLook(int number) =>
        number <= Unlockables.FirstLooks ? Free : new(Dearer(12, number - Unlockables.FirstLooks, 3), ForAdvert: IsForAdvert(number));

    /// <param name="place">In the order of <see cref="ColourCode.All"/>.</param>
    public static Price OfColour(int place) => ColourCode.All[place] == Outfit.Ink[0] ? Free : new(Round(10 + 2 * place));

    /// <summary>Every fifth is.</summary>
    private static bool IsForAdvert(int place) => place % 5 == 3;

    /// <summary>Each step up is a little higher than the one before: the first things come soon, the last are worth saving for.</summary>
    private static int Dearer(int first, int place, int step) => Round(first + step * place * (30 + place) / 30);

    private static int Round(int coins) => (coins + 4) / 5 * 5;
}
