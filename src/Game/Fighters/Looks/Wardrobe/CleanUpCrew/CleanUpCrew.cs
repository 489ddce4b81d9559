namespace Brivo.Fighters;

internal static class CleanUpCrew
{
    private const uint Suit = 0xdcf64a;

    public static readonly Garment Head = new(
        SkinSet.CleanUpCrew,
        Rarity.Rare,
        "GAS MASK",
        "MẶT NẠ PHÒNG ĐỘC",
        [new("crew-head", 0, -0.01f)]
    );

    public static readonly Garment UpperBody = new(
        SkinSet.CleanUpCrew,
        Rarity.Rare,
        "GOO TANKS",
        "BÌNH CHẤT NHỜN",
        [
            new("crew-tanks", 0, 0) { On = BodyPart.Chest, Behind = true },
            .. Cloth.Shirt(Suit),
            new("crew-sign", 0, 0) { IsTrim = true, On = BodyPart.Chest },
            Cloth.Belt(0x7a84b8),
            Cloth.Gloves(0x7a84b8),
        ]
    );

    public static readonly Garment LowerBody = new(
        SkinSet.CleanUpCrew,
        Rarity.Rare,
        "GOO BOOTS",
        "ỦNG CHẤT NHỜN",
        [.. Cloth.Trousers(Suit), new("crew-goo", 0, 0.1f) { On = BodyPart.Legs }, Cloth.Boots(0x7a84b8)]
    );
}
