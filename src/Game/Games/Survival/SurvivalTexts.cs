using static Brivo.Texts;

namespace Brivo.Games;

/// <summary>What is read in a run of survival, and after it.</summary>
internal static class SurvivalTexts
{
    public static string Wave(int number) => In($"WAVE {number}", $"ĐỢT {number}");

    public static string NewRecord => In("NEW RECORD!", "KỶ LỤC MỚI!");

    public static string BeatenBy(string enemy) => In($"BEATEN BY {enemy}", $"THUA {enemy}");

    /// <summary>Why a run of two is over, though the other stands.</summary>
    public static string IsDown(string player) => In($"{player} IS DOWN", $"{player} ĐÃ GỤC");

    public static string Beaten(int score) => In($"SCORE {score}", $"ĐIỂM {score}");

    public static string Best(int score) => In($"BEST {score}", $"KỶ LỤC {score}");

    public static string Revive => In("GO ON", "HỒI SINH");
    public static string ReviveForAdvert => In("GO ON FOR AN ADVERT", "XEM ĐỂ HỒI SINH");
}
