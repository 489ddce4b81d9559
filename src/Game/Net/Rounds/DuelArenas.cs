using Brivo.Arena;

namespace Brivo.Net;

/// <summary>The arenas in which two devices can fight, in an order that both know.</summary>
public static class DuelArenas
{
    public static IReadOnlyList<ArenaPlan> All { get; } = [.. Arenas.All.Where(static plan => plan.IsForTwoDevices)];
}
