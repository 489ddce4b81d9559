using System.Net;

namespace Brivo.Net;

/// <summary>An allowance for everybody in the network: so nobody uses up what others need.</summary>
/// <inheritdoc cref="Allowance(double, double)"/>
internal sealed class Allowances(double perSecond, double reserve)
{
    private const int MostRemembered = 1000;

    /// <summary>A whole device may ask as much as so many programs.</summary>
    private const int Programs = 10;

    private readonly Dictionary<(IPAddress, int), Allowance> known = [];

    /// <inheritdoc cref="Allowance.Take"/>
    public bool Take(IPEndPoint who, double now) => Of(who, who.Port, 1).Take(now) && Of(who, 0, Programs).Take(now);

    private Allowance Of(IPEndPoint who, int port, int times)
    {
        if (known.TryGetValue((who.Address, port), out var own))
            return own;
        if (known.Count >= MostRemembered)
            known.Clear();
        return known[(who.Address, port)] = new(times * perSecond, times * reserve);
    }
}
