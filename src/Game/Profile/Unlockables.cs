using Brivo.Arena;
using Brivo.Weapons;

namespace Brivo.Profile;

/// <summary>What the player owns, and what a random choice may draw.</summary>
public sealed class Unlockables
{
    /// <summary>Weapons up to this number are the player's from the first day.</summary>
    public const int FirstWeapons = 20;

    public Unlockables(Saves saves)
    {
        foreach (var set in (Flags[])[weapon, randWeap, Maps, skin, color, Backgrounds, miniGame, battleMode, SurvivalMap])
            set.Load(saves);
    }

    /// <summary>By the weapon's number less 1.</summary>
    public Flags weapon { get; } = new(StoreKey.WeaponUnlocks, Weapon.Last, index => index < FirstWeapons);

    /// <summary>The weapons that a random choice may draw, numbered alike.</summary>
    public Flags randWeap { get; } = new(StoreKey.WeaponsInDraw, Weapon.Last, _ => true) { TakesNew = true };

    /// <summary>The arenas that a random choice may draw, by number.</summary>
    public Flags Maps { get; } = new(StoreKey.ArenasInDraw, Arenas.FirstOwn, _ => true) { TakesNew = true };

    public Flags skin { get; } = new(StoreKey.SkinUnlocks, 51, index => index < Price.FirstLooks);

    public Flags color { get; } = new(StoreKey.ColourUnlocks, 22, index => index is 0 or 2 or 5 or 9 or 21);

    /// <summary>What may lie behind the menu.</summary>
    public Flags Backgrounds { get; } = new(StoreKey.BackgroundUnlocks, 2, index => index == 0);

    public Flags miniGame { get; } = new(StoreKey.MiniGameUnlocks, 6, index => index < 5);

    public Flags battleMode { get; } = new(StoreKey.BattleModeUnlocks, 8, index => index == 0);

    /// <summary>The courses of survival.</summary>
    public Flags SurvivalMap { get; } = new(StoreKey.SurvivalMapUnlocks, 3, index => index < 2);

    /// <summary>Whether a random choice may draw an arena: the player's own ones always come up.</summary>
    public bool InDraw(int arena) => arena >= Arenas.FirstOwn || Maps[arena];

    /// <summary>Whether the player may play a game that shares its door with others.</summary>
    public bool Has(int mode, int game) => Behind(mode) is not { } games || games[game];

    /// <summary>The games behind a door; none where they all belong to everybody.</summary>
    public Flags? Behind(int mode) => mode switch
    {
        Modes.MiniGame => miniGame,
        Modes.Battle => battleMode,
        Modes.Survival => SurvivalMap,
        _ => null,
    };
}
