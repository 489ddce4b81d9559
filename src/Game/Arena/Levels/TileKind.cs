namespace Brivo.Arena;

/// <summary>One of the kinds of pieces that levels are made of. Its number is stored in levels and never changes.</summary>
public sealed record TileKind
{
    public const int Shuttle = 8,
        Lift = 9,
        Spikes = 11,
        Bodywork = 12,
        Wheel = 13,
        Spawn = 22,
        LooseBlock = 24,
        Water = 25,
        LowerSky = 26,
        UpperSky = 27;

    private static readonly Vector2 Marker = new(2),
        Block = new(2.5f);

    private readonly (string, string) name,
        use;

    /// <param name="name">In English and in Vietnamese, like its use.</param>
    private TileKind((string, string) name, (string, string) use, TileLook look, Func<TileData, SceneObject> build) =>
        (this.name, this.use, Look, Build) = (name, use, look, build);

    /// <summary>By number.</summary>
    public static IReadOnlyList<TileKind> All { get; } =
    [
        new(
            ("BLOCK", "KHỐI"),
            ("Stands where you put it.", "Đứng yên tại chỗ."),
            new(0x4b3e7e, 0x272049, 0x8ef0b0) { Cover = 0x3fbf8a },
            PlainTiles.Still
        ),
        new(
            ("CRATE", "THÙNG GỖ"),
            ("Falls, and can be pushed.", "Rơi xuống và đẩy được."),
            new(0xc98a4b, 0x8a5428, 0xf2c48a) { Emblem = "tile-crate" },
            PlainTiles.Falling
        )
        {
            CanMove = true,
        },
        new(
            ("TRAMPOLINE", "BẠT NHÚN"),
            ("Throws up whoever steps on it.", "Hất tung ai bước lên."),
            new(0xe86aa6, 0xa83b72, 0xffc3e0) { Emblem = "tile-up" },
            PlainTiles.Springy
        ),
        new(
            ("CRACKED ROCK", "ĐÁ NỨT"),
            ("A hard blow tears it loose.", "Va mạnh sẽ long ra."),
            new(0x8d90a8, 0x5b5e78, 0xc9ccdf) { Emblem = "tile-crack" },
            CrackedRockTile.Build
        )
        {
            CanMove = true,
        },
        new(
            ("BLINKER", "KHỐI NHẤP NHÁY"),
            ("Solid for three seconds, gone for three.", "Ba giây rắn, ba giây biến mất."),
            new(0x2bb7e8, 0x1784b4, 0xa5e9ff) { Emblem = "tile-clock" },
            data => BlinkerTile.Build(data, late: false)
        ),
        new(
            ("MELTING ICE", "BĂNG TAN"),
            ("Shrinks away once it is touched.", "Chạm vào là tan dần."),
            new(0xd4f1ff, 0x8fcdf0, 0xffffff) { Emblem = "tile-shrink" },
            MeltingIceTile.Build
        ),
        new(("BUMPER", "NÚM BẬT"), ("Throws off whoever touches it.", "Bật văng ai chạm vào."), new("tile-bumper"), BumperTile.Build)
        {
            IsScalable = false,
            IsRound = true,
            Size = new(3),
        },
        new(
            ("STEEL WALL", "TƯỜNG THÉP"),
            ("Stops weapons and shots, too.", "Chặn cả vũ khí lẫn đạn."),
            new(0x5a6b94, 0x38446a, 0xa9bce6) { Emblem = "tile-shield" },
            PlainTiles.Wall
        ),
        new(
            ("SHUTTLE", "BỆ CHẠY NGANG"),
            ("Goes from side to side and carries you.", "Chạy qua lại và chở bạn."),
            new(0x2fc1a8, 0x178572, 0x9cf0df) { Emblem = "tile-sideways", EmblemTurns = true },
            PlainTiles.Shuttle
        )
        {
            CanMove = true,
        },
        new(
            ("LIFT", "THANG NÂNG"),
            ("Goes up and down and carries you.", "Chạy lên xuống và chở bạn."),
            new(0x2fc1a8, 0x178572, 0x9cf0df) { Emblem = "tile-upright", EmblemTurns = true },
            PlainTiles.Shuttle
        )
        {
            CanMove = true,
        },
        new(
            ("SEESAW", "BẬP BÊNH"),
            ("Swings around its middle.", "Quay quanh điểm giữa."),
            new(0xb87a3d, 0x7a4a22, 0xf0be80) { Emblem = "tile-hinge" },
            PlainTiles.Seesaw
        )
        {
            CanMove = true,
        },
        new(
            ("SPIKES", "GAI NHỌN"),
            ("Hurt, and throw off whoever touches them.", "Gây đau và hất văng."),
            new(0x4a2748, 0x2a1230, 0xff7a6e) { HasSpikes = true },
            SpikesTile.Build
        ),
        new(
            ("BODYWORK", "KHUNG XE"),
            ("Welded to its own kind wherever they touch.", "Tự hàn dính khi chạm nhau."),
            new(0xf2a81d, 0xb87608, 0xffe08a) { Emblem = "tile-weld" },
            BodyworkTile.Build
        )
        {
            CanMove = true,
        },
        new(
            ("WHEEL", "BÁNH XE"),
            ("Turns on the bodywork that it touches.", "Gắn vào khung xe nó chạm."),
            new("tile-wheel"),
            WheelTile.Build
        )
        {
            CanMove = true,
            IsScalable = false,
            IsRound = true,
            Size = new(3),
        },
        new(("SPRING", "LÒ XO"), ("A small trampoline.", "Bạt nhún nhỏ."), new("tile-spring"), PlainTiles.Springy)
        {
            IsScalable = false,
            Size = new(2.5f, 1.25f),
        },
        new(
            ("SWITCH", "CÔNG TẮC"),
            ("Hit it: red and blue blocks change.", "Đánh vào để đổi khối đỏ và xanh."),
            new("tile-switch"),
            SwitchTile.Build
        )
        {
            IsScalable = false,
            Size = Block,
        },
        new(
            ("RED BLOCK", "KHỐI ĐỎ"),
            ("Solid until a switch is hit.", "Rắn đến khi bật công tắc."),
            new(0xe2574c, 0xa5332b, 0xffb0a8) { Emblem = "tile-on" },
            data => SwitchableTile.Build(data, solid: true)
        ),
        new(
            ("BLUE BLOCK", "KHỐI XANH"),
            ("Solid once a switch is hit.", "Rắn sau khi bật công tắc."),
            new(0x4a6fe0, 0x2f479c, 0xa9c0ff) { Emblem = "tile-off" },
            data => SwitchableTile.Build(data, solid: false)
        )
        {
            IsOpenAtFirst = true,
        },
        new(
            ("ENGINE", "ĐỘNG CƠ"),
            ("Drives the piece under it the way it points.", "Đẩy khối bên dưới theo hướng mũi tên."),
            new("tile-mover"),
            EngineTile.Build
        )
        {
            IsScalable = false,
            IsRound = true,
            Size = Marker,
            GivesMotion = true,
        },
        new(
            ("TURNS LEFT", "QUAY TRÁI"),
            ("Turns the piece under it to the left.", "Quay khối bên dưới sang trái."),
            new("tile-rotor"),
            RotorTile.Build
        )
        {
            IsScalable = false,
            IsRound = true,
            Size = Marker,
            GivesMotion = true,
            Spin = 200,
        },
        new(
            ("TURNS RIGHT", "QUAY PHẢI"),
            ("Turns the piece under it to the right.", "Quay khối bên dưới sang phải."),
            new("tile-rotor-right"),
            RotorTile.Build
        )
        {
            IsScalable = false,
            IsRound = true,
            Size = Marker,
            GivesMotion = true,
            Spin = -200,
        },
        new(
            ("PIN", "ĐINH GHIM"),
            ("Holds the piece under it; it can still turn.", "Ghim khối bên dưới, vẫn quay được."),
            new("tile-pin"),
            PinTile.Build
        )
        {
            IsScalable = false,
            IsRound = true,
            Size = Marker,
            GivesMotion = true,
        },
        Setting("START", "XUẤT PHÁT"),
        new(
            ("LATE BLINKER", "NHẤP NHÁY TRỄ"),
            ("Gone while the other one is solid.", "Biến mất khi loại kia còn rắn."),
            new(0xb05ae0, 0x7a34a6, 0xe6bcff) { Emblem = "tile-clock" },
            data => BlinkerTile.Build(data, late: true)
        )
        {
            IsOpenAtFirst = true,
        },
        new(
            ("LOOSE BLOCK", "KHỐI RỜI"),
            ("Falls, and weapons knock it about.", "Rơi xuống, vũ khí đánh bay được."),
            new(0x9bd45a, 0x5f9a2c, 0xdcf7b0) { Emblem = "tile-hit" },
            LooseTile.Build
        )
        {
            CanMove = true,
        },
        Setting("WATER", "NƯỚC"),
        Setting("LOWER SKY", "TRỜI DƯỚI"),
        Setting("UPPER SKY", "TRỜI TRÊN"),
    ];

