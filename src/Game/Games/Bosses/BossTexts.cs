using static Brivo.Texts;

namespace Brivo.Games;

/// <summary>What is read before and after a boss fight.</summary>
internal static class BossTexts
{
    public static string Series(int number) => In($"SERIES {number}", $"CHẶNG {number}");

    public static string Fight(int place) => In($"FIGHT {place} OF 5", $"TRẬN {place} / 5");

    public static string LastButOne => In("LAST BUT ONE", "TRẬN ÁP CHÓT");
    public static string Champion => In("THE CHAMPION", "NHÀ VÔ ĐỊCH");
    public static string LastFight => In("THE VERY LAST FIGHT", "TRẬN CUỐI CÙNG");
    public static string NextFight => In("NEXT FIGHT", "TRẬN TIẾP");
    public static string NextSeries => In("NEXT SERIES", "CHẶNG TIẾP");
    public static string FromTheFirst => In("FROM THE FIRST", "TỪ TRẬN ĐẦU");
    public static string SeriesAnew => In("BACK TO BOSS 1", "VỀ LẠI TRÙM 1");

    public static string LostByLeaving(int beaten) =>
        In(
            $"Whoever quits begins at boss 1 again:\n{beaten} of 5 beaten so far.",
            $"Rời trận là phải đấu lại từ trùm 1:\nđến giờ đã hạ {beaten} / 5."
        );

    public static string SameFight => In("THIS BOSS AGAIN", "ĐẤU LẠI TRÙM NÀY");
    public static string Free => In("FREE", "MIỄN PHÍ");
    public static string ForAdvert => In("FOR AN ADVERT", "XEM QUẢNG CÁO");
}
