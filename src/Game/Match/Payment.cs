using Brivo.Profile;

namespace Brivo.Match;

/// <summary>How much a decided round pays: by who was beaten, and by whom.</summary>
public static class Payment
{
    /// <param name="winner">The winning team; −1 for a draw.</param>
    /// <param name="oneOnOne">Brings a little more experience, and never much.</param>
    public static MatchGains Of(MatchRecord match, int winner, Random random, bool oneOnOne = false)
    {
        var (experience, strongestLoser) = (0, 0);
        bool present = false,
            won = false,
            bots = false;
        for (var slot = 0; slot < match.LineUp.Count; slot++)
        {
            if (match.LineUp[slot] is not { Kind: var kind } entrant)
                continue;
            var isHere = match.IsPersonHere(slot);
            var winning = entrant.Team == winner;
            experience += winning ? -Math.Max(kind, 1) : 8 + random.Range(0, 3);
            present |= isHere;
            won |= isHere && winning;
            bots |= kind > 0;
            if (!winning)
                strongestLoser = Math.Max(strongestLoser, kind);
        }
        experience = Math.Clamp(experience + random.Range(0, 3), 0, 10);
        if (oneOnOne)
            experience = Math.Min(experience + random.Range(0, 3), 8);
        return new(Experience(experience, present, won), Coins(strongestLoser, present, won, bots, random), present, won);
    }

    /// <summary>Whoever has played and lost learns least; matches between bots count by half.</summary>
    private static int Experience(int earned, bool present, bool won)
    {
        if (!present)
            return earned / 2;
        return won ? earned : 1;
    }

    private static int Coins(int strongestLoser, bool present, bool won, bool bots, Random random)
    {
        if (!won)
            return present ? 1 : 0;
        return bots ? Prize(strongestLoser, random) : 2;
    }

    private static int Prize(int strongestLoser, Random random) =>
        strongestLoser switch
        {
            0 => 3,
            1 => 2,
            2 => random.Range(4, 6),
            _ => random.Range(7, 9),
        };
}
