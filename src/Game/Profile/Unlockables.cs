using Brivo.Arena;
using Brivo.Weapons;

namespace Brivo.Profile;

/// <summary>What the player owns, and what a random choice may draw.</summary>
public sealed class Unlockables(Saves saves)
{
    /// <summary>So many weapons, by their numbers, are the player's from the first day.</summary>
    public const int FirstWeapons = 20;

    /// <summary>So many looks, by their numbers, are the player's from the first day.</summary>
    public const int FirstLooks = 4;

    /// <summary>By the weapon's number less 1.</summary>
    public Flags Weapons { get; } = new(saves, StoreKey.WeaponUnlocks, Enumerable.Range(0, FirstWeapons));

    /// <summary>The weapons that a random choice may draw, numbered alike.</summary>
    public Flags RandomWeapons { get; } = new(saves, StoreKey.RandomWeapons, Enumerable.Range(0, Weapon.Last)) { TakesNew = true };

    /// <summary>The arenas that a random choice may draw, by number.</summary>
    public Flags RandomArenas { get; } = new(saves, StoreKey.RandomArenas, Enumerable.Range(0, Arenas.FirstOwn)) { TakesNew = true };

    /// <summary>By the look's number less 1.</summary>
    public Flags Looks { get; } = new(saves, StoreKey.LookUnlocks, Enumerable.Range(0, FirstLooks));

    /// <summary>By their places in <see cref="Fighters.ColourCode.All"/>.</summary>
    public Flags Colours { get; } = new(saves, StoreKey.ColourUnlocks, [0, 2, 5, 9, 21]);

    /// <summary>The landscapes that may lie behind the menu.</summary>
    public Flags Backgrounds { get; } = new(saves, StoreKey.BackgroundUnlocks, [0]);

    public Flags MiniGames { get; } = new(saves, StoreKey.MiniGameUnlocks, Enumerable.Range(0, 5));

    public Flags BattleModes { get; } = new(saves, StoreKey.BattleModeUnlocks, [0]);

    /// <summary>Whether a random choice may draw an arena: the player's own ones always come up.</summary>
    public bool InDraw(int arena) => arena >= Arenas.FirstOwn || RandomArenas[arena];

    /// <summary>Whether the player may play a game that shares its door with others.</summary>
    public bool Has(int mode, int game) => Behind(mode) is not { } games || games[game];

    /// <summary>The games behind a door; none where they all belong to everybody.</summary>
    public Flags? Behind(int mode) =>
        mode switch
        {
            Modes.MiniGame => MiniGames,
            Modes.Battle => BattleModes,
            _ => null,
        };
}
