using Brivo.Arena;
using Brivo.Profile;

namespace Brivo.Match;

/// <summary>Which arenas a match may get.</summary>
public static class RandomArenas
{
    /// <summary>What a random choice draws from.</summary>
    public static IReadOnlyList<ArenaPlan> Of(MatchChoices choices)
    {
        // Where only a fall decides, there must be somewhere to fall.
        var open = choices.AllArenas.Where(arena => !arena.IsCrowded && (choices.Rules.BlowsHurt || !arena.Closed)).ToList();
        var drawn = open.Where(arena => choices.IsInDraw(arena.Number)).ToList();
        return drawn.Count > 0 ? drawn
            : open.Count > 0 ? open
            : [.. choices.AllArenas];
    }

    /// <summary>Two built-in arenas to go on with, different from the last one and from each other where there are as many.</summary>
    public static IReadOnlyList<ArenaPlan> Next(MatchRecord match, ArenaPlan last, Random random)
    {
        var others = (match.Choices?.AllArenas ?? Arenas.BuiltIn).Where(arena => arena != last && arena.Number < Arenas.FirstOwn).ToList();
        var next = new List<ArenaPlan>();
        while (next.Count < 2 && others.Count > 0)
        {
            next.Add(random.Pick(others));
            others.Remove(next[^1]);
        }
        return next;
    }
}
