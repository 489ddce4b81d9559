namespace Brivo.Profile;

/// <summary>The doors by which players come into a match: the values of <see cref="MatchChoices.Mode"/>.</summary>
public static class Modes
{
    public const int MapEditor = -1;
    public const int OnePlayer = 1;
    public const int TwoPlayers = 2;
    public const int MorePlayers = 3;

    /// <summary>Stored in place of <see cref="MorePlayers"/> where there are four of them; no door has it.</summary>
    internal const int FourPlayers = 4;

    public const int Survival = 5;
    public const int MiniGame = 7;
    public const int Battle = 8;
    public const int Boss = 9;

    /// <summary>Two players on two devices. It is never stored.</summary>
    public const int Network = 10;

    /// <summary>It is never stored, either: its choices are its own.</summary>
    public const int Costume = 11;
}
