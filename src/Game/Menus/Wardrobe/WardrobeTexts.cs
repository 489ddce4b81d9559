namespace Brivo.Menus;

/// <summary>What players read in the wardrobe.</summary>
internal static class WardrobeTexts
{
    public static string Head => Texts.In("HEAD", "ĐẦU");
    public static string UpperBody => Texts.In("UPPER BODY", "THÂN TRÊN");
    public static string LowerBody => Texts.In("LOWER BODY", "THÂN DƯỚI");
    public static string Wear => Texts.In("WEAR IT", "MẶC VÀO");
    public static string Worn => Texts.In("YOU WEAR IT", "ĐANG MẶC");
    public static string Choose => Texts.In("TRY SOMETHING ON", "HÃY THỬ ĐỒ");
    public static string TakenOff => Texts.In("TAKEN OFF: 'WEAR IT' KEEPS IT", "ĐÃ CỞI: BẤM 'MẶC VÀO' ĐỂ GIỮ");
    public static string Shuffle => Texts.In("SHUFFLE", "TRỘN");
}
