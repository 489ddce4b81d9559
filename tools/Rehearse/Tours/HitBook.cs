using System.Globalization;

namespace Brivo.Rehearse;

/// <summary>What hits did, by weapon, speed and part of the body.</summary>
public sealed class HitBook
{
    private static readonly int[] Speeds = [0, 5, 10, 20, 40];
    private static readonly string[] Parts = [Tags.Head, Tags.Limb, Tags.SmallLimb];

    private readonly List<Hit> hits = [];

    public void Add(List<Hit> more)
    {
        lock (hits)
            hits.AddRange(more);
    }

    /// <summary>Damage in percent of a full health.</summary>
    public IEnumerable<string> Table()
    {
        yield return Row("", "speed", [.. Parts, "throws", "hits"]);
        foreach (var kind in hits.GroupBy(hit => (hit.With, From: Speeds.Last(speed => hit.Speed >= speed))).OrderBy(kind => kind.Key))
            yield return Row(
                kind.Key.With,
                $"{kind.Key.From}+",
                [
                    .. Parts.Select(part => Mean(kind.Where(hit => hit.Part == part), hit => 100 * hit.Damage)),
                    Mean(kind, hit => hit.Throw),
                    $"{kind.Count()}",
                ]
            );
    }

    private static string Row(string name, string speed, string[] cells) =>
        name.PadRight(24) + speed.PadLeft(6) + string.Concat(cells.Select(cell => cell.PadLeft(11)));

    private static string Mean(IEnumerable<Hit> hits, Func<Hit, float> figure) =>
        hits.Any() ? hits.Average(figure).ToString("0.0", CultureInfo.InvariantCulture) : "-";
}
