using Brivo.Services;

namespace Brivo;

/// <summary>What a player reads, in English and in Vietnamese.</summary>
public static class Texts
{
    // Home.
    public static string Slogan => In("LOOSE-LIMBED DUELS", "SO TÀI TAY CHÂN LỎNG LẺO");
    public static string OnePlayer => In("1 PLAYER", "1 NGƯỜI CHƠI");
    public static string TwoPlayers => In("2 PLAYERS", "2 NGƯỜI CHƠI");
    public static string MorePlayers => In("3-4 FIGHTERS", "3-4 ĐẤU SĨ");
    public static string Survival => In("SURVIVAL", "SINH TỒN");
    public static string BossFight => In("BOSS FIGHT", "ĐẤU TRÙM");
    public static string BattleModes => In("BATTLE MODES", "CHẾ ĐỘ ĐẤU");
    public static string MiniGames => In("MINI-GAMES", "TRÒ CHƠI NHỎ");
    public static string MapEditor => In("MAP EDITOR", "TẠO BẢN ĐỒ");

    public static string ToNextLevel(int experience, int level) =>
        In($"{experience} XP TO LEVEL {level}", $"CÒN {experience} KINH NGHIỆM ĐẾN CẤP {level}");

    public static string Loading(int percent) => In($"LOADING {percent} %", $"ĐANG TẢI {percent} %");

    // The shop.
    public static string DailyPrizes => In("DAILY PRIZES", "QUÀ MỖI NGÀY");
    public static string Rewards => In("REWARDS", "PHẦN THƯỞNG");
    public static string Backgrounds => In("BACKGROUNDS", "PHÔNG NỀN");

    public static string Day(int number) => In($"DAY {number}", $"NGÀY {number}");

    /// <summary>What a weapon does when the stick is let go, or by its button.</summary>
    public static string LetGo(string trick, bool byButton = false) =>
        byButton ? In($"Strike: {trick}.", $"Tung chiêu: {trick}.") : In($"Let go: {trick}.", $"Thả ra: {trick}.");

    public static string Claim => In("CLAIM", "NHẬN");
    public static string Today => In("TODAY", "HÔM NAY");
    public static string Tomorrow => In("TOMORROW", "NGÀY MAI");

    public static string Gained(string thing) => In($"YOURS: {thing}", $"BẠN NHẬN ĐƯỢC: {thing}");

    public static string SomeCoins(int number) => In($"{number} COINS", $"{number} XU");

    public static string NewWeapon => In("A NEW WEAPON?", "VŨ KHÍ MỚI?");
    public static string YoursFor => In("YOURS FOR ...", "ĐỔI LẤY ...");
    public static string Watch => In("WATCH", "XEM");
    public static string FollowUs => In("FOLLOW US", "THEO DÕI");
    public static string OtherGames => In("OUR GAMES", "GAME KHÁC");
    public static string OpensInBrowser => In("OPEN IN YOUR BROWSER?", "MỞ TRONG TRÌNH DUYỆT?");
    public static string OpenIt => In("OPEN", "MỞ");
    public static string News => In("NEWS", "TIN MỚI");
    public static string ReadMore => In("READ MORE", "XEM THÊM");

    // The costume duel.
    public static string CostumeDuel => In("COSTUME DUEL", "ĐẤU HÓA TRANG");
    public static string Clothes => In("CLOTHES", "QUẦN ÁO");

    // Setting a match up.
    public static string Player(int slot) => In($"PLAYER {slot + 1}", $"NGƯỜI CHƠI {slot + 1}");

    public static string You => In("YOU", "BẠN");

    public static string Players(int first) => In($"PLAYERS {first} + {first + 1}", $"NGƯỜI CHƠI {first} + {first + 1}");

    public static string MoreThere => In("+ FIGHTERS 3 AND 4  ›", "+ ĐẤU SĨ 3 VÀ 4  ›");
    public static string Nobody => In("NOBODY", "BỎ TRỐNG");
    public static string Human => In("HUMAN", "NGƯỜI");

