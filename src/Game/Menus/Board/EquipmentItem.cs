using Brivo.Fighters;
using Brivo.Profile;
using Brivo.Weapons;

namespace Brivo.Menus;

/// <summary>A weapon, a look or a colour: something that a player owns, or can get.</summary>
/// <param name="Owned">Where it is kept.</param>
/// <param name="Index">Its place there, and its number less 1.</param>
internal sealed record EquipmentItem(Flags Owned, int Index, Price Price, string Picture = "", string Title = "")
{
    public int Number => Index + 1;

    public bool IsOwned => Owned[Index];

    public static EquipmentItem[] Weapons(Unlockables unlocks) =>
        Sorted(
            Weapon.All.Select(weapon => new EquipmentItem(
                unlocks.Weapons,
                weapon.Number - 1,
                Price.OfWeapon(weapon.Number),
                weapon.Picture,
                weapon.Title
            ))
        );

    public static EquipmentItem[] Looks(Unlockables unlocks) =>
        Sorted(
            Look.All.Select(look => new EquipmentItem(unlocks.Looks, look.Number - 1, Price.OfLook(look.Number), look.Name, look.Title))
        );

    public static EquipmentItem Colour(Unlockables unlocks, int place) => new(unlocks.Colours, place, Price.OfColour(place));

    /// <summary>What is owned comes first, then what comes next.</summary>
    private static EquipmentItem[] Sorted(IEnumerable<EquipmentItem> wares) =>
        [.. wares.OrderBy(static ware => ware.IsOwned ? 0 : 1 + ware.Price.Coins)];
}
