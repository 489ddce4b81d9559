namespace Brivo.Fighters;

/// <summary>All clothes there are: three lists, each of which begins with nothing and a random choice.</summary>
public static class Wardrobe
{
    private static readonly Garment Bare = new(SkinSet.Empty, Rarity.Common, "NOTHING", "KHÔNG MẶC", []);

    private static readonly Garment Surprise = new(SkinSet.Random, Rarity.Common, "RANDOM", "NGẪU NHIÊN", []);

    private static readonly (Garment Head, Garment UpperBody, Garment LowerBody)[] Sets =
    [
        (Jackal.Head, Jackal.UpperBody, Jackal.LowerBody),
        (Knight.Head, Knight.UpperBody, Knight.LowerBody),
        (Wasp.Head, Wasp.UpperBody, Wasp.LowerBody),
        (Farmer.Head, Farmer.UpperBody, Farmer.LowerBody),
        (Cat.Head, Cat.UpperBody, Cat.LowerBody),
        (Pirate.Head, Pirate.UpperBody, Pirate.LowerBody),
        (Pumpkin.Head, Pumpkin.UpperBody, Pumpkin.LowerBody),
        (Northman.Head, Northman.UpperBody, Northman.LowerBody),
        (StormSailor.Head, StormSailor.UpperBody, StormSailor.LowerBody),
        (Patchwork.Head, Patchwork.UpperBody, Patchwork.LowerBody),
        (Burglar.Head, Burglar.UpperBody, Burglar.LowerBody),
        (TestDummy.Head, TestDummy.UpperBody, TestDummy.LowerBody),
        (Golem.Head, Golem.UpperBody, Golem.LowerBody),
        (CleanUpCrew.Head, CleanUpCrew.UpperBody, CleanUpCrew.LowerBody),
        (ForestSpirit.Head, ForestSpirit.UpperBody, ForestSpirit.LowerBody),
        (LightMonk.Head, LightMonk.UpperBody, LightMonk.LowerBody),
        (Corsair.Head, Corsair.UpperBody, Corsair.LowerBody),
        (Legionary.Head, Legionary.UpperBody, Legionary.LowerBody),
        (Astronaut.Head, Astronaut.UpperBody, Astronaut.LowerBody),
        (WinterGift.Head, WinterGift.UpperBody, WinterGift.LowerBody),
        (Samurai.Head, Samurai.UpperBody, Samurai.LowerBody),
    ];

    /// <summary>The highest number that a set has.</summary>
    public static SkinSet Last { get; } = Sets.Max(static set => set.Head.Set);

    public static IReadOnlyList<Garment> Heads { get; } = [Bare, Surprise, .. Sets.Select(static set => set.Head)];

    public static IReadOnlyList<Garment> UpperBodies { get; } = [Bare, Surprise, .. Sets.Select(static set => set.UpperBody)];

    public static IReadOnlyList<Garment> LowerBodies { get; } = [Bare, Surprise, .. Sets.Select(static set => set.LowerBody)];

    /// <summary>The piece of a set; nothing where the list has none.</summary>
    public static Garment Find(IReadOnlyList<Garment> list, SkinSet set) => list.FirstOrDefault(garment => garment.Set == set) ?? Bare;
}
