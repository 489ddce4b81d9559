namespace Brivo.Fighters;

internal static class Legionary
{
    public static readonly Garment Head = new(SkinSet.Legionary, Rarity.Rare, "CRESTED HELM", "MŨ MÀO ĐỎ", [new("legion-head", 0, 0.29f)]);

    public static readonly Garment UpperBody = new(
        SkinSet.Legionary,
        Rarity.Rare,
        "PLATED ARMOUR",
        "GIÁP TẤM",
        [
            new("legion-cape", -0.4f, -0.41f)
            {
                On = BodyPart.Chest,
                Behind = true,
                Turns = true,
                Hinge = new(0, 0.5f),
            },
            .. Cloth.Vest(0xff4a5c),
            new("legion-plates", 0, -0.01f) { On = BodyPart.Chest },
            Cloth.ShortSleeves(0xff4a5c),
            new("legion-shoulder", 0, 0.4f) { On = BodyPart.Arms },
            new("cloth-bangle", 0, -0.2f) { On = BodyPart.Hands },
        ]
    );

    public static readonly Garment LowerBody = new(
        SkinSet.Legionary,
        Rarity.Rare,
        "BATTLE SKIRT",
        "VÁY CHIẾN",
        [
            Cloth.Shoes(0xb8753f),
            new("legion-greave", 0, 0.04f) { On = BodyPart.Feet },
            new("legion-skirt", 0, -0.27f) { On = BodyPart.Belly },
            new("legion-belt", 0, -0.01f) { On = BodyPart.Belly, IsBelt = true },
        ]
    );
}
