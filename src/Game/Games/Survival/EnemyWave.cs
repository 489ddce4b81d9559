namespace Brivo.Games;

/// <summary>What comes at once after a breath.</summary>
/// <param name="Kinds">In the order in which they come.</param>
/// <param name="Haste">Seconds after which the next one comes, even if the last still stands.</param>
/// <param name="Skill">From 0 to 10.</param>
/// <param name="News">A kind that nobody has met before.</param>
public sealed record EnemyWave(IReadOnlyList<EnemyKind> Kinds, float Haste, int Skill, EnemyKind? News)
{
    private const int Most = 9;

    /// <param name="number">From 1. Each of the first brings a kind of its own.</param>
    /// <param name="heroes">Who stand against it.</param>
    public static EnemyWave Of(int number, int heroes, Random random)
    {
        var news = number <= EnemyKind.All.Count ? EnemyKind.All[number - 1] : null;
        var size = Math.Min(2 + heroes + number / 3, Most);
        return new(
            [
                .. Enumerable
                    .Range(0, size)
                    .Select(place =>
                        news != null && place % 2 == 0 ? news : EnemyKind.All[random.Range(0, Math.Min(number, EnemyKind.All.Count))]
                    ),
            ],
            Math.Max(4, 6.4f - 0.15f * number) / (1 + 0.4f * (heroes - 1)),
            Math.Min(2 * number / 3, 10),
            news
        );
    }
}
