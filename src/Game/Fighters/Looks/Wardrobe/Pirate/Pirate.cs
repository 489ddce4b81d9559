namespace Brivo.Fighters;

internal static class Pirate
{
    private const uint Navy = 0x5a74dc;

    public static readonly Garment Head = new(SkinSet.Pirate, Rarity.Rare, "CAPTAIN HAT", "MŨ HẢI TẶC", [.. Look.Called("CAPTAIN").Pieces]);

    public static readonly Garment UpperBody = new(
        SkinSet.Pirate,
        Rarity.Rare,
        "CAPTAIN COAT",
        "ÁO HẢI TẶC",
        [
            .. Cloth.Shirt(Navy),
            new("pirate-tails", 0, -0.13f) { On = BodyPart.Belly },
            new("pirate-coat", 0, 0) { On = BodyPart.Chest },
            new("pirate-cuff", 0, -0.26f) { On = BodyPart.Hands },
        ]
    );

    public static readonly Garment LowerBody = new(
        SkinSet.Pirate,
        Rarity.Rare,
        "SEA BOOTS",
        "ỦNG ĐI BIỂN",
        [
            .. Cloth.Trousers(0xfff0da),
            new("pirate-stripes", 0, 0) { IsTrim = true, On = BodyPart.Legs },
            Cloth.Boots(0xb8753f),
            new("pirate-belt", 0, 0) { On = BodyPart.Belly, IsBelt = true },
        ]
    );
}
