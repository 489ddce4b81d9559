namespace Brivo.Fighters;

internal static class Farmer
{
    private const uint Denim = 0x5a8fe8;

    public static readonly Garment Head = new(
        SkinSet.Farmer,
        Rarity.Common,
        "STRAW HAT",
        "NÓN RƠM",
        [.. Look.Called("STRAW HAT").Pieces, new("farmer-straw", 0.62f, -0.2f) { Turns = true }]
    );

    public static readonly Garment UpperBody = new(
        SkinSet.Farmer,
        Rarity.Common,
        "CHECKED SHIRT",
        "ÁO CA-RÔ",
        [.. Cloth.Shirt(0xf05a4a), new("farmer-shirt", 0, 0) { On = BodyPart.Chest }]
    );

    public static readonly Garment LowerBody = new(
        SkinSet.Farmer,
        Rarity.Common,
        "DUNGAREES",
        "QUẦN YẾM",
        [
            .. Cloth.Trousers(Denim),
            new("farmer-patch", 0, -0.3f) { IsTrim = true, On = BodyPart.Legs },
            Cloth.Boots(0x7ccc58),
            // The bib lies over the shirt, as a belt does.
            new("farmer-bib", 0, -0.44f) { On = BodyPart.Chest, IsBelt = true },
        ]
    );
}
