using Brivo.Fighter;

namespace Brivo.Profile;

/// <summary>How choices and progress are stored and read.</summary>
public sealed partial class GameManager
{
    private const int SameForAll = 32, NoBars = 16, Bullets = 8, DamageRule = 4, Shield = 2, Pull = 1;

    /// <summary>Nobody has more of anything.</summary>
    private const int Most = 1_000_000_000;

    /// <summary>Stores what players have chosen, whether a match comes of it or not.</summary>
    public void SaveParam()
    {
        var store = World.Preferences;
        store.Set(StoreKey.RuleSwitches, (RandomSameWeapon ? SameForAll : 0) + (HealthBar ? 0 : NoBars) + (bulletColWall ? Bullets : 0) + (Damage ? DamageRule : 0) + (EnergyShield ? Shield : 0) + (Gravity ? Pull : 0));
        store.Set(StoreKey.DamageFactor, damageMult);
        store.Set(StoreKey.JumpTime, jumpTime);
        store.Set(StoreKey.JumpForce, jumpForce);
        store.Set(StoreKey.MusicVolume, VolumeMusic);
        store.Set(StoreKey.EffectVolume, VolumeSoundEffect);
        store.Set(StoreKey.LeftStick, LeftUser ? 1 : 0);
        store.Set(StoreKey.Background, Background);
        store.Set(StoreKey.Buttons, DoubleHand ? 1 : 0);
        for (var slot = 0; slot < 4; slot++)
        {
            store.Set(StoreKey.Colour(slot), Colours[slot]);
            store.Set(StoreKey.Weapon(slot), Weapons[slot]);
            store.Set(StoreKey.Accessory(slot), Accessories[slot]);
            store.Set(StoreKey.Outline(slot), Outlines[slot]);
        }
        store.Set(StoreKey.Mode, Mode);
        store.Set(StoreKey.Fourth, Fourth);
        store.Set(StoreKey.Arena, map);
        store.Set(StoreKey.OwnArena, ownArena);
        World.Saves.Set(StoreKey.PlayerKinds, TypePl);
        World.Saves.Set(StoreKey.PlayerTeams, TeamPl);
        store.Flush();
        World.Saves.Flush();
    }

    /// <summary>Stored values may be old or edited: whatever is out of range becomes the nearest that is not, or the default.</summary>
    private void LoadSettings()
    {
        var (store, usual) = (World.Preferences, new FightRules());
        damageMult = Number(StoreKey.DamageFactor, usual.Damage, 0, 10);
        jumpTime = Number(StoreKey.JumpTime, usual.JumpTime, 1, 55);
        jumpForce = Number(StoreKey.JumpForce, usual.JumpForce, 0, 300);
        VolumeMusic = Number(StoreKey.MusicVolume, LoudestMusic / 2, 0, LoudestMusic);
        VolumeSoundEffect = Number(StoreKey.EffectVolume, LoudestEffect / 2, 0, LoudestEffect);
        LeftUser = store.GetInt(StoreKey.LeftStick) != 0;
        Background = Whole(StoreKey.Background, 0, 0, 1);
        DoubleHand = store.GetInt(StoreKey.Buttons) != 0;
        for (var slot = 0; slot < 4; slot++)
        {
            var colour = store.GetText(StoreKey.Colour(slot), Colours[slot]);
            Colours[slot] = colour.Length == Colours[slot].Length ? colour : Colours[slot];
            Weapons[slot] = Whole(StoreKey.Weapon(slot), 0, 0);
            Accessories[slot] = Whole(StoreKey.Accessory(slot), 1, 0);
            Outlines[slot] = Whole(StoreKey.Outline(slot), 1, 1, 2);
        }
        Fourth = Whole(StoreKey.Fourth, -1, -1, 3);
        Mode = Whole(StoreKey.Mode, 0, Modes.MapEditor, Modes.Boss);
        map = Whole(StoreKey.Arena, map, -1);
        ownArena = store.GetText(StoreKey.OwnArena, ownArena);
        TypePl = Slots(StoreKey.PlayerKinds, TypePl, -1);
        TeamPl = Slots(StoreKey.PlayerTeams, TeamPl, 0);
        var switches = Whole(StoreKey.RuleSwitches, Shield + Pull, 0, 63);
        RandomSameWeapon = (switches & SameForAll) != 0;
        HealthBar = (switches & NoBars) == 0;
        bulletColWall = (switches & Bullets) != 0;
        Damage = (switches & DamageRule) != 0;
        EnergyShield = (switches & Shield) != 0;
        Gravity = (switches & Pull) != 0;
    }

    private void LoadProgress()
    {
        // Once, all courses were open from the beginning: whoever has run there may go on.
        if (World.Preferences.Has(StoreKey.BestSurvival))
            World.Saves.Set(StoreKey.SurvivalMapUnlocks, Enumerable.Repeat(true, 3));
        World.Saves.TakeFrom(World.Preferences, StoreKey.Progress);
        coins = Counted(StoreKey.Coins, 0);
        exp = Counted(StoreKey.Experience, 0);
        level = PlayerLevel.Of(exp);
        bonusExpMatch = Counted(StoreKey.BonusExperience, -1);
        bonusCoinsMatch = Counted(StoreKey.BonusCoins, -1);
        nombreParty = Counted(StoreKey.GamesPlayed, 0);
        b1 = Math.Clamp(World.Saves.Get(StoreKey.BossNext, Counted(StoreKey.BossProgress, 0)), 0, 204);
    }

    private int Counted(string key, int least) => Math.Clamp(World.Saves.Get(key, least), least, Most);

    private float Number(string key, float fallback, float low, float high) => Math.Clamp(World.Preferences.GetFloat(key, fallback), low, high);

    private int Whole(string key, int fallback, int low, int high = Most) =>
        Math.Clamp(World.Preferences.GetInt(key, fallback), low, high);

    private int[] Slots(string key, int[] fallback, int low) =>
        World.Saves.Get(key, fallback) is { Length: 4 } stored ? [.. stored.Select(value => Math.Clamp(value, low, 3))] : fallback;
}
