namespace Brivo.Fighters;

/// <summary>What a piece of clothing belongs to. Choices are stored by these numbers, so they never change.</summary>
public enum SkinSet
{
    /// <summary>Bare.</summary>
    Empty,

    /// <summary>Another one for each fight.</summary>
    Random,
    Jackal,
    Knight,
    Wasp,
    Farmer,
    Cat,
    Pirate,
    Pumpkin,
    Northman,
    StormSailor,
    Patchwork,
    Burglar,
    TestDummy,
    Golem,
    CleanUpCrew,
    ForestSpirit,
    LightMonk,
    Corsair,
    Legionary,
    Astronaut,
    WinterGift,
    Samurai,
}

/// <summary>How special a piece of clothing is.</summary>
public enum Rarity
{
    Common,
    Rare,
    Epic,
    Legendary,
}
