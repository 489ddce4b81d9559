namespace Brivo.Fighters;

internal static class TestDummy
{
    private const uint Rubber = 0xffb848;

    public static readonly Garment Head = new(
        SkinSet.TestDummy,
        Rarity.Rare,
        "TEST DUMMY",
        "HÌNH NỘM",
        [
            new("dummy-head", 0, 0.02f),
            new("dummy-quarters", 0, 0.06f)
            {
                IsTrim = true,
                HasHeadColour = true,
                Dye = Colours.Hex(0x14122b),
            },
        ]
    );

    public static readonly Garment UpperBody = new(
        SkinSet.TestDummy,
        Rarity.Rare,
        "CRASH SENSORS",
        "CẢM BIẾN",
        [
            new("dummy-wires", -0.58f, -0.31f)
            {
                On = BodyPart.Chest,
                Behind = true,
                Turns = true,
                Hinge = new(0, 0.2f),
            },
            .. Cloth.Shirt(Rubber),
            new("dummy-mark", 0, 0.02f) { On = BodyPart.Chest },
            new("dummy-joint", 0, 0.44f) { On = BodyPart.Hands },
            new("dummy-joint", 0, -0.42f) { On = BodyPart.Hands },
        ]
    );

    public static readonly Garment LowerBody = new(
        SkinSet.TestDummy,
        Rarity.Rare,
        "CRASH KNEES",
        "QUẦN HÌNH NỘM",
        [.. Cloth.Trousers(Rubber), new("dummy-mark", 0, 0.4f) { On = BodyPart.Feet }, Cloth.Shoes(0x98a4d0)]
    );
}
