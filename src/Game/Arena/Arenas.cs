namespace Brivo.Arena;

/// <summary>The arenas that the game has, by number.</summary>
public static class Arenas
{
    /// <summary>The number of the arena of the first-run tutorial, which is never drawn or offered.</summary>
    public const int Tutorial = -10;

    private static readonly SortedList<int, ArenaPlan> Known = Collect();

    /// <summary>What can be chosen or drawn, in ascending order.</summary>
    public static IReadOnlyList<int> Numbers { get; } = Known.Keys.Where(number => number >= 0).ToArray();

    /// <summary>None where no arena has the number.</summary>
    public static ArenaPlan? Find(int number) => Known.GetValueOrDefault(number);

    /// <summary>The name under which <see cref="Assets.Load"/> yields a fresh copy of the arena.</summary>
    public static string Reference(int number) => $"arena {number}";

    public static void Register(Assets assets)
    {
        foreach (var plan in Known.Values)
            assets.Add(Reference(plan.Number), plan.Build);
    }

    private static SortedList<int, ArenaPlan> Collect()
    {
        var found = new SortedList<int, ArenaPlan>();
        foreach (var type in typeof(Arenas).Assembly.GetTypes())
            if (type.IsSubclassOf(typeof(ArenaPlan)) && !type.IsAbstract)
            {
                var plan = (ArenaPlan)Activator.CreateInstance(type)!;
                if (!found.TryAdd(plan.Number, plan))
                    throw new InvalidOperationException($"'{plan.Name}' and '{found[plan.Number].Name}' are both arena {plan.Number}.");
            }
        return found;
    }
}
