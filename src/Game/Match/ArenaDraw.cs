using Brivo.Arena;
using Brivo.Profile;

namespace Brivo.Match;

/// <summary>Which arenas a match may get.</summary>
public static class ArenaDraw
{
    /// <summary>The arena that a choice means: its own number, or a drawn one for −1. The tutorial has its own, whatever is chosen.</summary>
    public static int Choose(int choice, World world) => GameManager.instance.TutCall ? Arenas.Tutorial : choice >= 0 ? choice : world.Random.Pick(InDraw(world));

    /// <summary>Two arenas to go on with, different from the last one and from each other where there are as many.</summary>
    public static (int First, int Second) Next(int last, Random random)
    {
        var others = Arenas.Numbers.Where(number => number != last).ToList();
        if (others.Count == 0)
            return (last, last);
        var first = random.Pick(others);
        if (others.Count > 1)
            others.Remove(first);
        return (first, random.Pick(others));
    }

    /// <summary>What a random choice draws from.</summary>
    public static IReadOnlyList<int> InDraw(World world)
    {
        var wanted = world.Saves.Get(StoreKey.ArenasInDraw, Array.Empty<bool>());
        var ringOut = !GameManager.instance.HealthBar;
        var open = Arenas.Numbers.Where(number => !ringOut || !Arenas.Find(number)!.Closed).ToList();
        var drawn = open.Where(number => number >= wanted.Length || wanted[number]).ToList();
        return drawn.Count > 0 ? drawn : open.Count > 0 ? open : Arenas.Numbers;
    }
}
