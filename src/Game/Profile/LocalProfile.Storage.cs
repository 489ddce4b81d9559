using Brivo.Fighters;

namespace Brivo.Profile;

/// <summary>How choices and progress are stored and read.</summary>
public sealed partial class LocalProfile
{
    private const int SameForAll = 32,
        NoBars = 16,
        Bullets = 8,
        DamageRule = 4,
        Shield = 2,
        Pull = 1;

    /// <summary>Nobody has more of anything.</summary>
    private const int Most = 1_000_000_000;

    /// <summary>Stores what players have chosen, whether a match comes of it or not.</summary>
    public void SaveChoices()
    {
        var store = World.Preferences;
        store.Set(
            StoreKey.RuleSwitches,
            (SameWeapon ? SameForAll : 0)
                + (BlowsHurt ? 0 : NoBars)
                + (ShotsMeetWalls ? Bullets : 0)
                + (FallsOnlyHurt ? DamageRule : 0)
                + (HasEnergyShield ? Shield : 0)
                + (HasGravity ? Pull : 0)
        );
        store.Set(StoreKey.DamageFactor, DamageFactor);
        store.Set(StoreKey.JumpTime, JumpTime);
        store.Set(StoreKey.JumpForce, JumpForce);
        store.Set(StoreKey.MusicVolume, MusicVolume);
        store.Set(StoreKey.EffectVolume, EffectVolume);
        store.Set(StoreKey.LeftStick, LeftHanded ? 1 : 0);
        store.Set(StoreKey.Background, Background);
        store.Set(StoreKey.Buttons, WantsButtons ? 1 : 0);
        for (var slot = 0; slot < 4; slot++)
        {
            store.Set(StoreKey.Colour(slot), Colours[slot]);
            store.Set(StoreKey.Weapon(slot), Weapons[slot]);
            store.Set(StoreKey.Look(slot), Looks[slot]);
            store.Set(StoreKey.Outline(slot), Outlines[slot]);
        }
        store.Set(StoreKey.Mode, Mode);
        store.Set(StoreKey.FourthKind, FourthKind);
        store.Set(StoreKey.Arena, ArenaNumber);
        store.Set(StoreKey.OwnArena, ownArena);
        World.Saves.Set(StoreKey.PlayerKinds, SlotKinds);
        World.Saves.Set(StoreKey.PlayerTeams, SlotTeams);
        store.Flush();
        World.Saves.Flush();
    }

    /// <summary>Stored values may be old or edited: whatever is out of range becomes the nearest that is not, or the default.</summary>
    private void LoadSettings()
    {
        var (store, usual) = (World.Preferences, new FightRules());
        DamageFactor = Number(StoreKey.DamageFactor, usual.DamageFactor, 0, 10);
        JumpTime = Number(StoreKey.JumpTime, usual.JumpTime, 1, 55);
        JumpForce = Number(StoreKey.JumpForce, usual.JumpForce, 0, 300);
        MusicVolume = Number(StoreKey.MusicVolume, LoudestMusic / 2, 0, LoudestMusic);
        EffectVolume = Number(StoreKey.EffectVolume, LoudestEffect / 2, 0, LoudestEffect);
        LeftHanded = store.GetInt(StoreKey.LeftStick) != 0;
        Background = Whole(StoreKey.Background, 0, 0, 1);
        WantsButtons = store.GetInt(StoreKey.Buttons) != 0;
        for (var slot = 0; slot < 4; slot++)
        {
            var colour = store.GetText(StoreKey.Colour(slot), Colours[slot]);
            Colours[slot] = colour.Length == Colours[slot].Length ? colour : Colours[slot];
            Weapons[slot] = Whole(StoreKey.Weapon(slot), 0, 0);
            Looks[slot] = Whole(StoreKey.Look(slot), 1, 0);
            Outlines[slot] = Whole(StoreKey.Outline(slot), 1, 1, 2);
        }
        FourthKind = Whole(StoreKey.FourthKind, -1, -1, 3);
        Mode = Whole(StoreKey.Mode, 0, Modes.MapEditor, Modes.Boss);
        ArenaNumber = Whole(StoreKey.Arena, ArenaNumber, -1);
        ownArena = store.GetText(StoreKey.OwnArena, ownArena);
        SlotKinds = Slots(StoreKey.PlayerKinds, SlotKinds, -1);
        SlotTeams = Slots(StoreKey.PlayerTeams, SlotTeams, 0);
        var switches = Whole(StoreKey.RuleSwitches, Shield + Pull, 0, 63);
        SameWeapon = (switches & SameForAll) != 0;
        BlowsHurt = (switches & NoBars) == 0;
        ShotsMeetWalls = (switches & Bullets) != 0;
        FallsOnlyHurt = (switches & DamageRule) != 0;
        HasEnergyShield = (switches & Shield) != 0;
        HasGravity = (switches & Pull) != 0;
    }

    private void LoadProgress()
    {
        // Once, all courses were open from the beginning: whoever has run there may go on.
        if (World.Preferences.Has(StoreKey.BestSurvival))
            World.Saves.Set(StoreKey.SurvivalCourseUnlocks, Enumerable.Repeat(true, 3));
        World.Saves.TakeFrom(World.Preferences, StoreKey.Progress);
        Coins = Counted(StoreKey.Coins, 0);
        Experience = Counted(StoreKey.Experience, 0);
        Level = PlayerLevel.Of(Experience);
        DoubleExperienceMatches = Counted(StoreKey.BonusExperience, -1);
        DoubleCoinMatches = Counted(StoreKey.BonusCoins, -1);
        MatchesPlayed = Counted(StoreKey.GamesPlayed, 0);
        NextBossFight = Math.Clamp(World.Saves.Get(StoreKey.BossNext, Counted(StoreKey.BossProgress, 0)), 0, 204);
    }

    private int Counted(string key, int least) => Math.Clamp(World.Saves.Get(key, least), least, Most);

    private float Number(string key, float fallback, float low, float high) =>
        Math.Clamp(World.Preferences.GetFloat(key, fallback), low, high);

    private int Whole(string key, int fallback, int low, int high = Most) => Math.Clamp(World.Preferences.GetInt(key, fallback), low, high);

    private int[] Slots(string key, int[] fallback, int low) =>
        World.Saves.GetList(key, fallback) is { Length: 4 } stored ? [.. stored.Select(value => Math.Clamp(value, low, 3))] : fallback;
}