    public string Name => Texts.In(name.Item1, name.Item2);

    /// <summary>What it is good for.</summary>
    public string Use => Texts.In(use.Item1, use.Item2);

    public TileLook Look { get; }

    /// <summary>What it is in play.</summary>
    public Func<TileData, SceneObject> Build { get; }

    /// <summary>It comes in any size.</summary>
    public bool IsScalable { get; private init; } = true;

    public bool IsRound { get; private init; }

    /// <summary>At scale 1, in units.</summary>
    public Vector2 Size { get; private init; } = Vector2.One;

    /// <summary>It lies on another piece and gives that one a motion.</summary>
    public bool GivesMotion { get; private init; }

    /// <summary>Degrees a second, to the left, by which it turns the piece on which it lies; 0 for all others.</summary>
    public float Spin { get; private init; }

    /// <summary>It moves, or is moved by whatever touches it.</summary>
    public bool CanMove { get; private init; }

    /// <summary>As a match begins, it lets everybody through.</summary>
    public bool IsOpenAtFirst { get; private init; }

    /// <summary>It stands for a setting of the whole level: nobody sees or touches it.</summary>
    public bool IsSetting { get; private init; }

    private static TileKind Setting(string english, string vietnamese) =>
        new((english, vietnamese), ("", ""), new(""), _ => new(english)) { IsSetting = true, IsScalable = false };
}
