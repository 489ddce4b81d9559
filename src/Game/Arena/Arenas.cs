namespace Brivo.Arena;

/// <summary>The arenas that the game has, and those that players have built.</summary>
public static class Arenas
{
    /// <summary>The number of the arena of the first-run tutorial, which is never drawn or offered.</summary>
    public const int Tutorial = -10;

    /// <summary>The number of every arena that belongs to a game and to nothing else; the game holds it itself.</summary>
    public const int OfGame = -3;

    /// <summary>Where a new player begins; also taken where the chosen arena can't be built.</summary>
    public const int Safe = 21;

    private static readonly ArenaPlan[] Collected = Collect();

    /// <summary>Those of the game that can be chosen or drawn, by number.</summary>
    public static IReadOnlyList<ArenaPlan> BuiltIn { get; } = [.. Collected.Where(static plan => plan.Number >= 0)];

    /// <summary>Players' own are numbered from here on.</summary>
    public static int FirstOwn { get; } = BuiltIn[^1].Number + 1;

    /// <summary>What can be chosen or drawn: the built-in ones, then the players' own.</summary>
    public static IReadOnlyList<ArenaPlan> All => [.. BuiltIn, .. World.Running?.Shared<OwnArenas>()?.Plans ?? []];

    /// <summary>None where no arena has the number.</summary>
    public static ArenaPlan? Find(int number) =>
        number < FirstOwn
            ? Array.Find(Collected, plan => plan.Number == number)
            : World.Running?.Shared<OwnArenas>()?.Plans.FirstOrDefault(plan => plan.Number == number);

    /// <summary>A player's own by its name; none where it is gone.</summary>
    public static ArenaPlan? FindOwn(string name) => World.Running?.Shared<OwnArenas>()?.Plans.FirstOrDefault(plan => plan.Name == name);

    private static ArenaPlan[] Collect()
    {
        var found = new SortedList<int, ArenaPlan>();
        foreach (var type in typeof(Arenas).Assembly.GetTypes())
            if (type.IsSubclassOf(typeof(ArenaPlan)) && !type.IsAbstract && type.GetConstructor(Type.EmptyTypes) != null)
            {
                var plan = (ArenaPlan)Activator.CreateInstance(type)!;
                if (plan.Number != OfGame && !found.TryAdd(plan.Number, plan))
                    throw new InvalidOperationException($"'{plan.Name}' and '{found[plan.Number].Name}' are both arena {plan.Number}.");
            }
        return [.. found.Values];
    }
}
