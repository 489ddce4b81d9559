using static Brivo.Texts;

namespace Brivo.Menus;

/// <summary>The rules that players can set, and what each does.</summary>
internal static class RuleTexts
{
    public static string Rules => In("RULES", "LUẬT ĐẤU");
    public static string AsUsual => In("ALL AS USUAL", "VỀ MẶC ĐỊNH");
    public static string HealthBars => In("HEALTH BARS", "THANH MÁU");
    public static string AboutHealthBars => In("Off: for a minute only a fall decides", "Tắt: phút đầu chỉ rơi mới thua");
    public static string FallsKill => In("INSTANT KNOCK-OUT", "RƠI LÀ THUA");
    public static string AboutFalls => In("Off: a fall only costs some health", "Tắt: rơi chỉ mất một ít máu");
    public static string Gravity => In("GRAVITY", "TRỌNG LỰC");
    public static string AboutGravity => In("Off: everybody floats", "Tắt: mọi người lơ lửng");
    public static string EnergyShield => In("ENERGY SHIELD", "KHIÊN NĂNG LƯỢNG");
    public static string AboutShield => In("Off: the stick held down dives instead", "Tắt: giữ cần xuống để lao xuống");
    public static string ShotsMeetWalls => In("WALLS STOP SHOTS", "TƯỜNG CHẶN ĐẠN");
    public static string AboutShots => In("Off: shots fly through the ground", "Tắt: đạn bay xuyên qua mặt đất");
    public static string SameWeapon => In("SAME WEAPON FOR ALL", "CÙNG MỘT VŨ KHÍ");
    public static string AboutSameWeapon => In("Everybody fights with that of player 1", "Ai cũng dùng vũ khí của người chơi 1");
    public static string Damage => In("DAMAGE", "SÁT THƯƠNG");
    public static string AboutDamage => In("How much every blow hurts", "Mỗi đòn đau đến mức nào");
    public static string JumpTime => In("RUN-UP TO A JUMP", "THỜI GIAN LẤY ĐÀ");
    public static string AboutJumpTime => In("How long the stick is held up for it", "Phải giữ cần lên bao lâu để nhảy");
    public static string JumpForce => In("JUMP FORCE", "LỰC NHẢY");
    public static string AboutJumpForce => In("How high and far a jump goes", "Nhảy cao và xa đến đâu");
}
