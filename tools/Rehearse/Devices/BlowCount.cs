using Brivo.Fighters;

namespace Brivo.Rehearse;

/// <summary>Counts the blows with which the client's fighter hurts the host's on his own screen, and looks for each in what the host has counted.</summary>
public sealed class BlowCount
{
    /// <summary>Seconds for which a blow may be on its way when the fight ends.</summary>
    private const double Grace = 0.3;

    private readonly List<(double Time, string How)> struck,
        counted;

    /// <summary>The last moment of the fight, by the client's clock.</summary>
    private double end = double.PositiveInfinity;

    /// <param name="pair">Before its first step.</param>
    public BlowCount(DevicePair pair)
    {
        (counted, struck) = (BlowsIn(pair.Plays[0]), BlowsIn(pair.Plays[1]));
        pair.Plays[0].World.Find<Brawl>()!.Fell.Add(_ => end = Math.Min(end, pair.Links[0].Seen));
    }

    /// <summary>All of them, and those that the host hasn't counted.</summary>
    public (int Struck, int Dropped) Sum()
    {
        var (all, left) = (struck.FindAll(blow => blow.Time <= end - Grace), counted.ToList());
        return (all.Count, all.Count(blow => !left.Remove(left.Find(same => same.How == blow.How))));
    }

    private static List<(double Time, string How)> BlowsIn(Rehearsal play)
    {
        var blows = new List<(double, string)>();
        play.World.Find<Brawl>()!
            .Struck.Add(blow =>
            {
                if (blow.By == play.Fighter(1) && blow.Victim.Fighter == play.Fighter(0))
                    blows.Add((play.World.Time.Real, $"{blow.With} {blow.Part} {blow.Damage}"));
            });
        return blows;
    }
}
