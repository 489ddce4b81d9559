namespace Brivo.Fighters;

/// <summary>Something that a fighter can wear: a hat, a mask, a whole costume.</summary>
/// <param name="Number">From 2; choices and unlocks are stored by it, so it never changes.</param>
/// <param name="Pieces">On each part of the body from back to front; the last stands for the look where it is chosen.</param>
public sealed record Look(int Number, string English, string Vietnamese, params LookPiece[] Pieces)
{
    /// <summary>The number that wears nothing.</summary>
    public const int None = 1;

    public static IReadOnlyList<Look> All { get; } =
    [
        new(
            2,
            "ROUND HEAD",
            "ĐẦU TRÒN",
            new LookPiece("look-round-skin", 0, 0) { HasHeadColour = true },
            new LookPiece("look-round", 0, 0) { Turns = true }
        ),
        new(
            3,
            "CUBE HEAD",
            "ĐẦU VUÔNG",
            new LookPiece("look-cube-skin", 0, 0) { HasHeadColour = true },
            new LookPiece("look-cube-lid", 0, 0) { IsAccent = true, IsTrim = true },
            new LookPiece("look-cube", 0, 0) { Turns = true }
        ),
        new(4, "WIZARD", "PHÙ THỦY", new LookPiece("look-wizard", 0, 0.31f)),
        new(5, "MYSTIC", "HUYỀN BÍ", new LookPiece("look-mystic", 0, 0.15f)),
        new(
            6,
            "KARATE",
            "KARATE",
            new LookPiece("look-karate-belt", 0, -0.14f) { On = BodyPart.Belly },
            new LookPiece("look-karate-ends", -0.86f, 0.08f)
            {
                Behind = true,
                Turns = true,
                Hinge = new(-0.5f, 0.18f),
            },
            new LookPiece("look-karate", 0, 0.23f)
        ),
        new(
            7,
            "THIEF",
            "KẺ TRỘM",
            new LookPiece("look-thief-sack", -0.66f, -0.03f)
            {
                On = BodyPart.Chest,
                Behind = true,
                Turns = true,
            },
            new LookPiece("look-thief", 0, 0.36f)
        ),
        new(8, "SERGEANT", "TRUNG SĨ", new LookPiece("look-sergeant", 0.02f, 0.52f) { Turns = true }),
        new(9, "STRAW HAT", "NÓN RƠM", new LookPiece("look-farmer", 0, 0.6f)),
        new(
            10,
            "KING",
            "NHÀ VUA",
            new LookPiece("look-king-cape", 0, -0.56f)
            {
                On = BodyPart.Chest,
                Behind = true,
                Hinge = new(0, 0.5f),
            },
            new LookPiece("look-king-collar", 0, 0.52f) { On = BodyPart.Chest },
            new LookPiece("look-king", 0, 0.68f)
        ),
        new(11, "SLIME", "CHẤT NHỜN", new LookPiece("look-slime", 0, 0.23f)),
        new(
            12,
            "TRAVELLER",
            "LỮ KHÁCH",
            new LookPiece("look-traveller-pack", -0.48f, 0.04f)
            {
                On = BodyPart.Chest,
                Behind = true,
                Turns = true,
            },
            new LookPiece("look-traveller", 0, 0.61f) { Turns = true }
        ),
        new(
            13,
            "COMMANDO",
            "ĐẶC NHIỆM",
            new LookPiece("look-delta-vest", 0, 0) { On = BodyPart.Chest },
            new LookPiece("look-delta", 0.04f, 0.32f) { Turns = true }
        ),
        new(14, "PIXELS", "ĐIỂM ẢNH", new LookPiece("look-pixel", 0, 0.42f) { Turns = true, Bits = "look-pixel-bit" }),
        new(15, "MONK", "NHÀ SƯ", new LookPiece("look-monk-robe", 0, 0) { On = BodyPart.Chest }, new LookPiece("look-monk", 0, -0.03f)),
        new(16, "NORTHMAN", "NGƯỜI BẮC ÂU", new LookPiece("look-beard", 0, -0.14f)),
        new(17, "SKULL PUNK", "ĐẦU LÂU", new LookPiece("look-skull", 0, 0.31f)),
        new(18, "BRICK HEAD", "ĐẦU GẠCH", new LookPiece("look-brick", 0, 0.02f) { Turns = true }),
        new(
            19,
            "BANNER",
            "CỜ HIỆU",
            new LookPiece("look-banner", 0, 0.36f),
            new LookPiece("look-banner-flag", -0.68f, 1.09f)
            {
                On = BodyPart.Chest,
                Behind = true,
                Turns = true,
                Hinge = new(-0.16f, -0.3f),
            }
        ),
        new(
            20,
            "GREAT HELM",
            "MŨ TRỤ",
            new LookPiece("look-templar-coat", 0, 0) { On = BodyPart.Chest },
            new LookPiece("look-templar", 0, 0.06f)
        ),
        new(21, "GLOOM KNIGHT", "HẮC HIỆP SĨ", new LookPiece("look-gloom", 0, 0.41f)),
        new(
            22,
            "GOLEM",
            "NGƯỜI ĐÁ",
            new LookPiece("look-golem-chest", 0, 0) { On = BodyPart.Chest },
            new LookPiece("look-golem", 0, 0.12f)
        ),
        new(23, "SHOGUN", "TƯỚNG QUÂN", new LookPiece("look-shogun", 0, 0.48f)),
        new(
            24,
            "KNIGHT",
            "HIỆP SĨ",
            new LookPiece("look-knight-plume", -0.59f, 0.65f)
            {
                Behind = true,
                Turns = true,
                Hinge = new(0, 0.66f),
            },
            new LookPiece("look-knight-plate", 0, 0) { On = BodyPart.Chest },
            new LookPiece("look-knight", 0.05f, 0.06f) { Turns = true }
        ),
        new(25, "CAPTAIN", "HẢI TẶC", new LookPiece("look-captain", 0, 0.47f)),
        new(26, "SPARTAN", "SPARTA", new LookPiece("look-spartan", 0, 0.37f)),
        new(27, "TECHIE", "CÔNG NGHỆ", new LookPiece("look-tech", 0, 0.19f)),
        new(28, "COWBOY", "CAO BỒI", new LookPiece("look-cowboy", 0, 0.22f)),
        new(
            29,
            "FOX",
            "CÁO",
            new LookPiece("look-fox-tail", -0.74f, 0.06f)
            {
                On = BodyPart.Belly,
                Behind = true,
                Turns = true,
                Hinge = new(-0.04f, -0.1f),
            },
            new LookPiece("look-fox", 0, 0.24f)
        ),
        new(30, "QUANTUM", "LƯỢNG TỬ", new LookPiece("look-quantum-ring", 0, 0) { Behind = true }, new LookPiece("look-quantum", 0, 0)),
        new(
            31,
            "PILOT",
            "PHI CÔNG",
            new LookPiece("look-pilot-scarf", -0.81f, -0.72f)
            {
                Behind = true,
                Turns = true,
                Hinge = new(-0.1f, -0.56f),
            },
            new LookPiece("look-pilot", 0, 0)
        ),
        new(32, "BOMB HEAD", "ĐẦU BOM", new LookPiece("look-bomb", 0.04f, 0.38f) { Turns = true }),
        new(
            33,
            "BAT",
            "DƠI",
            new LookPiece("look-bat-wings", 0, 0.12f) { On = BodyPart.Chest, Behind = true },
            new LookPiece("look-bat", 0, 0.3f)
        ),
        new(
            34,
            "CROSS CAT",
            "MÈO CÁU",
            new LookPiece("look-cat-tail", -0.54f, 0.49f)
            {
                On = BodyPart.Belly,
                Behind = true,
                Turns = true,
                Hinge = new(-0.04f, -0.1f),
            },
            new LookPiece("look-cat", 0, 0.22f)
        ),
        new(
            35,
            "ROBOT",
            "RÔ-BỐT",
            new LookPiece("look-robot-chest", 0, 0) { On = BodyPart.Chest },
            new LookPiece("look-robot", 0, 0.39f) { Turns = true, Side = "look-robot-side" }
        ),
        new(
            36,
            "ASTRONAUT",
            "PHI HÀNH GIA",
            new LookPiece("look-space-pack", 0, -0.04f) { On = BodyPart.Chest, Behind = true },
            new LookPiece("look-space-suit", 0, 0) { On = BodyPart.Chest },
            new LookPiece("look-space", 0, 0.02f)
        ),
        new(
            37,
            "NEON SPIDER",
            "NHỆN NEON",
            new LookPiece("look-neon-legs", 0, 0.12f) { On = BodyPart.Chest, Behind = true },
            new LookPiece("look-neon", 0, -0.07f)
        ),
        new(38, "GHOST", "BÓNG MA", new LookPiece("look-ghost", 0, -0.33f)),
        new(
            39,
            "ROCKET",
            "TÊN LỬA",
            new LookPiece("look-rocket-pack", 0, -0.14f) { On = BodyPart.Chest, Behind = true },
            new LookPiece("look-rocket", 0, 0.4f)
        ),
        new(40, "SUN KNIGHT", "MẶT TRỜI", new LookPiece("look-nova-rays", 0, 0) { Behind = true }, new LookPiece("look-nova", 0, 0.02f)),
        new(41, "MAGNET", "NAM CHÂM", new LookPiece("look-magnet", 0, 0.7f)),
        new(
            42,
            "CRYSTAL KING",
            "VUA PHA LÊ",
            new LookPiece("look-crystal-back", 0, 0.18f) { On = BodyPart.Chest, Behind = true },
            new LookPiece("look-crystal", 0, 0.79f)
        ),
        new(
            43,
            "MONKEY KING",
            "VUA KHỈ",
            new LookPiece("look-monkey-tail", -0.65f, 0.32f)
            {
                On = BodyPart.Belly,
                Behind = true,
                Turns = true,
                Hinge = new(-0.04f, -0.12f),
            },
            new LookPiece("look-monkey", 0, 0.09f)
        ),
        new(
            44,
            "JESTER",
            "ANH HỀ",
            new LookPiece("look-jester-collar", 0, 0.53f) { On = BodyPart.Chest },
            new LookPiece("look-jester", 0, 0.58f)
        ),
        new(45, "CYBER GHOST", "MA MẠNG", new LookPiece("look-cyber", 0, 0.09f) { Turns = true }),
        new(
            46,
            "PONYTAIL",
            "ĐUÔI NGỰA",
            new LookPiece("look-pony-tail", -0.9f, -0.06f)
            {
                Behind = true,
                Turns = true,
                Hinge = new(-0.38f, 0.5f),
            },
            new LookPiece("look-pony", -0.04f, 0.24f) { Turns = true }
        ),
        new(
            47,
            "CHEF",
            "ĐẦU BẾP",
            new LookPiece("look-chef-apron", 0, -0.05f) { On = BodyPart.Chest },
            new LookPiece("look-chef", 0, 0.59f)
        ),
        new(
            48,
            "SHARK",
            "CÁ MẬP",
            new LookPiece("look-shark-tail", -0.62f, 0.05f)
            {
                On = BodyPart.Belly,
                Behind = true,
                Turns = true,
                Hinge = new(-0.02f, -0.04f),
            },
            new LookPiece("look-shark", 0.04f, 0.31f) { Turns = true }
        ),
        new(49, "PUMPKIN", "BÍ NGÔ", new LookPiece("look-pumpkin", 0, 0.25f)),
        new(
            50,
            "DRAGON",
            "RỒNG",
            new LookPiece("look-dragon-tail", -0.8f, 0.05f)
            {
                On = BodyPart.Belly,
                Behind = true,
                Turns = true,
                Hinge = new(-0.02f, -0.1f),
            },
            new LookPiece("look-dragon", 0.02f, 0.25f) { Turns = true }
        ),
        new(
            51,
            "ANGEL",
            "THIÊN THẦN",
            new LookPiece("look-angel", 0, 0.97f),
            new LookPiece("look-angel-wings", 0, 0.28f) { On = BodyPart.Chest, Behind = true }
        ),
    ];

    /// <summary>Of the drawing that stands for it.</summary>
    public string Name => Pieces[^1].Drawing;

    public string Title => Texts.In(English, Vietnamese);

    public static Look? Find(int number) => All.FirstOrDefault(look => look.Number == number);

    /// <summary>By its English title, for clothes that share its drawings.</summary>
    internal static Look Called(string title) => All.First(look => look.English == title);

    /// <summary>What of it is worn on one part of the body.</summary>
    internal LookPiece[] On(BodyPart part) => [.. Pieces.Where(piece => piece.On == part)];

    public void PutOn(Fighter fighter)
    {
        foreach (var piece in Pieces)
            piece.PutOn(fighter);
    }
}
