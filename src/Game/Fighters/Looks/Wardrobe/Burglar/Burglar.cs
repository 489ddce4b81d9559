namespace Brivo.Fighters;

internal static class Burglar
{
    private const uint Wool = 0xffffff;

    public static readonly Garment Head = new(
        SkinSet.Burglar,
        Rarity.Common,
        "BURGLAR MASK",
        "MẶT NẠ TRỘM",
        [.. Look.Called("THIEF").On(BodyPart.Head)]
    );

    public static readonly Garment UpperBody = new(
        SkinSet.Burglar,
        Rarity.Common,
        "STRIPED JERSEY",
        "ÁO KẺ SỌC",
        [
            .. Look.Called("THIEF").On(BodyPart.Chest),
            .. Cloth.Shirt(Wool),
            new("burglar-stripes", 0, 0) { IsTrim = true, On = BodyPart.Chest },
            Cloth.Bands(BodyPart.Arms, 0x3b4468),
            Cloth.Bands(BodyPart.Hands, 0x3b4468),
        ]
    );

    public static readonly Garment LowerBody = new(
        SkinSet.Burglar,
        Rarity.Common,
        "QUIET SHOES",
        "GIÀY ÊM CHÂN",
        [.. Cloth.Trousers(0x7683b4), Cloth.Shoes(0xe8505a), new("burglar-belt", 0.05f, -0.14f) { On = BodyPart.Belly, IsBelt = true }]
    );
}
