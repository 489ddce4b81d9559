namespace Brivo.Fighters;

internal static class Golem
{
    public static readonly Garment Head = new(
        SkinSet.Golem,
        Rarity.Epic,
        "STONE HEAD",
        "ĐẦU ĐÁ",
        [.. Look.Called("GOLEM").On(BodyPart.Head)]
    );

    public static readonly Garment UpperBody = new(
        SkinSet.Golem,
        Rarity.Epic,
        "STONE FISTS",
        "NẮM ĐẤM ĐÁ",
        [
            .. Cloth.Shirt(0x8b8fb0),
            .. Look.Called("GOLEM").On(BodyPart.Chest),
            new("golem-fist", 0, -0.4f) { On = BodyPart.Hands },
            new("golem-shoulder", 0, 0.34f) { On = BodyPart.Arms },
        ]
    );

    public static readonly Garment LowerBody = new(
        SkinSet.Golem,
        Rarity.Epic,
        "STONE FEET",
        "CHÂN ĐÁ",
        [
            .. Cloth.Trousers(0x7a7e9c),
            new("golem-thigh", 0, 0) { On = BodyPart.Legs },
            new("golem-foot", 0.03f, -0.11f) { On = BodyPart.Feet, Turns = true },
            new("golem-hips", 0, -0.3f) { On = BodyPart.Belly },
        ]
    );
}
