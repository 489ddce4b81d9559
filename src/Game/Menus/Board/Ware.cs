using Brivo.Fighter;
using Brivo.Profile;
using Brivo.Weapons;

namespace Brivo.Menus;

/// <summary>A weapon, a look or a colour: something that a player owns, or can get.</summary>
/// <param name="Owned">Where it is kept.</param>
/// <param name="Index">Its place there, and its number less 1.</param>
internal sealed record Ware(Flags Owned, int Index, Price Price, string Picture = "", string Title = "")
{
    public int Number => Index + 1;

    public bool IsOwned => Owned[Index];

    public static Ware[] Weapons(Unlockables unlocks) => Sorted(Weapon.All.Select(weapon => new Ware(unlocks.weapon, weapon.Number - 1, Price.OfWeapon(weapon.Number), weapon.Picture, weapon.Title)));

    public static Ware[] Looks(Unlockables unlocks) => Sorted(Look.All.Select(look => new Ware(unlocks.skin, look.Number - 1, Price.OfLook(look.Number), look.Name, look.Title)));

    public static Ware Colour(Unlockables unlocks, int place) => new(unlocks.color, place, Price.OfColour(place));

    /// <summary>What is owned comes first, then what comes next.</summary>
    private static Ware[] Sorted(IEnumerable<Ware> wares) => [.. wares.OrderBy(static ware => ware.IsOwned ? 0 : 1 + ware.Price.Coins)];
}
