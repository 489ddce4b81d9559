using System.Globalization;
using Brivo.Weapons;

namespace Brivo.Rehearse;

/// <summary>Lets bots of one level fight with each weapon against each rival, many times, and counts who wins.</summary>
public sealed class Tournament : Tour
{
    /// <summary>After them a match is a draw, which is half a win for both.</summary>
    private const float MostSeconds = 60;

    /// <summary>What is fair: nobody beats another more often than that, in percent.</summary>
    private const float Low = 100 / 3f,
        High = 200 / 3f;

    private readonly int matches,
        level;
    private readonly bool tellsHits,
        networked;
    private readonly IReadOnlyList<Weapon> weapons,
        rivals;
    private readonly (Weapon One, Weapon Other)[] pairs;
    private readonly Dictionary<(Weapon One, Weapon Other), float> wins = [];
    private readonly Dictionary<Weapon, Record> records;
    private readonly HitBook hits = new();

    /// <param name="tellsHits">Also what the weapons did when they hit.</param>
    /// <param name="networked">With the weapons of the duel on two devices.</param>
    /// <param name="against">None: each against each, and a single one against all.</param>
    public Tournament(int matches, int level, bool tellsHits, bool networked, IReadOnlyList<Weapon>? against, IReadOnlyList<Weapon> weapons)
    {
        (this.matches, this.level, this.tellsHits, this.networked, this.weapons) = (matches, level, tellsHits, networked, weapons);
        rivals = against ?? (weapons.Count > 1 ? weapons : Weapon.All);
        pairs =
        [
            .. (
                from one in weapons
                from other in rivals
                where one != other
                select one.Number < other.Number ? (one, other) : (other, one)
            ).Distinct(),
        ];
        records = weapons.Union(rivals).ToDictionary(static weapon => weapon, static _ => new Record());
    }

    protected override int Count => pairs.Length * matches;

    /// <summary>In percent, how often the weapon at the left beats the one above, and how many of its victories are falls.</summary>
    public override IEnumerable<string> Table()
    {
        var width = Math.Max(9, weapons.Union(rivals).Max(weapon => weapon.Name.Length) + 2);
        yield return Row("", [.. rivals.Select(weapon => weapon.Name), "all", "falls", "seconds"]);
        foreach (var one in weapons)
        {
            var shares = rivals.Where(other => other != one).ToDictionary(other => other, other => 100 * wins[(one, other)] / matches);
            var record = records[one];
            yield return Row(
                one.Name,
                [
                    .. rivals.Select(other => other == one ? "-" : Marked(shares[other])),
                    Marked(shares.Values.DefaultIfEmpty().Average()),
                    Text("0", 100f * record.Dropped / Math.Max(1, record.Won)),
                    Text("0.0", record.Seconds / record.Rounds),
                ]
            );
        }
        if (tellsHits)
            foreach (var row in hits.Table().Prepend(""))
                yield return row;

        string Row(string name, string[] cells) => name.PadRight(width) + string.Concat(cells.Select(cell => cell.PadLeft(width)));
    }

    private static string Marked(float share) => Text("0", share) + (share is < Low or > High ? "!" : " ");

    private static string Text(string format, float number) => number.ToString(format, CultureInfo.InvariantCulture);

    protected override void Play(int match)
    {
        var (pair, round) = (pairs[match / matches], match % matches);
        // Each weapon begins on either side equally often.
        var (left, right) = round % 2 == 0 ? pair : (pair.Other, pair.One);
        using var play = new Rehearsal(
            new Script
            {
                Players = [level, level, -1, -1],
                Weapons = [left.Number, right.Number, -1, -1],
                Seed = (ulong)round / 2 + 1,
                Networked = networked,
            }
        );
        var fates = new[] { new Fate(play.Fighter(0)!.Health), new Fate(play.Fighter(1)!.Health) };
        var witness = new Witness(play, [left.Name, right.Name]);
        play.PlayOut(
            MostSeconds,
            look: () =>
            {
                witness.Look();
                foreach (var fate in fates)
                    fate.Look(play.Time);
            }
        );
        hits.Add(witness.Seen);
        var share =
            play.Decided == null || play.Match.WinningTeam < 0 ? 0.5f
            : play.Match.WinningTeam == 0 ? 1
            : 0;
        lock (wins)
        {
            wins[(left, right)] = wins.GetValueOrDefault((left, right)) + share;
            wins[(right, left)] = wins.GetValueOrDefault((right, left)) + 1 - share;
            records[left].Add(play.Time, share == 1, fates[1].Fell);
            records[right].Add(play.Time, share == 0, fates[0].Fell);
        }
    }

    /// <summary>All rounds of a weapon.</summary>
    private sealed class Record
    {
        public int Rounds,
            Won;
        public float Seconds;

        /// <summary>Of the rounds won, those in which the other fell.</summary>
        public int Dropped;

        public void Add(float seconds, bool won, bool fell)
        {
            Rounds++;
            Seconds += seconds;
            Won += won ? 1 : 0;
            Dropped += won && fell ? 1 : 0;
        }
    }
}
