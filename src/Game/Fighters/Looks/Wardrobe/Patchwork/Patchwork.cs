namespace Brivo.Fighters;

internal static class Patchwork
{
    private const uint Lilac = 0xcdabf8;

    public static readonly Garment Head = new(
        SkinSet.Patchwork,
        Rarity.Epic,
        "PATCHWORK",
        "ĐẦU CHẮP VÁ",
        [new("patchwork-head", 0, 0.35f)]
    );

    public static readonly Garment UpperBody = new(
        SkinSet.Patchwork,
        Rarity.Epic,
        "SEWN-ON HEART",
        "TRÁI TIM KHÂU",
        [
            .. Cloth.Vest(0x62d6bd),
            new("patchwork-heart", 0, -0.1f) { IsTrim = true, On = BodyPart.Chest },
            .. Cloth.Sleeves(Lilac),
            new("patchwork-patch", 0, 0)
            {
                IsTrim = true,
                On = BodyPart.Arms,
                Dye = Colours.Hex(0xff9ab8),
            },
            Cloth.Gloves(0xffc27a),
        ]
    );

    public static readonly Garment LowerBody = new(
        SkinSet.Patchwork,
        Rarity.Epic,
        "TORN SHORTS",
        "QUẦN RÁCH",
        [
            .. Cloth.Trousers(Lilac),
            new("patchwork-patch", 0, -0.1f)
            {
                IsTrim = true,
                On = BodyPart.Feet,
                Dye = Colours.Hex(0x5fd0b8),
            },
            Cloth.Shoes(0xb07a5a),
            .. Cloth.Breeches(0x5a86dc),
            new("patchwork-rags", 0, -0.4f) { On = BodyPart.Legs },
        ]
    );
}
