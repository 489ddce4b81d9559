namespace Brivo.Fighters;

internal static class Jackal
{
    public static readonly Garment Head = new(
        SkinSet.Jackal,
        Rarity.Legendary,
        "JACKAL",
        "CHÓ RỪNG",
        [new("jackal-head", 0.18f, 0.34f) { Turns = true }]
    );

    public static readonly Garment UpperBody = new(
        SkinSet.Jackal,
        Rarity.Legendary,
        "SUN COLLAR",
        "VÒNG CỔ VÀNG",
        [
            new("jackal-collar", 0, 0.1f) { On = BodyPart.Chest },
            new("cloth-bangle", 0, 0) { On = BodyPart.Arms },
            new("cloth-bangle", 0, -0.2f) { On = BodyPart.Hands },
        ]
    );

    public static readonly Garment LowerBody = new(
        SkinSet.Jackal,
        Rarity.Legendary,
        "DESERT KILT",
        "VÁY SA MẠC",
        [
            new("cloth-bangle", 0, 0.1f) { On = BodyPart.Feet },
            Cloth.Shoes(0xffcf3a),
            new("jackal-kilt", 0, -0.5f) { On = BodyPart.Belly },
            new("jackal-belt", 0, -0.01f) { On = BodyPart.Belly, IsBelt = true },
        ]
    );
}
