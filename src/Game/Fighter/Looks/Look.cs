namespace Brivo.Fighter;

/// <summary>Something that a fighter can wear.</summary>
/// <param name="Number">From 2; choices and unlocks are stored by it, so it never changes.</param>
/// <param name="Pieces">From back to front.</param>
public sealed record Look(int Number, string English, string Vietnamese, params Piece[] Pieces)
{
    /// <summary>The number that wears nothing.</summary>
    public const int None = 1;

    public static IReadOnlyList<Look> All { get; } =
    [
        new(2, "ROUND HEAD", "ĐẦU TRÒN",
            new Piece("look-round-skin", 0, 0) { Skin = true },
            new Piece("look-round", 0, 0) { Turns = true }),
        new(3, "CUBE HEAD", "ĐẦU VUÔNG",
            new Piece("look-cube-skin", 0, 0) { Skin = true },
            new Piece("look-cube", 0, 0) { Turns = true }),
        new(4, "WIZARD", "PHÙ THỦY", new Piece("look-wizard", 0, 0.31f)),
        new(5, "MYSTIC", "HUYỀN BÍ", new Piece("look-mystic", 0, 0.15f)),
        new(6, "KARATE", "KARATE",
            new Piece("look-karate-belt", 0, -0.14f) { On = BodyPart.Belly },
            new Piece("look-karate-ends", -0.86f, 0.08f) { Behind = true, Turns = true, Hinge = new(-0.5f, 0.18f) },
            new Piece("look-karate", 0, 0.23f)),
        new(7, "THIEF", "KẺ TRỘM",
            new Piece("look-thief-sack", -0.66f, -0.03f) { On = BodyPart.Chest, Behind = true, Turns = true },
            new Piece("look-thief", 0, 0.36f)),
        new(8, "SERGEANT", "TRUNG SĨ", new Piece("look-sergeant", 0.02f, 0.52f) { Turns = true }),
        new(9, "STRAW HAT", "NÓN RƠM", new Piece("look-farmer", 0, 0.6f)),
        new(10, "KING", "NHÀ VUA",
            new Piece("look-king-cape", 0, -0.56f) { On = BodyPart.Chest, Behind = true, Hinge = new(0, 0.5f) },
            new Piece("look-king-collar", 0, 0.52f) { On = BodyPart.Chest },
            new Piece("look-king", 0, 0.68f)),
        new(11, "SLIME", "CHẤT NHỜN", new Piece("look-slime", 0, 0.23f)),
        new(12, "TRAVELLER", "LỮ KHÁCH",
            new Piece("look-traveller-pack", -0.48f, 0.04f) { On = BodyPart.Chest, Behind = true, Turns = true },
            new Piece("look-traveller", 0, 0.61f) { Turns = true }),
        new(13, "SPECIAL FORCES", "ĐẶC NHIỆM",
            new Piece("look-delta-vest", 0, 0) { On = BodyPart.Chest },
            new Piece("look-delta", 0.04f, 0.32f) { Turns = true }),
        new(14, "PIXELS", "ĐIỂM ẢNH", new Piece("look-pixel", 0, 0.42f) { Turns = true }),
        new(15, "MONK", "NHÀ SƯ",
            new Piece("look-monk-robe", 0, 0) { On = BodyPart.Chest },
            new Piece("look-monk", 0, -0.03f)),
        new(16, "NORTHMAN", "NGƯỜI BẮC", new Piece("look-beard", 0, -0.14f)),
        new(17, "SKULL PUNK", "ĐẦU LÂU", new Piece("look-skull", 0, 0.31f)),
        new(18, "BRICK HEAD", "ĐẦU GẠCH", new Piece("look-brick", 0, 0.02f) { Turns = true }),
        new(19, "BANNER", "CỜ HIỆU",
            new Piece("look-banner-flag", -0.68f, 1.09f) { On = BodyPart.Chest, Behind = true, Turns = true, Hinge = new(-0.16f, -0.3f) },
            new Piece("look-banner", 0, 0.36f)),
        new(20, "GREAT HELM", "MŨ TRỤ",
            new Piece("look-templar-coat", 0, 0) { On = BodyPart.Chest },
            new Piece("look-templar", 0, 0.06f)),
        new(21, "GLOOM KNIGHT", "HẮC HIỆP SĨ", new Piece("look-gloom", 0, 0.41f)),
        new(22, "GOLEM", "NGƯỜI ĐÁ",
            new Piece("look-golem-chest", 0, 0) { On = BodyPart.Chest },
            new Piece("look-golem", 0, 0.12f)),
        new(23, "SHOGUN", "TƯỚNG QUÂN", new Piece("look-shogun", 0, 0.48f)),
        new(24, "KNIGHT", "HIỆP SĨ",
            new Piece("look-knight-plume", -0.59f, 0.65f) { Behind = true, Turns = true, Hinge = new(0, 0.66f) },
            new Piece("look-knight-plate", 0, 0) { On = BodyPart.Chest },
            new Piece("look-knight", 0.05f, 0.06f) { Turns = true }),
        new(25, "CAPTAIN", "THUYỀN TRƯỞNG", new Piece("look-captain", 0, 0.47f)),
        new(26, "SPARTAN", "SPARTA", new Piece("look-spartan", 0, 0.37f)),
        new(27, "TECHIE", "DÂN CÔNG NGHỆ", new Piece("look-tech", 0, 0.19f)),
        new(28, "COWBOY", "CAO BỒI", new Piece("look-cowboy", 0, 0.22f)),
        new(29, "FOX", "CÁO",
            new Piece("look-fox-tail", -0.74f, 0.06f) { On = BodyPart.Belly, Behind = true, Turns = true, Hinge = new(-0.04f, -0.1f) },
            new Piece("look-fox", 0, 0.24f)),
        new(30, "QUANTUM", "LƯỢNG TỬ",
            new Piece("look-quantum-back", 0, 0) { Behind = true },
            new Piece("look-quantum", 0, 0)),
        new(31, "PILOT", "PHI CÔNG",
            new Piece("look-pilot-scarf", -0.81f, -0.72f) { Behind = true, Turns = true, Hinge = new(-0.1f, -0.56f) },
            new Piece("look-pilot", 0, 0)),
        new(32, "BOMB HEAD", "ĐẦU BOM", new Piece("look-bomb", 0.04f, 0.38f) { Turns = true }),
        new(33, "BAT", "DƠI",
            new Piece("look-bat-wings", 0, 0.12f) { On = BodyPart.Chest, Behind = true },
            new Piece("look-bat", 0, 0.3f)),
        new(34, "GRUMPY CAT", "MÈO CÁU",
            new Piece("look-cat-tail", -0.54f, 0.49f) { On = BodyPart.Belly, Behind = true, Turns = true, Hinge = new(-0.04f, -0.1f) },
            new Piece("look-cat", 0, 0.22f)),
        new(35, "ROBOT", "RÔ-BỐT",
            new Piece("look-robot-chest", 0, 0) { On = BodyPart.Chest },
            new Piece("look-robot", 0, 0.39f)),
        new(36, "ASTRONAUT", "PHI HÀNH GIA",
            new Piece("look-space-pack", 0, -0.04f) { On = BodyPart.Chest, Behind = true },
            new Piece("look-space-suit", 0, 0) { On = BodyPart.Chest },
            new Piece("look-space", 0, 0.02f)),
        new(37, "NEON SPIDER", "NHỆN NEON",
            new Piece("look-neon-legs", 0, 0.12f) { On = BodyPart.Chest, Behind = true },
            new Piece("look-neon", 0, -0.07f)),
    ];

    /// <summary>Of the drawing that stands for it where it is chosen: its foremost.</summary>
    public string Name => Pieces[^1].Drawing;

    public string Title => Texts.In(English, Vietnamese);

    public static Look? Find(int number) => All.FirstOrDefault(look => look.Number == number);

    public void PutOn(PlayerDirection fighter)
    {
        foreach (var piece in Pieces)
            piece.PutOn(fighter);
    }
}
