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
        foreach (
            var set in (Flags[])[Weapons, RandomWeapons, RandomArenas, Looks, Colours, Backgrounds, MiniGames, BattleModes, SurvivalCourses]
        )
            set.Load(saves);
    }

    /// <summary>By the weapon's number less 1.</summary>
    public Flags Weapons { get; } = new(StoreKey.WeaponUnlocks, Weapon.Last, index => index < FirstWeapons);

    /// <summary>The weapons that a random choice may draw, numbered alike.</summary>
    public Flags RandomWeapons { get; } = new(StoreKey.RandomWeapons, Weapon.Last, _ => true) { TakesNew = true };

    /// <summary>The arenas that a random choice may draw, by number.</summary>
    public Flags RandomArenas { get; } = new(StoreKey.RandomArenas, Arenas.FirstOwn, _ => true) { TakesNew = true };

    public Flags Looks { get; } = new(StoreKey.LookUnlocks, 51, index => index < Price.FirstLooks);

    public Flags Colours { get; } = new(StoreKey.ColourUnlocks, 22, index => index is 0 or 2 or 5 or 9 or 21);

    /// <summary>What may lie behind the menu.</summary>
    public Flags Backgrounds { get; } = new(StoreKey.BackgroundUnlocks, 2, index => index == 0);

    public Flags MiniGames { get; } = new(StoreKey.MiniGameUnlocks, 6, index => index < 5);

    public Flags BattleModes { get; } = new(StoreKey.BattleModeUnlocks, 8, index => index == 0);

    /// <summary>The courses of survival.</summary>
    public Flags SurvivalCourses { get; } = new(StoreKey.SurvivalCourseUnlocks, 3, index => index < 2);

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
            Modes.Survival => SurvivalCourses,
            _ => null,
        };
}
