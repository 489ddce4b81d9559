namespace Brivo.Net;

/// <summary>When something was so.</summary>
/// <param name="Match">Which match it belongs to: what comes late from the last one doesn't count in the next.</param>
/// <param name="Time">Real seconds, by the clock of the device that tells it.</param>
public record struct Moment(int Match, double Time)
{
    public void Pass(Packet packet)
    {
        var (match, time) = this;
        packet.Pass(ref match);
        packet.Pass(ref time);
        this = new(match, time);
    }
}
