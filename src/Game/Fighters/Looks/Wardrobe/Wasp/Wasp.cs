namespace Brivo.Fighters;

internal static class Wasp
{
    private const uint Yellow = 0xffd83a,
        Black = 0x4a4468;

    public static readonly Garment Head = new(SkinSet.Wasp, Rarity.Epic, "WASP EYES", "MẮT ONG", [new("wasp-head", 0, 0.28f)]);

    public static readonly Garment UpperBody = new(
        SkinSet.Wasp,
        Rarity.Epic,
        "WASP WINGS",
        "CÁNH ONG",
        [
            new("wasp-wings", 0, 0.3f) { On = BodyPart.Chest, Behind = true },
            .. Cloth.Vest(Yellow),
            new("wasp-fur", 0, 0.18f) { On = BodyPart.Chest },
            .. Cloth.Sleeves(Black),
            Cloth.Gloves(Yellow),
        ]
    );

    public static readonly Garment LowerBody = new(
        SkinSet.Wasp,
        Rarity.Epic,
        "WASP STING",
        "NGÒI ONG",
        [
            new("wasp-sting", -0.62f, -0.3f)
            {
                On = BodyPart.Belly,
                Behind = true,
                Turns = true,
                Hinge = new(-0.1f, -0.1f),
            },
            .. Cloth.Trousers(Black),
            new("wasp-hips", 0, -0.3f) { On = BodyPart.Belly },
            Cloth.Boots(Yellow),
        ]
    );
}
