using System.Globalization;
using Brivo.Weapons;

namespace Brivo.Rehearse;

/// <summary>Lets somebody who is no bot fight against one with every weapon, and tells how he loses.</summary>
/// <param name="idle">He never touches the stick; otherwise he plays for the first time.</param>
public sealed class Sparring(int matches, int level, bool idle, IReadOnlyList<Weapon> weapons) : Tour
{
    private const float MostSeconds = 150;

    private readonly Record[] records = [.. weapons.Select(_ => new Record())];

    protected override int Count => weapons.Count * matches;

    /// <summary>By the bot's weapon: his defeats in percent of all rounds; of these, in percent, those by a fall, and by one that no blow had led to.</summary>
    public override IEnumerable<string> Table()
    {
        yield return $"{"", -12}{"lost", 8}{"by falls", 10}{"unstruck", 10}{"seconds", 9}";
        foreach (var (weapon, record) in weapons.Zip(records))
            yield return Row(weapon.Name, record, matches);
        yield return Row("all", records.Aggregate(new Record(), (sum, record) => sum.Add(record)), matches * weapons.Count);
    }

    private static string Row(string name, Record record, int rounds) =>
        string.Create(
            CultureInfo.InvariantCulture,
            $"{name, -12}{100f * record.Lost / rounds, 8:0}{100f * record.Fell / Math.Max(1, record.Lost), 10:0}{100f * record.Slipped / Math.Max(1, record.Lost), 10:0}{record.Seconds / rounds, 9:0.0}"
        );

    protected override void Play(int match)
    {
        var (weapon, round, record) = (weapons[match / matches], match % matches, records[match / matches]);
        using var play = new Rehearsal(
            new Script
            {
                Players = [0, level, -1, -1],
                Weapons = [weapons[round % weapons.Count].Number, weapon.Number, -1, -1],
                Seed = (ulong)round + 1,
            }
        );
        var fate = new Fate(play.Fighter(0)!.Health);
        play.PlayOut(MostSeconds, idle ? null : new Newcomer(play, new((ulong)round + 1)).Step, () => fate.Look(play.Time));
        lock (record)
            record.Add(
                new Record
                {
                    Lost = play.Match.WinningTeam == 1 ? 1 : 0,
                    Fell = fate.Fell ? 1 : 0,
                    Slipped = fate.Slipped ? 1 : 0,
                    Seconds = play.Time,
                }
            );
    }

    private sealed class Record
    {
        public int Lost,
            Fell,
            Slipped;
        public float Seconds;

        public Record Add(Record more)
        {
            (Lost, Fell, Slipped, Seconds) = (Lost + more.Lost, Fell + more.Fell, Slipped + more.Slipped, Seconds + more.Seconds);
            return this;
        }
    }
}
