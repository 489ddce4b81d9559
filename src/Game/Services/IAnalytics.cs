namespace Brivo.Services;

/// <summary>Hears how the game is played.</summary>
public interface IAnalytics
{
    /// <summary>The players open a mode's page; what follows belongs to it.</summary>
    void SetGameMode(AnalyticsGameMode mode);

    /// <summary>The menu has opened for a player of this level.</summary>
    void MenuOpened(int level);

    void RoundStarted();

    void RoundEnded(bool humanPresent, bool humanWon);

    /// <summary>The players leave the match scene.</summary>
    void MatchEnded();

    void UnaskedAdvertShown();

    void EditorOpened();

    void LevelSaved();
}

/// <summary>Hears nothing.</summary>
public sealed class NoAnalytics : IAnalytics
{
    public void SetGameMode(AnalyticsGameMode mode) { }

    public void MenuOpened(int level) { }

    public void RoundStarted() { }

    public void RoundEnded(bool humanPresent, bool humanWon) { }

    public void MatchEnded() { }

    public void UnaskedAdvertShown() { }

    public void EditorOpened() { }

    public void LevelSaved() { }
}

/// <summary>The ways to play, as they are counted.</summary>
public enum AnalyticsGameMode
{
    OnePlayer = 1,
    TwoPlayers = 2,
    ThreeFourPlayers = 3,
    Survival = 5,
    MiniGames = 7,
    BossFight = 9,
    Multiplayer = 10,
}
