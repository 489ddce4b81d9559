namespace Brivo.Fighters;

internal static class Northman
{
    public static readonly Garment Head = new(SkinSet.Northman, Rarity.Rare, "HORNED HELM", "MŨ SỪNG", [.. Look.Called("NORTHMAN").Pieces]);

    public static readonly Garment UpperBody = new(
        SkinSet.Northman,
        Rarity.Rare,
        "SHIELD AND FUR",
        "ÁO LÔNG THÚ",
        [
            new("northman-shield", -0.34f, -0.1f)
            {
                On = BodyPart.Chest,
                Behind = true,
                Turns = true,
            },
            .. Cloth.Shirt(0x98a2c4),
            new("northman-fur", 0, 0.14f) { On = BodyPart.Chest },
        ]
    );

    public static readonly Garment LowerBody = new(
        SkinSet.Northman,
        Rarity.Rare,
        "FUR BOOTS",
        "ỦNG LÔNG",
        [
            .. Cloth.Trousers(0x8f7a5e),
            new("northman-binding", 0, 0.08f) { IsTrim = true, On = BodyPart.Feet },
            new("northman-boot", 0, -0.24f) { On = BodyPart.Feet, Turns = true },
            new("northman-belt", 0, 0) { On = BodyPart.Belly, IsBelt = true },
        ]
    );
}
