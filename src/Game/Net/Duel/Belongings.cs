using Brivo.Weapons;

namespace Brivo.Net;

/// <summary>What goes wherever a fighter goes: his body, and his weapon unless he has thrown it. What he has sent out doesn't.</summary>
internal sealed class Belongings(HeldWeapon weapon)
{
    private readonly HashSet<Body> held = [.. weapon.Object.GetAllBelow<Body>(withInactive: true)],
        all = [.. weapon.Owner.Object.GetAllBelow<Body>(withInactive: true)];

    public bool Has(Body body) => all.Contains(body) && !(weapon.Away && held.Contains(body));
}
