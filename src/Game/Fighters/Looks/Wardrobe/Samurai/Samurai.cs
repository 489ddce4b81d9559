namespace Brivo.Fighters;

internal static class Samurai
{
    private const uint Navy = 0x6676e0;

    public static readonly Garment Head = new(SkinSet.Samurai, Rarity.Legendary, "SAMURAI", "VÕ SĨ", [.. Look.Called("SHOGUN").Pieces]);

    public static readonly Garment UpperBody = new(
        SkinSet.Samurai,
        Rarity.Legendary,
        "LACED ARMOUR",
        "GIÁP ĐAN",
        [
            .. Cloth.Shirt(Navy),
            new("samurai-chest", 0, -0.01f) { On = BodyPart.Chest },
            new("samurai-shoulder", 0, 0.24f) { On = BodyPart.Arms },
        ]
    );

    public static readonly Garment LowerBody = new(
        SkinSet.Samurai,
        Rarity.Legendary,
        "WIDE TROUSERS",
        "QUẦN RỘNG",
        [
            .. Cloth.Trousers(Navy),
            Cloth.Shoes(0xffe0b0),
            new("samurai-shin", 0, 0.04f) { On = BodyPart.Feet },
            new("samurai-hakama", 0, -0.02f) { On = BodyPart.Legs },
            new("samurai-belt", 0, -0.16f) { On = BodyPart.Belly, IsBelt = true },
        ]
    );
}
