namespace Brivo.Profile;

/// <summary>What a decided round pays.</summary>
public readonly record struct MatchGains(int Experience, int Coins, bool HumanPresent, bool HumanWon);
