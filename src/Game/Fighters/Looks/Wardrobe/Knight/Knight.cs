namespace Brivo.Fighters;

internal static class Knight
{
    private const uint Steel = 0xc3cce6;

    public static readonly Garment Head = new(
        SkinSet.Knight,
        Rarity.Rare,
        "PLUMED HELM",
        "MŨ LÔNG VŨ",
        Look.Called("KNIGHT").On(BodyPart.Head)
    );

    public static readonly Garment UpperBody = new(
        SkinSet.Knight,
        Rarity.Rare,
        "CHEST PLATE",
        "GIÁP NGỰC",
        [
            .. Cloth.Vest(0x7d87ad),
            .. Look.Called("KNIGHT").On(BodyPart.Chest),
            .. Cloth.Sleeves(Steel),
            new("knight-shoulder", 0, 0.34f) { On = BodyPart.Arms },
            Cloth.Belt(0xffa04a),
            new("knight-gauntlet", 0, -0.28f) { On = BodyPart.Hands },
        ]
    );

    public static readonly Garment LowerBody = new(
        SkinSet.Knight,
        Rarity.Rare,
        "GREAVES",
        "GIÁP CHÂN",
        [
            .. Cloth.Trousers(Steel),
            new("knight-tassets", 0, -0.26f) { On = BodyPart.Belly },
            new("knight-greave", 0.08f, -0.04f) { On = BodyPart.Feet, Turns = true },
        ]
    );
}
