namespace Brivo.Net;

/// <summary>How much somebody may ask of this device.</summary>
/// <param name="perSecond">As a rule.</param>
/// <param name="reserve">At once, after a rest.</param>
internal sealed class Allowance(double perSecond, double reserve)
{
    private double used,
        last;

    /// <param name="now">In seconds.</param>
    /// <returns>False if it is used up.</returns>
    public bool Take(double now)
    {
        (used, last) = (Math.Max(0, used - (now - last) * perSecond), now);
        if (used + 1 > reserve)
            return false;
        used++;
        return true;
    }
}
