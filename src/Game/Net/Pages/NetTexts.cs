using static Brivo.Texts;

namespace Brivo.Net;

/// <summary>What players read on their way to a game on two devices, and when it ends.</summary>
public static class NetTexts
{
    public static string OnThisDevice => In("ON THIS DEVICE", "TRÊN MÁY NÀY");
    public static string OnTwoDevices => In("OR ON TWO DEVICES, IN THE SAME NETWORK:", "HOẶC TRÊN HAI MÁY, CÙNG MỘT MẠNG:");
    public static string Host => In("HOST", "TẠO PHÒNG");
    public static string Join => In("JOIN", "VÀO PHÒNG");

    public static string NameOfGame => In("YOUR GAME IS CALLED", "TÊN PHÒNG CỦA BẠN");
    public static string AnyName => In("A name", "Một cái tên");
    public static string OpenGame => In("OPEN IT", "MỞ PHÒNG");
    public static string CloseGame => In("CLOSE IT", "ĐÓNG PHÒNG");
    public static string AboutWaiting =>
        In("Waiting for your friend, who presses JOIN on the other device.", "Đang chờ bạn của bạn bấm VÀO PHÒNG trên máy kia.");

    public static string NobodyCame =>
        In(
            "Your friend presses JOIN. If your game isn't listed there: both must be in the same network, and your firewall must let the game in.",
            "Bạn của bạn hãy bấm VÀO PHÒNG. Nếu ở đó không thấy phòng này: hai máy phải cùng một mạng, và tường lửa máy này phải cho trò chơi qua."
        );

    public static string Games => In("OPEN GAMES", "CÁC PHÒNG ĐANG MỞ");
    public static string Nameless => In("NAMELESS", "KHÔNG TÊN");
    public static string Looking =>
        In(
            "Looking for games. Your friend presses HOST on the other device.",
            "Đang tìm phòng. Bạn của bạn hãy bấm TẠO PHÒNG trên máy kia."
        );

    public static string NoneFound =>
        In(
            "No game found yet. Both must be in the same network, and the host's firewall must let the game in.",
            "Chưa tìm thấy phòng. Hai máy phải cùng một mạng, và tường lửa của chủ phòng phải cho trò chơi qua."
        );

    public static string Joining(string host) => In($"Joining {host} …", $"Đang vào {host} …");

    public static string PortTaken(int port) =>
        In(
            $"Port {port} is taken. Does another copy of the game host here?",
            $"Cổng {port} đang bận. Có bản khác của trò chơi đang mở phòng trên máy này không?"
        );

    public static string YourPause => In("You have paused.", "Bạn đã tạm dừng.");
    public static string OtherPause => In("Your friend has paused.", "Bạn của bạn đã tạm dừng.");
    public static string AwayPause => In("Your friend has been called away from the game.", "Bạn của bạn vừa rời cửa sổ trò chơi.");

    public static string You => In("YOU", "BẠN");
    public static string Ready => In("READY!", "SẴN SÀNG!");
    public static string Waiting => In("WAITING FOR YOUR FRIEND …", "ĐANG CHỜ BẠN CỦA BẠN …");
    public static string NotHeard =>
        In(
            "The other device isn't heard. The fight goes on once it is back.",
            "Mất tín hiệu từ máy kia. Trận đấu tiếp tục khi có tín hiệu trở lại."
        );

    public static string OtherIsReady => In("YOUR FRIEND WANTS ANOTHER ROUND!", "BẠN CỦA BẠN MUỐN ĐẤU TIẾP!");
    public static string NextRound => In("NEXT ROUND", "HIỆP TIẾP THEO");
    public static string Enough => In("ENOUGH", "ĐỦ RỒI");
    public static string Goodbye => In("GOOD FIGHT! SEE YOU.", "ĐẤU HAY LẮM! HẸN GẶP LẠI.");
    public static string RoundComes => In("THE NEXT ROUND COMES …", "HIỆP TIẾP THEO SẮP BẮT ĐẦU …");
    public static string Over => In("IT IS OVER", "KẾT THÚC");
    public static string Home => In("HOME", "VỀ MENU");

    /// <param name="here">The slot of whoever reads it.</param>
    public static string Why(Farewell farewell, int here) =>
        farewell.Why switch
        {
            Parting.NoAnswer => In(
                "The host doesn't answer. Does a firewall hold the game back there?",
                "Chủ phòng không trả lời. Có tường lửa nào chặn trò chơi ở đó không?"
            ),
            Parting.Full => In("Two play there already.", "Ở đó đã có hai người chơi."),
            Parting.OtherVersion => In(
                $"You have version {FightVersion.Number}, the host {farewell.Version}. Both need the same.",
                $"Bạn có phiên bản {FightVersion.Number}, chủ phòng có {farewell.Version}. Cả hai cần cùng một phiên bản."
            ),
            Parting.Left => here == 0
                ? In("Your friend has left.", "Bạn của bạn đã rời đi.")
                : In("The host has left.", "Chủ phòng đã rời đi."),
            Parting.Declined => In("Your friend doesn't want another round.", "Bạn của bạn không muốn đấu thêm hiệp nữa."),
            _ => In("The connection is lost.", "Mất kết nối."),
        };
}
