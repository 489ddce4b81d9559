namespace Brivo.Fighters;

internal static class Pumpkin
{
    private const uint Rags = 0x9a6fd0;

    public static readonly Garment Head = new(SkinSet.Pumpkin, Rarity.Rare, "PUMPKIN", "BÍ NGÔ", [.. Look.Called("PUMPKIN").Pieces]);

    public static readonly Garment UpperBody = new(
        SkinSet.Pumpkin,
        Rarity.Rare,
        "SCARECROW COAT",
        "ÁO BÙ NHÌN",
        [
            .. Cloth.Shirt(Rags),
            new("pumpkin-leaves", 0, 0.12f) { On = BodyPart.Chest },
            new("pumpkin-straw", 0, -0.42f) { On = BodyPart.Hands },
        ]
    );

    public static readonly Garment LowerBody = new(
        SkinSet.Pumpkin,
        Rarity.Rare,
        "OLD TROUSERS",
        "QUẦN VÁ",
        [
            new("pumpkin-straw", 0, -0.5f) { On = BodyPart.Feet },
            .. Cloth.Trousers(0x8a6a4e),
            new("pumpkin-patch", 0, 0) { IsTrim = true, On = BodyPart.Legs },
            new("pumpkin-vine", 0, -0.06f) { On = BodyPart.Belly, IsBelt = true },
        ]
    );
}
