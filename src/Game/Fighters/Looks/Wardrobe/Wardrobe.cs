namespace Brivo.Fighters;

/// <summary>All clothes there are: three lists, each of which begins with nothing and a random choice.</summary>
public static class Wardrobe
{
    private static readonly Garment Bare = new(SkinSet.Empty, Rarity.Common, "NOTHING", "KHÔNG MẶC", []);

    private static readonly Garment Surprise = new(SkinSet.Random, Rarity.Common, "RANDOM", "NGẪU NHIÊN", []);

    public static IReadOnlyList<Garment> Heads { get; } =
    [
        Bare,
        Surprise,
        Jackal.Head,
        Knight.Head,
        Wasp.Head,
        Farmer.Head,
        Cat.Head,
        Pirate.Head,
        Pumpkin.Head,
        Northman.Head,
        StormSailor.Head,
        Patchwork.Head,
        Burglar.Head,
        TestDummy.Head,
        Golem.Head,
        CleanUpCrew.Head,
        ForestSpirit.Head,
        LightMonk.Head,
        Corsair.Head,
        Legionary.Head,
        Astronaut.Head,
        WinterGift.Head,
        Samurai.Head,
    ];

    public static IReadOnlyList<Garment> UpperBodies { get; } =
    [
        Bare,
        Surprise,
        Jackal.UpperBody,
        Knight.UpperBody,
        Wasp.UpperBody,
        Farmer.UpperBody,
        Cat.UpperBody,
        Pirate.UpperBody,
        Pumpkin.UpperBody,
        Northman.UpperBody,
        StormSailor.UpperBody,
        Patchwork.UpperBody,
        Burglar.UpperBody,
        TestDummy.UpperBody,
        Golem.UpperBody,
        CleanUpCrew.UpperBody,
        ForestSpirit.UpperBody,
        LightMonk.UpperBody,
        Corsair.UpperBody,
        Legionary.UpperBody,
        Astronaut.UpperBody,
        WinterGift.UpperBody,
        Samurai.UpperBody,
    ];

    public static IReadOnlyList<Garment> LowerBodies { get; } =
    [
        Bare,
        Surprise,
        Jackal.LowerBody,
        Knight.LowerBody,
        Wasp.LowerBody,
        Farmer.LowerBody,
        Cat.LowerBody,
        Pirate.LowerBody,
        Pumpkin.LowerBody,
        Northman.LowerBody,
        StormSailor.LowerBody,
        Patchwork.LowerBody,
        Burglar.LowerBody,
        TestDummy.LowerBody,
        Golem.LowerBody,
        CleanUpCrew.LowerBody,
        ForestSpirit.LowerBody,
        LightMonk.LowerBody,
        Corsair.LowerBody,
        Legionary.LowerBody,
        Astronaut.LowerBody,
        WinterGift.LowerBody,
        Samurai.LowerBody,
    ];

    /// <summary>The piece of a set; nothing where the list has none.</summary>
    public static Garment Find(IReadOnlyList<Garment> list, SkinSet set) => list.FirstOrDefault(garment => garment.Set == set) ?? Bare;
}
