namespace Brivo.Match;

/// <summary>What a decided round pays.</summary>
public readonly record struct MatchGains(int Experience, int Coins, bool HumanPresent, bool HumanWon)
{
    /// <param name="kinds">Of each slot: −1 absent, 0 a person, 1 to 3 a bot.</param>
    /// <param name="winner">The winning team; −1 for a draw.</param>
    public static MatchGains Of(ReadOnlySpan<int> kinds, ReadOnlySpan<int> teams, int winner, int mode, Random random)
    {
        var (experience, strongestLoser) = (0, 0);
        bool present = false, won = false, bots = false;
        for (var slot = 0; slot < kinds.Length; slot++)
        {
            var kind = kinds[slot];
            if (kind < 0)
                continue;
            var winning = teams[slot] == winner;
            experience += winning ? -Math.Max(kind, 1) : 8 + random.Range(0, 3);
            present |= kind == 0;
            won |= kind == 0 && winning;
            bots |= kind > 0;
            if (!winning)
                strongestLoser = Math.Max(strongestLoser, kind);
        }
        experience = Math.Clamp(experience + random.Range(0, 3), 0, 10);
        if (mode == 2)
            experience = Math.Min(experience + random.Range(0, 3), 8);
        return new(
            present && !won ? 1 : present ? experience : experience / 2,
            won ? bots ? Prize(strongestLoser, random) : 2 : present ? 1 : 0,
            present,
            won);
    }

    private static int Prize(int strongestLoser, Random random) => strongestLoser switch
    {
        0 => 3,
        1 => 2,
        2 => random.Range(4, 6),
        _ => random.Range(7, 9),
    };
}
