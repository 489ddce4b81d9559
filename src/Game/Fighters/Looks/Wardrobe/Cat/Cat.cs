namespace Brivo.Fighters;

internal static class Cat
{
    private const uint Fur = 0xffb45c,
        Stripe = 0xd07828;

    public static readonly Garment Head = new(
        SkinSet.Cat,
        Rarity.Common,
        "TOMCAT",
        "MÈO MƯỚP",
        [.. Look.Called("CROSS CAT").On(BodyPart.Head)]
    );

    public static readonly Garment UpperBody = new(
        SkinSet.Cat,
        Rarity.Common,
        "BELL COLLAR",
        "LỤC LẠC",
        [
            .. Cloth.Shirt(Fur),
            Cloth.Bands(BodyPart.Arms, Stripe),
            Cloth.Bands(BodyPart.Hands, Stripe),
            new("cat-collar", 0, 0.04f) { IsTrim = true, On = BodyPart.Chest },
            Cloth.Gloves(0xfff0da),
        ]
    );

    public static readonly Garment LowerBody = new(
        SkinSet.Cat,
        Rarity.Common,
        "CAT TAIL",
        "ĐUÔI MÈO",
        [
            .. Look.Called("CROSS CAT").On(BodyPart.Belly),
            .. Cloth.Trousers(Fur),
            Cloth.Bands(BodyPart.Legs, Stripe),
            Cloth.Bands(BodyPart.Feet, Stripe),
            Cloth.Shoes(0xfff0da),
        ]
    );
}
