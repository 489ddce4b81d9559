namespace Brivo.Duel;

/// <summary>A survival run, which ends with its fighter.</summary>
public interface ISurvivalRun
{
    void endGame();
}
