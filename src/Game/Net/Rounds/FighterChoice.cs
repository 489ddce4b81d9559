using Brivo.Fighters;
using Brivo.Profile;
using Brivo.Weapons;

namespace Brivo.Net;

/// <summary>What a player on another device fights with: places in lists that both have, from 0.</summary>
/// <param name="Weapon">−1 is drawn.</param>
/// <param name="Look">−1 is none.</param>
/// <param name="Colour">−1 is ink.</param>
public record struct FighterChoice(int Weapon, int Look, int Colour)
{
    /// <summary>The weapons that can be taken to another device.</summary>
    public static IReadOnlyList<Weapon> Weapons { get; } = [.. Brivo.Weapons.Weapon.All.Where(static weapon => weapon.IsForTwoDevices)];

    private static readonly int[] Looks = [.. Brivo.Fighters.Look.All.Select(static look => look.Number)];

    /// <summary>What somebody has chosen on the pages.</summary>
    public static FighterChoice Of(PlayerChoices player) =>
        new(
            Weapons.ToList().FindIndex(weapon => weapon.Number == player.Weapon),
            Array.IndexOf(Looks, player.Outfit.LookNumber),
            player.Outfit.Colours == Outfit.Ink ? -1 : ColourCode.All.IndexOf(player.Outfit.Colours[0])
        );

    /// <summary>Its number; 0 is drawn.</summary>
    public readonly int WeaponNumber => Weapon >= 0 ? Weapons[Weapon].Number : 0;

    /// <summary>The rim always has the colour of the team.</summary>
    public readonly Outfit Outfit =>
        new(Colour >= 0 ? new string(ColourCode.All[Colour], Outfit.Ink.Length) : Outfit.Ink, LookNumber: Look >= 0 ? Looks[Look] : 1);

    /// <summary>Puts a weapon in place of one that is drawn.</summary>
    public readonly FighterChoice Drawn(Random chance) => Weapon >= 0 ? this : this with { Weapon = chance.Range(0, Weapons.Count) };

    public void Pass(Packet packet)
    {
        var (weapon, look, colour) = this;
        packet.Pass(ref weapon);
        packet.Pass(ref look);
        packet.Pass(ref colour);
        this = new(Within(weapon, Weapons.Count), Within(look, Looks.Length), Within(colour, ColourCode.All.Length));
    }

    /// <summary>A place that doesn't exist counts as none.</summary>
    private static int Within(int place, int count) => place >= 0 && place < count ? place : -1;
}
