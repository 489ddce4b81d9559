namespace Brivo.Fighters;

/// <summary>What a piece of clothing belongs to. Choices are stored by these numbers, so they never change.</summary>
public enum SkinSet
{
    /// <summary>Bare.</summary>
    Empty,

    /// <summary>Another one for each fight.</summary>
    Random,
    Anubis,
    Knight,
    Wasp,
    Countryman,
    Kitty,
    Pirat,
    Pumpkinhead,
    Viking,
    Whalehunter,
    Frankenstein,
    FrenchRobber,
    TestSubject,
    DwarfGolem,
    ToxicWorker,
    GuardianSpirit,
    LightMonk,
    RedPirate,
    RomeKnight,
    Astronaut,
    WinterGift,
    Japanese,
}

/// <summary>How special a piece of clothing is.</summary>
public enum Rarity
{
    Common,
    Rare,
    Epic,
    Legendary,
}
