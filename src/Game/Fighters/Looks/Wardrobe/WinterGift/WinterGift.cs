namespace Brivo.Fighters;

internal static class WinterGift
{
    private const uint Green = 0x58d880;

    public static readonly Garment Head = new(SkinSet.WinterGift, Rarity.Rare, "GIFT BOX", "HỘP QUÀ", [new("gift-head", 0, 0.31f)]);

    public static readonly Garment UpperBody = new(
        SkinSet.WinterGift,
        Rarity.Rare,
        "WINTER JUMPER",
        "ÁO LEN",
        [
            new("gift-scarf-end", -0.74f, 0.34f)
            {
                On = BodyPart.Chest,
                Behind = true,
                Turns = true,
                Hinge = new(-0.16f, 0.4f),
            },
            .. Cloth.Shirt(Green),
            new("gift-jumper", 0, 0) { IsTrim = true, On = BodyPart.Chest },
            new("gift-scarf", 0, 0.34f) { On = BodyPart.Chest },
            Cloth.Belt(0xffcf3a),
            Cloth.Gloves(0xff5a6c),
        ]
    );

    public static readonly Garment LowerBody = new(
        SkinSet.WinterGift,
        Rarity.Rare,
        "CANDY LEGS",
        "TẤT KẸO",
        [
            .. Cloth.Trousers(0xffffff),
            new("gift-stripes", 0, 0) { IsTrim = true, On = BodyPart.Legs },
            new("gift-stripes", 0, 0) { IsTrim = true, On = BodyPart.Feet },
            new("gift-boot", 0.14f, -0.26f) { On = BodyPart.Feet, Turns = true },
            Cloth.Hips(Green),
        ]
    );
}