    public static string Bot(int strength) =>
        strength switch
        {
            1 => In("BOT: EASY", "MÁY: DỄ"),
            2 => In("BOT: MEDIUM", "MÁY: VỪA"),
            _ => In("BOT: HARD", "MÁY: KHÓ"),
        };

    public static string BotStars(int strength) => In("BOT ", "MÁY ") + new string('*', strength);

    public static string StickLeft => In("STICK ON THE LEFT", "CẦN BÊN TRÁI");
    public static string StickRight => In("STICK ON THE RIGHT", "CẦN BÊN PHẢI");
    public static string BotsOnly => In("BOTS ONLY", "CHỈ DÀNH CHO MÁY");
    public static string Ally => In("ON YOUR SIDE", "ĐỒNG ĐỘI");
    public static string Weapon => In("WEAPON", "VŨ KHÍ");
    public static string Look => In("LOOK", "TRANG PHỤC");
    public static string NoLook => In("NOTHING", "KHÔNG");
    public static string Colours => In("COLOURS", "MÀU SẮC");
    public static string NoRim => In("NO RIM", "KHÔNG VIỀN");
    public static string TeamRim => In("TEAM RIM", "VIỀN ĐỘI");
    public static string WhiteRim => In("WHITE RIM", "VIỀN TRẮNG");
    public static string ThisOne => In("THIS ONE", "MÓN NÀY");
    public static string Coins => In("COINS", "XU");
    public static string RandomWeapon => In("RANDOM WEAPON", "VŨ KHÍ NGẪU\u00a0NHIÊN");
    public static string AnyWeapon => In("Drawn anew for each match.", "Mỗi trận bốc lại một món.");
    public static string RandomArena => In("RANDOM ARENA", "BỐC THĂM");
    public static string Arenas => In("ARENAS", "ĐẤU TRƯỜNG");
    public static string Surprise => In("DRAWN ANEW EACH TIME", "MỖI LẦN BỐC LẠI");
    public static string InDraw => In("CAN COME UP AT RANDOM", "CÓ THỂ ĐƯỢC BỐC THĂM");
    public static string OutOfDraw => In("RANDOM ARENA LEAVES IT OUT", "KHÔNG ĐƯỢC BỐC THĂM");
    public static string Go => In("GO!", "ĐẤU!");
    public static string NobodyPlays => In("SOMEBODY HAS TO PLAY", "CẦN CÓ NGƯỜI CHƠI");
    public static string OneTeamOnly => In("IT TAKES TWO TEAMS TO FIGHT", "CẦN CÓ HAI ĐỘI ĐỂ ĐẤU");
    public static string Crowded => In("TOO MUCH IN ONE PLACE", "QUÁ NHIỀU THỨ Ở MỘT CHỖ");
    public static string LastInDraw => In("SOMETHING MUST BE LEFT TO DRAW", "PHẢI CÒN LẠI GÌ ĐÓ ĐỂ BỐC THĂM");
    public static string EmptyDraw => In("NO ARENA IS LEFT IN THE DRAW", "KHÔNG CÒN ĐẤU TRƯỜNG ĐỂ BỐC THĂM");

    // The tutorial.
    public static string Tutorial => In("TUTORIAL", "HƯỚNG DẪN");
    public static string NewHere => In("NEW HERE?", "BẠN MỚI CHƠI?");
    public static string NewHereText =>
        In("Four moves, one minute, and nobody hits back.", "Bốn động tác, một phút, và không ai đánh trả.");
    public static string PlayIt => In("PLAY IT", "CHƠI THỬ");

    // How to play.
    public static string StickAndButtons => In("STICK AND BUTTONS", "CẦN VÀ NÚT");

    // Why something can't be done.
    public static string TooFewCoins(int missing) =>
        In(missing == 1 ? "1 COIN IS MISSING" : $"{missing} COINS ARE MISSING", $"CÒN THIẾU {missing} XU");

