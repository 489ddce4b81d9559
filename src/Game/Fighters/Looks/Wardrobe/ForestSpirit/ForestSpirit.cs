namespace Brivo.Fighters;

internal static class ForestSpirit
{
    private const uint Bark = 0xc8986a;

    public static readonly Garment Head = new(
        SkinSet.ForestSpirit,
        Rarity.Legendary,
        "FOREST SPIRIT",
        "THẦN RỪNG",
        [new("spirit-antlers", 0, 0.75f) { Behind = true }, new("spirit-mask", 0, -0.09f)]
    );

    public static readonly Garment UpperBody = new(
        SkinSet.ForestSpirit,
        Rarity.Legendary,
        "LEAF CLOAK",
        "ÁO CHOÀNG LÁ",
        [
            new("spirit-cloak", -0.42f, -0.4f)
            {
                On = BodyPart.Chest,
                Behind = true,
                Turns = true,
                Hinge = new(0, 0.5f),
            },
            .. Cloth.Shirt(Bark),
            new("spirit-vine", 0, 0) { IsTrim = true, On = BodyPart.Hands },
            new("spirit-mantle", 0, 0.14f) { On = BodyPart.Chest },
        ]
    );

    public static readonly Garment LowerBody = new(
        SkinSet.ForestSpirit,
        Rarity.Legendary,
        "LEAF SKIRT",
        "VÁY LÁ",
        [
            .. Cloth.Trousers(Bark),
            new("spirit-vine", 0, 0) { IsTrim = true, On = BodyPart.Feet },
            Cloth.Shoes(0x8ee05a),
            new("spirit-skirt", 0, -0.34f) { On = BodyPart.Belly },
        ]
    );
}
