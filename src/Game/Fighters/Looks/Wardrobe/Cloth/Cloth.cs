namespace Brivo.Fighters;

/// <summary>Plain clothes in any colour, cut to the limbs. Most garments begin with them.</summary>
internal static class Cloth
{
    /// <summary>With long sleeves.</summary>
    public static LookPiece[] Shirt(uint dye) => [.. Vest(dye), .. Sleeves(dye)];

    public static LookPiece[] Vest(uint dye) => [Piece("cloth-waist", BodyPart.Belly, dye), Piece("cloth-chest", BodyPart.Chest, dye)];

    public static LookPiece[] Sleeves(uint dye) => [ShortSleeves(dye), Piece("cloth-cuff", BodyPart.Hands, dye)];

    public static LookPiece ShortSleeves(uint dye) => Piece("cloth-sleeve", BodyPart.Arms, dye);

    public static LookPiece Gloves(uint dye) => Piece("cloth-glove", BodyPart.Hands, dye) with { Y = -0.38f };

    public static LookPiece[] Trousers(uint dye) => [.. Breeches(dye), Piece("cloth-shin", BodyPart.Feet, dye)];

    /// <summary>They end at the knee.</summary>
    public static LookPiece[] Breeches(uint dye) => [Piece("cloth-thigh", BodyPart.Legs, dye), Hips(dye)];

    public static LookPiece Hips(uint dye) => Piece("cloth-hips", BodyPart.Belly, dye) with { Y = -0.3f };

    public static LookPiece Boots(uint dye) => Piece("cloth-boot", BodyPart.Feet, dye) with { X = 0.12f, Y = -0.23f, Turns = true };

    public static LookPiece Shoes(uint dye) => Piece("cloth-shoe", BodyPart.Feet, dye) with { X = 0.12f, Y = -0.47f, Turns = true };

    public static LookPiece Belt(uint dye) => Piece("cloth-belt", BodyPart.Belly, dye) with { IsBelt = true };

    /// <summary>Stripes around both of a pair of limbs.</summary>
    public static LookPiece Bands(BodyPart on, uint dye) => Piece("cloth-bands", on, dye) with { Y = 0.03f, IsTrim = true };

    private static LookPiece Piece(string drawing, BodyPart on, uint dye) => new(drawing, 0, 0) { On = on, Dye = Colours.Hex(dye) };
}
