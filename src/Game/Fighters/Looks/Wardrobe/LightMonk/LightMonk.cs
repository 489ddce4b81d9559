namespace Brivo.Fighters;

internal static class LightMonk
{
    public static readonly Garment Head = new(
        SkinSet.LightMonk,
        Rarity.Epic,
        "MONK OF LIGHT",
        "SƯ ÁNH SÁNG",
        [new("light-halo", 0, 0) { Behind = true }, .. Look.Called("MONK").On(BodyPart.Head)]
    );

    public static readonly Garment UpperBody = new(
        SkinSet.LightMonk,
        Rarity.Epic,
        "WIDE SLEEVES",
        "TAY ÁO RỘNG",
        [.. Cloth.Shirt(0xffa040), .. Look.Called("MONK").On(BodyPart.Chest), new("light-sleeve", 0, 0) { On = BodyPart.Hands }]
    );

    public static readonly Garment LowerBody = new(
        SkinSet.LightMonk,
        Rarity.Epic,
        "SUNRISE ROBE",
        "ÁO BÌNH MINH",
        [
            Cloth.Shoes(0xd98a50),
            new("light-skirt", 0, -0.58f) { On = BodyPart.Belly },
            new("light-sash", 0, -0.24f) { On = BodyPart.Belly, IsBelt = true },
        ]
    );
}
