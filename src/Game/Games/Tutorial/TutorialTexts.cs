using static Brivo.Texts;

namespace Brivo.Games;

/// <summary>What a new player reads in the first match.</summary>
internal static class TutorialTexts
{
    public static string Lesson(int step) =>
        step switch
        {
            0 => In("HOLD: RUN RIGHT", "GIỮ: CHẠY SANG PHẢI"),
            1 => In("HOLD: RUN LEFT", "GIỮ: CHẠY SANG TRÁI"),
            2 => In("HOLD: SHIELD", "GIỮ: KHIÊN"),
            3 => In("HOLD: JUMP", "GIỮ: NHẢY"),
            _ => In("PUSH, LET GO: STRIKE", "ĐẨY RỒI THẢ: TUNG CHIÊU"),
        };

    public static string WellDone => In("WELL DONE!", "GIỎI LẮM!");
    public static string Controls => In("TRY BOTH, KEEP ONE", "THỬ CẢ HAI, GIỮ MỘT");
    public static string OneStick => In("ONE STICK", "MỘT CẦN");
    public static string AboutOneStick =>
        In("Up jumps, down shields,\nletting go strikes", "Lên để nhảy, xuống để che,\nthả ra để tung chiêu");
    public static string AboutButtons => In("Strike, jump, shield", "Tung chiêu, nhảy, khiên");
    public static string WhatButtonsDo => In("STRIKE, JUMP, SHIELD", "TUNG CHIÊU, NHẢY, KHIÊN");
    public static string ToTheFights => In("TO THE FIGHTS!", "VÀO TRẬN!");
}
