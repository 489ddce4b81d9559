using Brivo.Fighters;

namespace Brivo.Profile;

/// <summary>How choices and progress are stored and read.</summary>
public sealed partial class LocalProfile
{
    /// <summary>The rules that are switched on, as one stored number: each adds its own.</summary>
    private const int SameWeapon = 32,
        HarmlessBlows = 16,
        ShotsMeetWalls = 8,
        FallsOnlyHurt = 4,
        EnergyShield = 2,
        Gravity = 1;

    /// <summary>Stored in place of <see cref="Modes.MorePlayers"/> where there are four of them.</summary>
    private const int FourPlayers = 4;

    /// <summary>Nobody has more of anything.</summary>
    internal const int Most = 1_000_000_000;

    /// <summary>Stores what players have chosen, whether a match comes of it or not.</summary>
    public void SaveChoices()
    {
        var (store, rules) = (World.Preferences, Choices.Rules);
        store.Set(
            StoreKey.RuleSwitches,
            (Choices.SameWeapon ? SameWeapon : 0)
                + (rules.BlowsHurt ? 0 : HarmlessBlows)
                + (rules.ShotsMeetWalls ? ShotsMeetWalls : 0)
                + (rules.FallsOnlyHurt ? FallsOnlyHurt : 0)
                + (rules.HasEnergyShield ? EnergyShield : 0)
                + (rules.HasGravity ? Gravity : 0)
        );
        store.Set(StoreKey.DamageFactor, rules.DamageFactor);
        store.Set(StoreKey.JumpTime, rules.JumpTime);
        store.Set(StoreKey.JumpForce, rules.JumpForce);
        for (var slot = 0; slot < 4; slot++)
        {
            var player = Choices.Players[slot];
            store.Set(StoreKey.Colour(slot), player.Outfit.Colours);
            store.Set(StoreKey.Weapon(slot), player.Weapon);
            store.Set(StoreKey.Look(slot), player.Outfit.LookNumber);
            store.Set(StoreKey.Outline(slot), player.Outfit.Outline);
        }
        store.Set(StoreKey.Mode, Choices.Mode == Modes.MorePlayers && Choices.IsPresent(3) ? FourPlayers : Choices.Mode);
        store.Set(StoreKey.FourthKind, Choices.FourthKind);
        store.Set(StoreKey.Arena, Choices.ArenaNumber);
        store.Set(StoreKey.OwnArena, Choices.OwnArena);
        World.Saves.SetList(StoreKey.PlayerKinds, Choices.SlotKinds);
        World.Saves.SetList(StoreKey.PlayerTeams, Choices.SlotTeams);
        CostumeChoices.Save();
        World.Saves.FlushAside();
    }

    /// <summary>Stored values may be old or edited: whatever is out of range becomes the nearest that is not, or the default.</summary>
    private void LoadChoices()
    {
        var (store, usual) = (World.Preferences, new FightRules());
        for (var slot = 0; slot < 4; slot++)
        {
            var colours = store.GetText(StoreKey.Colour(slot), Outfit.Ink);
            Choices.Players[slot].Weapon = Whole(StoreKey.Weapon(slot), 0, 0);
            Choices.Players[slot].Outfit = new(
                colours.Length == Outfit.Ink.Length ? colours : Outfit.Ink,
                Whole(StoreKey.Outline(slot), 1, 0, 2),
                Whole(StoreKey.Look(slot), 1, 0)
            );
        }
        Choices.FourthKind = Whole(StoreKey.FourthKind, -1, -1, 3);
        Choices.Mode = Whole(StoreKey.Mode, 0, Modes.MapEditor) is var mode and not FourPlayers ? mode : Modes.MorePlayers;
        Choices.ArenaNumber = Whole(StoreKey.Arena, Choices.ArenaNumber, MatchChoices.RandomArena);
        Choices.OwnArena = store.GetText(StoreKey.OwnArena, Choices.OwnArena);
        Choices.SlotKinds = Slots(StoreKey.PlayerKinds, Choices.SlotKinds, -1);
        Choices.SlotTeams = Slots(StoreKey.PlayerTeams, Choices.SlotTeams, 0);
        var switches = Whole(StoreKey.RuleSwitches, EnergyShield + Gravity, 0);
        var blowsHurt = (switches & HarmlessBlows) == 0;
        Choices.SameWeapon = (switches & SameWeapon) != 0;
        Choices.Rules = new()
        {
            BlowsHurt = blowsHurt,
            ShowsHealth = blowsHurt,
            ShotsMeetWalls = (switches & ShotsMeetWalls) != 0,
            FallsOnlyHurt = (switches & FallsOnlyHurt) != 0,
            HasEnergyShield = (switches & EnergyShield) != 0,
            HasGravity = (switches & Gravity) != 0,
            DamageFactor = Number(StoreKey.DamageFactor, usual.DamageFactor, RuleRange.Damage),
            JumpTime = Number(StoreKey.JumpTime, usual.JumpTime, RuleRange.JumpTime),
            JumpForce = Number(StoreKey.JumpForce, usual.JumpForce, RuleRange.JumpForce),
        };
    }

    private void LoadProgress()
    {
        // Once, all courses were open from the beginning: whoever has run there may go on.
        if (World.Preferences.Has(StoreKey.BestSurvival))
            World.Saves.SetList(StoreKey.SurvivalCourseUnlocks, Enumerable.Repeat(true, 3));
        World.Saves.TakeFrom(World.Preferences, StoreKey.Progress);
    }

    private int Counted(string key, int least = 0) => Math.Clamp(World.Saves.Get(key, least), least, Most);

    private float Number(string key, float fallback, (float Least, float Most) range) =>
        Math.Clamp(World.Preferences.GetFloat(key, fallback), range.Least, range.Most);

    private int Whole(string key, int fallback, int low, int high = Most) => Math.Clamp(World.Preferences.GetInt(key, fallback), low, high);

    private IReadOnlyList<int> Slots(string key, IReadOnlyList<int> fallback, int low) =>
        World.Saves.GetList<int>(key, []) is { Length: 4 } stored ? [.. stored.Select(value => Math.Clamp(value, low, 3))] : fallback;
}
