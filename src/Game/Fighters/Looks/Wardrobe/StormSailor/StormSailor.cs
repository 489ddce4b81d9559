namespace Brivo.Fighters;

internal static class StormSailor
{
    private const uint Oilskin = 0xffdf4a;

    public static readonly Garment Head = new(
        SkinSet.StormSailor,
        Rarity.Common,
        "SOU'WESTER",
        "MŨ ĐI BIỂN",
        [new("sailor-head", -0.05f, -0.02f) { Turns = true }]
    );

    public static readonly Garment UpperBody = new(
        SkinSet.StormSailor,
        Rarity.Common,
        "FRESH FISH",
        "CÁ TƯƠI",
        [
            new("sailor-fish", -0.36f, -0.3f)
            {
                On = BodyPart.Chest,
                Behind = true,
                Turns = true,
                Hinge = new(-0.1f, 0.4f),
            },
            .. Cloth.Shirt(Oilskin),
            new("sailor-skirt", 0, -0.04f) { On = BodyPart.Belly },
            Cloth.Belt(0x6a86d8),
            new("sailor-coat", 0, 0) { IsTrim = true, On = BodyPart.Chest },
        ]
    );

    public static readonly Garment LowerBody = new(
        SkinSet.StormSailor,
        Rarity.Common,
        "WADERS",
        "QUẦN LỘI NƯỚC",
        [.. Cloth.Trousers(0x5f86d8), Cloth.Boots(0xff6a4a)]
    );
}
