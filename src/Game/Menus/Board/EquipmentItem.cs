using Brivo.Fighters;
using Brivo.Profile;
using Brivo.Weapons;

namespace Brivo.Menus;

/// <summary>A weapon, a look or a colour that may be chosen, or bought first.</summary>
/// <param name="Owned">Where it is kept; none: it is free.</param>
/// <param name="Index">Its place there, and its number less 1.</param>
internal sealed record EquipmentItem(Flags? Owned, int Index, Price Price, string Title = "", Look? Look = null, Weapon? Weapon = null)
{
    public int Number => Index + 1;

    public bool IsOwned => Owned?[Index] != false;

    /// <summary>In the colours of whoever chooses it.</summary>
    public Graphic Picture(PlayerChoices player) =>
        Weapon != null
            ? new WeaponPicture(Weapon, player.Team)
            : new LookPicture(Look!, ColourCode.Of(player.Outfit.Colours[0]) ?? Color.Black);

    public static EquipmentItem[] Weapons(MatchChoices choices) =>
        Sorted(
            choices.Weapons.Select(weapon => new EquipmentItem(
                choices.Unlocks?.Weapons,
                weapon.Number - 1,
                Price.OfWeapon(weapon.Number),
                weapon.Title,
                Weapon: weapon
            ))
        );

    public static EquipmentItem[] Looks(MatchChoices choices) =>
        Sorted(
            choices.Looks.Select(look => new EquipmentItem(
                choices.Unlocks?.Looks,
                look.Number - 1,
                Price.OfLook(look.Number),
                look.Title,
                look
            ))
        );

    /// <param name="place">See <see cref="MatchChoices.Colours"/>.</param>
    public static EquipmentItem Colour(MatchChoices choices, int place) => new(choices.Unlocks?.Colours, place, Price.OfColour(place));

    /// <summary>What can be had at once comes first, then what comes next.</summary>
    private static EquipmentItem[] Sorted(IEnumerable<EquipmentItem> items) =>
        [.. items.OrderBy(static item => item.IsOwned ? 0 : 1 + item.Price.Coins)];
}
