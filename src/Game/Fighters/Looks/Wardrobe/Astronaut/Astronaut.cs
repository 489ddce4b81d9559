namespace Brivo.Fighters;

internal static class Astronaut
{
    private const uint White = 0xffffff;

    public static readonly Garment Head = new(
        SkinSet.Astronaut,
        Rarity.Epic,
        "SPACE HELMET",
        "MŨ VŨ TRỤ",
        [.. Look.Called("ASTRONAUT").On(BodyPart.Head)]
    );

    public static readonly Garment UpperBody = new(
        SkinSet.Astronaut,
        Rarity.Epic,
        "SPACE SUIT",
        "ÁO VŨ TRỤ",
        [
            .. Look.Called("ASTRONAUT").On(BodyPart.Chest).Where(static piece => piece.Behind),
            .. Cloth.Shirt(White),
            .. Look.Called("ASTRONAUT").On(BodyPart.Chest).Where(static piece => !piece.Behind),
            Cloth.Gloves(0x9aa8e0),
            new("space-ring", 0, 0) { On = BodyPart.Arms },
        ]
    );

    public static readonly Garment LowerBody = new(
        SkinSet.Astronaut,
        Rarity.Epic,
        "MOON BOOTS",
        "ỦNG MẶT TRĂNG",
        [
            .. Cloth.Trousers(White),
            new("space-ring", 0, 0.04f) { On = BodyPart.Legs },
            Cloth.Boots(0x9aa8e0),
            new("space-belt", 0, -0.01f) { On = BodyPart.Belly, IsBelt = true },
        ]
    );
}
