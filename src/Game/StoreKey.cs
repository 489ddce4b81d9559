namespace Brivo;

/// <summary>The names of what the game keeps on the device. Settings and rules say their own: see <see cref="Profile.Setting{T}"/> and <see cref="Profile.MatchRule"/>.</summary>
public static class StoreKey
{
    // Preferences.
    public const string Mode = "match.mode";
    public const string FourthKind = "match.fourth";
    public const string Arena = "match.arena";

    /// <summary>Not 0 once the player has got the levels that come with the game.</summary>
    public const string LevelsGiven = "levels.given";

    /// <summary>The name of the level that lay on the drawing board last.</summary>
    public const string LastLevel = "editor.level";

    /// <summary>The name of the chosen arena where the player has built it.</summary>
    public const string OwnArena = "match.ownArena";

    /// <summary>Not 0 once the tutorial was played, or declined.</summary>
    public const string TutorialDone = "tutorial.done";

    /// <summary>Not 0 once the player has seen the daily prizes.</summary>
    public const string PrizesSeen = "prizes.seen";

    /// <summary>Not 0 once the player was asked to rate the game.</summary>
    public const string Rated = "rated";

    /// <summary>How often the player has fought somebody on another device, however many rounds each time.</summary>
    public const string NetworkMatches = "Wifi_Match_Count";

    public const string MatchesSinceAdvert = "adverts.matches";

    /// <summary>The last newer version of which the player was told.</summary>
    public const string VersionTold = "version.told";

    /// <summary>The last announcement that the player has read.</summary>
    public const string NewsRead = "news.read";

    /// <summary>0 Vietnamese, 1 English.</summary>
    public const string Language = "language";

    /// <summary>Whether somebody else may learn of what the player does here: 1 yes, −1 no, 0 he hasn't said.</summary>
    public const string Consent = "consent";

    /// <summary>How strong the bot of the costume duel is.</summary>
    public const string CostumeBot = "costume.bot";

    // Preferences that other programs may read: texts of records, whose fields keep their names, too.
    public const string PlayerProfile = "PlayerProfile";
    public const string PlayerData = "PlayerData";
    public const string SettingsData = "SettingsData";
    public const string GameSettings = "GameSettings";

    // Saves.
    public const string Coins = "progress.coins";
    public const string Experience = "progress.exp";
    public const string BonusExperience = "progress.bonusExp";
    public const string BonusCoins = "progress.bonusCoins";
    public const string GamesPlayed = "progress.games";
    public const string BossProgress = "progress.boss";

    /// <summary>The boss fight that comes next, which a lost series sets back.</summary>
    public const string BossNext = "progress.boss.next";

    /// <summary>How many bosses in a row are beaten in each series, but for the one that is fought now.</summary>
    public const string BossPlaces = "progress.boss.places";

    /// <summary>How many daily prizes are taken.</summary>
    public const string PrizeDay = "prizes.day";

    /// <summary>The day on which the last one was taken.</summary>
    public const string PrizeDate = "prizes.date";

    /// <summary>The days whose prizes were taken by a clock that was put far ahead.</summary>
    public const string EarlyPrizes = "prizes.early";

    public const string PlayerKinds = "match.kinds";
    public const string PlayerTeams = "match.teams";
    public const string WeaponUnlocks = "weapons.unlocked";
    public const string RandomWeapons = "weapons.random";
    public const string RandomArenas = "arenas.random";
    public const string LookUnlocks = "skins.unlocked";
    public const string ColourUnlocks = "colours.unlocked";
    public const string BackgroundUnlocks = "backgrounds.unlocked";
    public const string MiniGameUnlocks = "miniGames.unlocked";
    public const string BattleModeUnlocks = "battleModes.unlocked";
    public const string BestSurvival = "survival.best";

    /// <summary>What of the saves lay among the preferences in older versions.</summary>
    public static IEnumerable<string> Progress =>
        [
            Coins,
            Experience,
            BonusExperience,
            BonusCoins,
            GamesPlayed,
            BossProgress,
            PrizeDay,
            PrizeDate,
            BestSurvival,
            .. ((string[])["25", "50", "75", "5x50"]).SelectMany(static reward => (string[])[RewardsUsed(reward), RewardSince(reward)]),
        ];

    public static string RewardsUsed(string reward) => $"rewards.{reward}.used";

    public static string RewardSince(string reward) => $"rewards.{reward}.since";

    public static string Colour(int slot) => $"slot{slot + 1}.colour";

    public static string Weapon(int slot) => $"slot{slot + 1}.weapon";

    public static string Look(int slot) => $"slot{slot + 1}.accessory";

    public static string Outline(int slot) => $"slot{slot + 1}.outline";
}
