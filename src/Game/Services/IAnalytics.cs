using Brivo.Duel;

namespace Brivo.Services;

/// <summary>Hears how the game is played.</summary>
public interface IAnalytics
{
    /// <summary>A match is about to start with these settings.</summary>
    void SetData(GameManager settings);

    void RoundEnd(bool humanPresent, bool humanWon);

    /// <summary>The players leave the match scene after so many rounds won by the first two.</summary>
    void MatchEnd(int wonByFirst, int wonBySecond);
}

/// <summary>Hears nothing.</summary>
public sealed class NoAnalytics : IAnalytics
{
    public void SetData(GameManager settings) { }

    public void RoundEnd(bool humanPresent, bool humanWon) { }

    public void MatchEnd(int wonByFirst, int wonBySecond) { }
}
