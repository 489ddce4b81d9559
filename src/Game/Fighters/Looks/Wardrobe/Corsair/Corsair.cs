namespace Brivo.Fighters;

internal static class Corsair
{
    private const uint Red = 0xff4a5c;

    public static readonly Garment Head = new(
        SkinSet.Corsair,
        Rarity.Common,
        "RED BANDANA",
        "KHĂN ĐỎ",
        [
            new("corsair-knot", -1.05f, 0.12f)
            {
                Behind = true,
                Turns = true,
                Hinge = new(-0.5f, 0.2f),
            },
            new("corsair-head", 0, -0.16f),
        ]
    );

    public static readonly Garment UpperBody = new(
        SkinSet.Corsair,
        Rarity.Rare,
        "RED COAT",
        "ÁO KHOÁC ĐỎ",
        [
            .. Cloth.Shirt(Red),
            new("corsair-tails", 0, -0.13f) { On = BodyPart.Belly },
            new("corsair-coat", 0, 0) { On = BodyPart.Chest },
            new("corsair-epaulette", 0, 0.44f) { On = BodyPart.Arms },
        ]
    );

    public static readonly Garment LowerBody = new(
        SkinSet.Corsair,
        Rarity.Epic,
        "PEG LEG",
        "CHÂN GỖ",
        [
            .. Cloth.Trousers(0x8488cc),
            Cloth.Boots(0xb8753f) with
            {
                On = BodyPart.FrontFoot,
            },
            new("corsair-peg", 0, -0.03f) { On = BodyPart.BackFoot },
            new("corsair-belt", 0, -0.11f) { On = BodyPart.Belly, IsBelt = true },
        ]
    );
}
