using System.Globalization;
using Brivo.Profile;
using Brivo.Services;

namespace Brivo.Match;

/// <summary>Counts how the game is played: an event for each round, two for each visit of the match scene, and two when the program ends. Nothing in them is about the person.</summary>
public sealed class S_GameAnalytics(FigureFile file) : Component, IAnalytics
{
    private const string None = "-";

    private readonly Dictionary<AnalyticsGameMode, int> interstitialCounts = Enum.GetValues<AnalyticsGameMode>().ToDictionary(static mode => mode, static _ => 0);
    private AnalyticsGameMode gameMode = AnalyticsGameMode.OnePlayer;
    private double matchStart, roundStart;
    private bool matchRunning, mapEditorOpened, customMapSaved;

    private static GameManager Own => GameManager.instance;

    private string ModeText => gameMode == AnalyticsGameMode.MiniGames ? $"{gameMode} {AnalyticsNames.MiniGame(Own.minigameMap)}" : gameMode.ToString();

    private string MapText => gameMode is AnalyticsGameMode.Survival or AnalyticsGameMode.MiniGames or AnalyticsGameMode.BossFight ? gameMode.ToString() : AnalyticsNames.Map(Own.map);

    /// <summary>Who plays with whom.</summary>
    private string PlayerMixText => $"{ModeText} {Own.People} people {Own.TypePl.Count(static kind => kind > 0)} bots";

    public void SetGameMode(AnalyticsGameMode mode) => gameMode = mode;

    public void CurrentLevel(int level) => file.Log("level", ("level", level.ToString(CultureInfo.InvariantCulture)));

    public void RoundStart()
    {
        roundStart = World.Time.Real;
        if (!matchRunning)
            (matchRunning, matchStart) = (true, World.Time.Real);
    }

    public void RoundEnd(bool humanPresent, bool humanWon) => file.Log("round",
        ("mode", ModeText), ("players", PlayerMixText), ("map", MapText), ("seconds", Since(roundStart)), ("person", $"{humanPresent}"), ("won", $"{humanWon}"),
        ("player1", Kind(0)), ("player2", Kind(1)), ("player3", Kind(2)), ("player4", Kind(3)));

    public void MatchEnd()
    {
        if (!matchRunning)
            return;
        matchRunning = false;
        file.Log("match", [("mode", ModeText), ("players", PlayerMixText), ("map", MapText), ("seconds", Since(matchStart)), .. Enumerable.Range(0, 4).SelectMany(Player)]);
        file.Log("settings",
            ("mode", ModeText), ("players", PlayerMixText), ("healthBar", $"{Own.HealthBar}"), ("gravity", $"{Own.Gravity}"), ("damage", Text(Own.damageMult)), ("damageOff", $"{!Own.Damage}"),
            ("jumpTime", Text(Own.jumpTime)), ("jumpForce", Text(Own.jumpForce)), ("energyShield", $"{Own.EnergyShield}"), ("bulletsMeetWalls", $"{Own.bulletColWall}"),
            ("music", Text(Own.VolumeMusic)), ("effects", Text(Own.VolumeSoundEffect)), ("hand", Own.LeftUser ? "left" : "right"), ("sameWeapon", $"{Own.RandomSameWeapon}"),
            ("teams", gameMode == AnalyticsGameMode.ThreeFourPlayers ? string.Join('+', Own.Teams.Select(static team => team + 1)) : None));
    }

    public void RegisterInterstitialShown() => interstitialCounts[gameMode]++;

    public void SetMapEditorOpened() => mapEditorOpened = true;

    public void SetCustomMapSaved() => customMapSaved = true;

    /// <summary>The program ends.</summary>
    protected override void OnDestroy()
    {
        file.Log("session", ("editor", $"{mapEditorOpened}"), ("levelSaved", $"{customMapSaved}"));
        file.Log("adverts", [.. interstitialCounts.Select(static count => (count.Key.ToString(), (object)count.Value))]);
        MatchEnd();
    }

    private static IEnumerable<(string, object)> Player(int slot)
    {
        var (name, there) = ($"player{slot + 1}", Own.IsPresent(slot));
        yield return ($"{name}.kind", Kind(slot));
        yield return ($"{name}.weapon", there ? AnalyticsNames.Weapon(Own.Weapons[slot]) : None);
        yield return ($"{name}.skin", there ? AnalyticsNames.Skin(Own.Accessories[slot]) : None);
        yield return ($"{name}.colours", there ? Own.Colours[slot] : None);
        yield return ($"{name}.outline", there ? $"{Own.Outlines[slot] != 0}" : None);
    }

    private static string Kind(int slot) => AnalyticsNames.Player(Own.TypePl[slot]);

    private static string Text(float number) => number.ToString(CultureInfo.InvariantCulture);

    private int Since(double start) => (int)(World.Time.Real - start);
}
