using Brivo.Arena;
using static Brivo.Texts;

namespace Brivo.Editor;

/// <summary>What a builder reads.</summary>
internal static class EditorTexts
{
    public static string Unnamed => In("NEW LEVEL", "BẢN ĐỒ MỚI");
    public static string Levels => In("YOUR LEVELS", "BẢN ĐỒ CỦA BẠN");
    public static string Try => In("TRY IT", "CHƠI THỬ");
    public static string Back => In("BACK TO BUILDING", "VỀ XÂY TIẾP");
    public static string Save => In("SAVE", "LƯU");

    public static string Saved(string name) => In($"'{name}' IS SAVED", $"ĐÃ LƯU '{name}'");

    public static string SaveAs => In("SAVE A COPY", "LƯU BẢN SAO");
    public static string Delete => In("DELETE", "XÓA");

    public static string ReallyDelete(string name) => In($"DELETE '{name}' FOR GOOD?", $"XÓA HẲN '{name}'?");

    public static string Deleted(string name) => In($"'{name}' IS GONE", $"ĐÃ XÓA '{name}'");

    public static string Unsaved => In("YOUR WORK ISN'T SAVED YET", "BẢN VẼ CHƯA ĐƯỢC LƯU");
    public static string Forget => In("DON'T SAVE", "KHÔNG LƯU");
    public static string NameIt => In("NAME YOUR LEVEL", "ĐẶT TÊN BẢN ĐỒ");
    public static string Name => In("ITS NAME", "TÊN BẢN ĐỒ");
    public static string Taken => In("THERE IS A LEVEL OF THAT NAME", "ĐÃ CÓ BẢN ĐỒ TÊN NÀY");
    public static string NoName => In("THAT CAN'T BE ITS NAME", "KHÔNG ĐẶT TÊN NÀY ĐƯỢC");
    public static string Empty => In("THERE IS NOTHING TO SAVE YET", "CHƯA CÓ GÌ ĐỂ LƯU");

    public static string Damaged(string name, string why) => In($"'{name}': {why}. ITS FILE IS KEPT", $"'{name}': {why}, TỆP ĐƯỢC GIỮ LẠI");

    public static string UnfinishedDamaged =>
        In("YOUR UNFINISHED LEVEL IS DAMAGED. ITS FILE IS KEPT", "BẢN VẼ DANG DỞ BỊ HỎNG, TỆP ĐƯỢC GIỮ LẠI");

    public static string CantWrite => In("IT CAN'T BE WRITTEN TO THE DISK", "KHÔNG GHI ĐƯỢC VÀO ĐĨA");
    public static string TooMany => In($"{LevelData.Most} PIECES ARE THE MOST", $"NHIỀU NHẤT {LevelData.Most} KHỐI");
    public static string TooFar => In("THAT IS TOO FAR OUT", "XA QUÁ RỒI");

    public static string Surroundings => In("SKY AND SEA", "TRỜI VÀ BIỂN");
    public static string Upper => In("ABOVE", "TRÊN");
    public static string Lower => In("BELOW", "DƯỚI");
    public static string Apply => In("TAKE IT", "ÁP DỤNG");
    public static string Start => In("START", "XUẤT PHÁT");

    public static string First =>
        In("Pull a block under the fighters: they need ground to stand on.", "Kéo một khối dưới chân các đấu sĩ để họ có chỗ đứng.");

    /// <summary>What a button does that has only a picture, by its name; none where it says so itself.</summary>
    public static string? Of(string button) =>
        button switch
        {
            "icon-home" => In("To the menu", "Về trang chính"),
            "icon-save" => In("Save (Ctrl S)", "Lưu (Ctrl S)"),
            "icon-undo" => In("Undo (Ctrl Z)", "Hoàn tác (Ctrl Z)"),
            "icon-redo" => In("Redo (Ctrl Y)", "Làm lại (Ctrl Y)"),
            "icon-sky" => In("Colours of the sky, the sea, the start", "Màu trời, biển và chỗ xuất phát"),
            "icon-copy" => In("Another one of each (Ctrl C)", "Nhân đôi (Ctrl C)"),
            "icon-flip-x" => In("Mirror left to right", "Lật trái phải"),
            "icon-flip-y" => In("Mirror top to bottom", "Lật trên dưới"),
            "icon-turn-left" => In("Turn left (Q)", "Xoay trái (Q)"),
            "icon-turn-right" => In("Turn right (E)", "Xoay phải (E)"),
            "icon-erase" => In("Away with it (Del)", "Xóa (Del)"),
            "icon-zoom-in" => In("Nearer (wheel)", "Lại gần (con lăn)"),
            "icon-zoom-out" => In("Farther (wheel)", "Ra xa (con lăn)"),
            _ => null,
        };

    /// <summary>The name of a kind of piece, and what it is good for.</summary>
    public static string Of(TileKind kind) => $"{kind.Name}: {kind.Use}";

    public static string Selecting => In("Tap pieces to select them, pull to move them.", "Chạm để chọn khối, kéo để di chuyển.");
    public static string Turning => In("Pull around the middle to turn what is selected.", "Kéo quanh tâm để xoay khối đã chọn.");
    public static string Sizing => In("Pull a corner to make a piece larger or smaller.", "Kéo góc để đổi kích thước khối.");
    public static string Framing => In("Pull a frame around all that you want to select.", "Kéo khung quanh những khối muốn chọn.");
}
