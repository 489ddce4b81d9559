namespace Brivo.Arena;

/// <summary>The arenas that the game has, and those that players have built.</summary>
public static class Arenas
{
    /// <summary>The number of the arena of the first-run tutorial, which is never drawn or offered.</summary>
    public const int Tutorial = -10;

    /// <summary>Where a new player begins; also taken where the chosen arena can't be built.</summary>
    public const int Safe = 21;

    /// <summary>Players' own are numbered from here on.</summary>
    public const int FirstOwn = 41;

    private static readonly ArenaPlan[] BuiltIn = Collect();

    /// <summary>What can be chosen or drawn: the game's own by number, then the players'.</summary>
    public static IReadOnlyList<ArenaPlan> All => [.. BuiltIn.Where(static plan => plan.Number >= 0), .. World.Running?.Shared<OwnArenas>()?.Plans ?? []];

    public static IReadOnlyList<int> Numbers => [.. All.Select(static plan => plan.Number)];

    /// <summary>None where no arena has the number.</summary>
    public static ArenaPlan? Find(int number) =>
        number < FirstOwn ? Array.Find(BuiltIn, plan => plan.Number == number) : World.Running?.Shared<OwnArenas>()?.Plans.FirstOrDefault(plan => plan.Number == number);

    private static ArenaPlan[] Collect()
    {
        var found = new SortedList<int, ArenaPlan>();
        foreach (var type in typeof(Arenas).Assembly.GetTypes())
            if (type.IsSubclassOf(typeof(ArenaPlan)) && !type.IsAbstract && type.GetConstructor(Type.EmptyTypes) != null)
            {
                var plan = (ArenaPlan)Activator.CreateInstance(type)!;
                if (!found.TryAdd(plan.Number, plan))
                    throw new InvalidOperationException($"'{plan.Name}' and '{found[plan.Number].Name}' are both arena {plan.Number}.");
            }
        return [.. found.Values];
    }
}

/// <summary>The arenas that players have built. They come and go while the game runs, and their numbers shift, so choices remember them by name.</summary>
public sealed class OwnArenas : Component
{
    public IReadOnlyList<ArenaPlan> Plans { get; set; } = [];

    protected override void OnCreate() => World.Share(this);
}
