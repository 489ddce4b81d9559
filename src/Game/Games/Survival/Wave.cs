namespace Brivo.Games;

/// <summary>What comes at once after a breath.</summary>
/// <param name="Foes">In the order in which they come.</param>
/// <param name="AtOnce">As many of them fight together.</param>
/// <param name="Skill">From 0 to 10.</param>
/// <param name="News">A kind that nobody has met before.</param>
public sealed record Wave(IReadOnlyList<Foe> Foes, int AtOnce, int Skill, Foe? News)
{
    private const int Most = 9, MostAtOnce = 4;

    /// <param name="number">From 1. Each of the first brings a kind of its own.</param>
    /// <param name="heroes">Who stand against it.</param>
    public static Wave Of(int number, int heroes, Random random)
    {
        var news = number <= Foe.All.Count ? Foe.All[number - 1] : null;
        var size = Math.Min(1 + number, Most) + 2 * (heroes - 1);
        return new(
            [.. Enumerable.Range(0, size).Select(place => news != null && place % 2 == 0 ? news : Foe.All[random.Range(0, Math.Min(number, Foe.All.Count))])],
            Math.Min((number + 3) / 3, MostAtOnce - 1) + heroes - 1,
            Math.Min(number - 1, 10),
            news);
    }
}
