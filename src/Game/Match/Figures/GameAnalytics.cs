using System.Globalization;
using Brivo.Fighters;
using Brivo.Profile;
using Brivo.Services;

namespace Brivo.Match;

/// <summary>Counts how the game is played: an event for each round, two for each visit of the match scene, and two when the program ends. Nothing in them is about the person.</summary>
public sealed class GameAnalytics(AnalyticsFile file) : Component, IAnalytics
{
    private const string None = "-";

    private readonly Dictionary<AnalyticsGameMode, int> unaskedAdverts = Enum.GetValues<AnalyticsGameMode>()
        .ToDictionary(static mode => mode, static _ => 0);
    private AnalyticsGameMode gameMode = AnalyticsGameMode.OnePlayer;
    private double matchStart,
        roundStart;
    private bool matchRunning,
        editorOpened,
        levelSaved;

    /// <summary>What is played. When the program ends, the match is gone before it is told of.</summary>
    private MatchRecord? match;

    private static LocalProfile Own => LocalProfile.Instance;

    /// <summary>What the match was prepared from.</summary>
    private MatchChoices Choices => match?.Choices ?? Own.Choices;

    /// <summary>Those that held in the match, whatever is set by now.</summary>
    private FightRules Rules => match?.Rules ?? Choices.Rules;

    private string ModeText =>
        gameMode == AnalyticsGameMode.MiniGames ? $"{gameMode} {AnalyticsNames.MiniGame(Choices.GameNumber)}" : gameMode.ToString();

    private string ArenaText =>
        gameMode is AnalyticsGameMode.Survival or AnalyticsGameMode.MiniGames or AnalyticsGameMode.BossFight
            ? gameMode.ToString()
            : AnalyticsNames.Map(Choices.ArenaNumber);

    /// <summary>Who plays with whom.</summary>
    private string PlayerMixText => $"{ModeText} {Choices.People} people {Choices.SlotKinds.Count(static kind => kind > 0)} bots";

    public void SetGameMode(AnalyticsGameMode mode) => gameMode = mode;

    public void MenuOpened(int level) => file.Log("level", ("level", level.ToString(CultureInfo.InvariantCulture)));

    public void RoundStarted()
    {
        match = Referee.Instance?.Record;
        roundStart = World.Time.Real;
        if (!matchRunning)
            (matchRunning, matchStart) = (true, World.Time.Real);
    }

    public void RoundEnded(bool humanPresent, bool humanWon) =>
        file.Log(
            "round",
            ("mode", ModeText),
            ("players", PlayerMixText),
            ("map", ArenaText),
            ("seconds", Since(roundStart)),
            ("person", $"{humanPresent}"),
            ("won", $"{humanWon}"),
            ("player1", Kind(0)),
            ("player2", Kind(1)),
            ("player3", Kind(2)),
            ("player4", Kind(3))
        );

    public void MatchEnded()
    {
        if (!matchRunning)
            return;
        matchRunning = false;
        file.Log(
            "match",
            [
                ("mode", ModeText),
                ("players", PlayerMixText),
                ("map", ArenaText),
                ("seconds", Since(matchStart)),
                .. Enumerable.Range(0, 4).SelectMany(Player),
            ]
        );
        file.Log(
            "settings",
            ("mode", ModeText),
            ("players", PlayerMixText),
            ("healthBar", $"{Rules.BlowsHurt}"),
            ("gravity", $"{Rules.HasGravity}"),
            ("damage", Text(Rules.DamageFactor)),
            ("damageOff", $"{!Rules.FallsOnlyHurt}"),
            ("jumpTime", Text(Rules.JumpTime)),
            ("jumpForce", Text(Rules.JumpForce)),
            ("energyShield", $"{Rules.HasEnergyShield}"),
            ("bulletsMeetWalls", $"{Rules.ShotsMeetWalls}"),
            ("music", Text(Own.MusicVolume.Value)),
            ("effects", Text(Own.EffectVolume.Value)),
            ("hand", Own.LeftHanded.Value ? "left" : "right"),
            ("sameWeapon", $"{match?.SameWeapon ?? Choices.Rules.SameWeapon}"),
            (
                "teams",
                gameMode == AnalyticsGameMode.ThreeFourPlayers ? string.Join('+', Choices.Teams.Select(static team => team + 1)) : None
            )
        );
    }

    public void UnaskedAdvertShown() => unaskedAdverts[gameMode]++;

    public void EditorOpened() => editorOpened = true;

    public void LevelSaved() => levelSaved = true;

    /// <summary>The program ends.</summary>
    protected override void OnDestroy()
    {
        file.Log("session", ("editor", $"{editorOpened}"), ("levelSaved", $"{levelSaved}"));
        file.Log("adverts", [.. unaskedAdverts.Select(static count => (count.Key.ToString(), (object)count.Value))]);
        MatchEnded();
    }

    private IEnumerable<(string, object)> Player(int slot)
    {
        var (name, there) = ($"player{slot + 1}", Choices.IsPresent(slot));
        yield return ($"{name}.kind", Kind(slot));
        yield return ($"{name}.weapon", there ? AnalyticsNames.Weapon(Choices.Players[slot].Weapon) : None);
        yield return ($"{name}.skin", there ? AnalyticsNames.Skin(Choices.Players[slot].Outfit.LookNumber) : None);
        yield return ($"{name}.colours", there ? Choices.Players[slot].Outfit.Colours : None);
        yield return ($"{name}.outline", there ? $"{Choices.Players[slot].Outfit.Outline != 0}" : None);
    }

    private string Kind(int slot) => AnalyticsNames.Player(Choices.Players[slot].Kind);

    private static string Text(float number) => number.ToString(CultureInfo.InvariantCulture);

    private int Since(double start) => (int)(World.Time.Real - start);
}