    public static string StillLocked(int coins) => In($"STILL LOCKED: {coins} COINS OPEN IT", $"CÒN KHÓA: {coins} XU ĐỂ MỞ");

    public static string OpensAt(string door, int level) => In($"{door} OPENS AT LEVEL {level}", $"{door} MỞ Ở CẤP {level}");

    public static string FromLevel(int level, int experience) =>
        In($"OPENS AT LEVEL {level}, IN {experience} XP", $"MỞ Ở CẤP {level}, CÒN {experience} KINH NGHIỆM");

    public static string NoAdvert => In("NO ADVERT CAN BE SHOWN NOW", "HIỆN KHÔNG CHIẾU ĐƯỢC QUẢNG CÁO");

    public static string NoBrowser(Uri page) => In($"NO BROWSER HERE: LOOK FOR {page.Host}", $"KHÔNG CÓ TRÌNH DUYỆT: HÃY TÌM {page.Host}");

    public static string NotBought => In("IT CAN'T BE SAVED, SO YOU KEEP YOUR COINS", "KHÔNG LƯU ĐƯỢC NÊN BẠN VẪN GIỮ XU");
    public static string NotKept => In("CAN'T SAVE: DISK FULL OR LOCKED?", "KHÔNG THỂ LƯU: ĐĨA ĐẦY HOẶC BỊ KHÓA?");
    public static string Damaged => In("SOME SETTINGS WERE DAMAGED", "MỘT SỐ CÀI ĐẶT BỊ HỎNG");

    // A match.
    public static string Ready => In("READY", "SẴN SÀNG");
    public static string BlowsHurt => In("BLOWS HURT NOW!", "ĐÒN ĐÁNH MẤT MÁU!");
    public static string KnockedOut => In("K.O.!", "HẠ GỤC!");
    public static string Victory => In("VICTORY", "CHIẾN THẮNG");
    public static string Defeat => In("DEFEAT", "THẤT BẠI");
    public static string FellOut => In("YOU FELL!", "BẠN ĐÃ RƠI!");
    public static string Draw => In("DRAW", "HÒA");

    public static string Wins(int team) =>
        team switch
        {
            0 => In("BLUE WINS", "XANH DƯƠNG THẮNG"),
            1 => In("AMBER WINS", "VÀNG THẮNG"),
            2 => In("GREEN WINS", "XANH LÁ THẮNG"),
            _ => In("PINK WINS", "HỒNG THẮNG"),
        };

    public static string Wins(string player) => In($"{player} WINS", $"{player} THẮNG");

    public static string Level(int level) => In($"LEVEL {level}", $"CẤP {level}");

    public static string Again => In("AGAIN", "ĐẤU LẠI");
    public static string Resume => In("RESUME", "TIẾP TỤC");
    public static string Restart => In("RESTART", "CHƠI LẠI");
    public static string LeaveMatch => In("QUIT", "RỜI TRẬN");

    public static string Opened(string door) => In($"{door} IS OPEN!", $"{door} ĐÃ MỞ!");

    public static string Pause => In("PAUSE", "TẠM DỪNG");
    public static string Rounds => In("ROUNDS", "HIỆP");
    public static string RoundsWon => In("ROUNDS WON", "SỐ HIỆP ĐÃ THẮNG");

    public static string InARow(int rounds) => In($"{rounds} IN A ROW!", $"{rounds} HIỆP LIÊN TIẾP!");

    public static string NeckAndNeck => In("NECK AND NECK!", "NGANG TÀI NGANG SỨC!");
    public static string Offline => In("OFFLINE: NOTHING IS PAID", "NGOẠI TUYẾN: KHÔNG CÓ THƯỞNG");
    public static string RateIt => In("RATE THE GAME", "ĐÁNH GIÁ TRÒ CHƠI");
    public static string NotNow => In("NOT NOW", "ĐỂ SAU");
    public static string NoArena => In("THIS ARENA CAN'T BE LOADED", "KHÔNG TẢI ĐƯỢC ĐẤU TRƯỜNG NÀY");

