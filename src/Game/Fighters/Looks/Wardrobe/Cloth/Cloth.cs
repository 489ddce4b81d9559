namespace Brivo.Fighters;

/// <summary>Plain clothes in any colour, cut to the limbs. Most garments begin with them.</summary>
internal static class Cloth
{
    /// <summary>With long sleeves.</summary>
    public static LookPiece[] Shirt(uint dye) => [.. Vest(dye), .. Sleeves(dye)];

    public static LookPiece[] Vest(uint dye) => [Piece("cloth-waist", BodyPart.Belly, dye), Piece("cloth-chest", BodyPart.Chest, dye)];

    public static LookPiece[] Sleeves(uint dye) => [ShortSleeves(dye), Piece("cloth-cuff", BodyPart.Hands, dye)];

    public static LookPiece ShortSleeves(uint dye) => Piece("cloth-sleeve", BodyPart.Arms, dye);

    public static LookPiece Gloves(uint dye) => Piece("cloth-glove", BodyPart.Hands, dye);

    public static LookPiece[] Trousers(uint dye) => [.. Breeches(dye), Piece("cloth-shin", BodyPart.Feet, dye)];

    /// <summary>They end at the knee.</summary>
    public static LookPiece[] Breeches(uint dye) => [Piece("cloth-thigh", BodyPart.Legs, dye), Piece("cloth-hips", BodyPart.Belly, dye)];

    public static LookPiece Boots(uint dye) => Piece("cloth-boot", BodyPart.Feet, dye) with { Turns = true };

    public static LookPiece Shoes(uint dye) => Piece("cloth-shoe", BodyPart.Feet, dye) with { Turns = true };

    private static LookPiece Piece(string drawing, BodyPart on, uint dye) => new(drawing, 0, 0) { On = on, Dye = Colours.Hex(dye) };
}
