namespace Brivo.Services;

/// <summary>Hears how the game is played.</summary>
public interface IAnalytics
{
    /// <summary>The players open a mode's page; what follows belongs to it.</summary>
    void SetGameMode(AnalyticsGameMode mode);

    /// <summary>The menu has opened for a player of this level.</summary>
    void CurrentLevel(int level);

    /// <summary>A match is about to start with these settings.</summary>
    void SetData(MatchFigures settings);

    void RoundEnd(bool humanPresent, bool humanWon);

    /// <summary>The players leave the match scene after so many rounds won by the first two.</summary>
    void MatchEnd(int wonByFirst, int wonBySecond);
}

/// <summary>Hears nothing.</summary>
public sealed class NoAnalytics : IAnalytics
{
    public void SetGameMode(AnalyticsGameMode mode) { }

    public void CurrentLevel(int level) { }

    public void SetData(MatchFigures settings) { }

    public void RoundEnd(bool humanPresent, bool humanWon) { }

    public void MatchEnd(int wonByFirst, int wonBySecond) { }
}

/// <summary>The ways to play, as analytics count them.</summary>
public enum AnalyticsGameMode { OnePlayer = 1, TwoPlayers = 2, ThreeFourPlayers = 3, Survival = 5, MiniGames = 7, BossFight = 9, Multiplayer = 10 }

/// <summary>The settings of a match, as they are counted.</summary>
/// <param name="Kinds">Of each slot: −1 absent, 0 a person, 1 to 3 a bot.</param>
public sealed record MatchFigures(int Mode, int Arena, IReadOnlyList<int> Kinds, IReadOnlyList<int> Weapons);