    // Settings.
    public static string Settings => In("SETTINGS", "CÀI ĐẶT");
    public static string Language => In("LANGUAGE", "NGÔN NGỮ");
    public static string Sound => In("SOUND", "ÂM THANH");
    public static string Music => In("MUSIC", "NHẠC");
    public static string Effects => In("EFFECTS", "HIỆU ỨNG");

    /// <param name="fight">What two who play on two devices need alike.</param>
    public static string Version(Version version, int fight) =>
        In($"VERSION {version.ToString(3)} · {fight}", $"PHIÊN BẢN {version.ToString(3)} · {fight}");

    public static string Terms => In("TERMS OF USE", "ĐIỀU KHOẢN SỬ DỤNG");
    public static string PrivacyPolicy => In("PRIVACY POLICY", "CHÍNH SÁCH BẢO MẬT");
    public static string Privacy => In("PRIVACY", "QUYỀN RIÊNG TƯ");
    public static string PrivacyText =>
        In(
            "Brivo keeps your settings and your progress on this device. It sends nothing to anybody.",
            "Brivo chỉ lưu cài đặt và tiến trình của bạn trên thiết bị này và không gửi gì cho ai."
        );
    public static string MayTell =>
        In(
            "May Brivo write down how it is played? Nothing in it says who you are.",
            "Brivo có thể ghi lại cách bạn chơi không? Không có gì trong đó cho biết bạn là ai."
        );
    public static string Agreed =>
        In("You let Brivo write down how it is played. May it go on?", "Bạn đã cho phép Brivo ghi lại cách chơi. Có tiếp tục không?");
    public static string Refused =>
        In("Brivo writes nothing down about how it is played. May it?", "Brivo không ghi lại gì về cách chơi. Bạn có cho phép không?");
    public static string NewVersion => In("NEW VERSION", "PHIÊN BẢN MỚI");
    public static string NewVersionText =>
        In("There is a newer Brivo. Your progress stays.", "Đã có phiên bản Brivo mới hơn. Tiến trình của bạn được giữ nguyên.");
    public static string GetIt => In("GET IT", "TẢI VỀ");
    public static string StillToWin => In("STILL TO WIN", "ĐANG CHỜ BẠN");
    public static string Quit => In("QUIT", "THOÁT");
    public static string DoubleCoins => In("DOUBLE COINS", "X2 XU");
    public static string DoubleExperience => In("DOUBLE XP", "X2 KINH NGHIỆM");

    public static string ForMatches(int number) => In($"FOR {number} MATCHES", $"TRONG {number} TRẬN");

    public static string MatchesLeft(int number) => In($"{number} MATCHES LEFT", $"CÒN {number} TRẬN");

    public static string AtOnce => In("AT ONCE", "NHẬN NGAY");
    public static string Leave => In("LEAVE THE GAME?", "THOÁT TRÒ CHƠI?");
    public static string Yes => In("YES", "CÓ");
    public static string No => In("NO", "KHÔNG");

    /// <summary>What each language calls itself, by what is stored for it; see <see cref="StoreKey.Language"/>.</summary>
    public static readonly string[] Languages = ["Tiếng Việt", "English"];

    /// <summary>The player's choice; at first that of the device.</summary>
    public static bool Vietnamese =>
        World.Running is { } world
        && world.Preferences.GetInt(StoreKey.Language, world.Shared<GameServices>()?.Language == "vi" ? 0 : 1) == 0;

    /// <summary>What is stored for that language.</summary>
    public static int Spoken => Vietnamese ? 0 : 1;

    /// <summary>The text in the player's language. What has a folder of its own keeps its texts there.</summary>
    public static string In(string english, string vietnamese) => Vietnamese ? vietnamese : english;
}
